/*
 * Puts together the account's security page: the password card, the two-step sign-in card and the
 * email in use. The email comes from the session store, and the two-step status from a query made
 * with the venue's token. The password card stands outside ReadContent, so it is there while the
 * status loads or after it failed; it suggests two-step sign-in only once the status is known to
 * be "off".
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { textStyle } from "../../ui/tokens";
import { ReadContent } from "../../vorodaze/gate/ReadContent";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { AccountPage } from "../AccountPage";
import { PasswordCard } from "./PasswordCard";
import { getSecurity, securityKey } from "./securityClient";
import { TwoFactorCard } from "./TwoFactorCard";
import { useScrollToTwoFactor } from "./useScrollToTwoFactor";
import { vorodazeSecurityCopy } from "./vorodazeSecurityCopy";

/** The password and the two-step sign-in of the signed-in account. */
export function SecurityPage({ venue }: { venue: VorodazeVenue }) {
  const copy = vorodazeSecurityCopy[useI18n().locale];
  // Without an email the lead and the line with the address are left out, and the password rules
  // get no mailbox part to forbid.
  const email = useAdminAuthStore((state) => state.admin?.email ?? "");
  // The query and TwoFactorCard get the same key, so the card can address the cached status that
  // it is drawn from.
  const statusKey = securityKey(venue.managerId);
  const security = useQuery({
    queryKey: statusKey,
    // Passing the signal on lets the query library cancel a request that is no longer wanted.
    queryFn: ({ signal }) => getSecurity(venue.token, signal),
    retry: false,
  });
  // The flag turns true when the status has data, which is also when the two-step card can be
  // drawn.
  const { scroll, heading, columnLayout, placeLayout } = useScrollToTwoFactor(security.data !== undefined);

  return (
    <AccountPage
      title={copy.title}
      lead={email ? copy.lead(email) : undefined}
      scroll={{ ref: scroll }}
      column={{ testID: "security-page", onLayout: columnLayout }}
    >
      <PasswordCard venue={venue} copy={copy} email={email} suggestTwoFactor={security.data?.two_factor === "off"} />
      <View testID="security-two-factor-place" onLayout={placeLayout}>
        <ReadContent read={security} copy={copy} venue={venue}>
          {(view) => <TwoFactorCard venue={venue} copy={copy} view={view} statusKey={statusKey} headingRef={heading} />}
        </ReadContent>
      </View>
      <Surface title={copy.emailTitle}>
        {email ? (
          <Text selectable style={textStyle("body")}>
            {copy.emailNow(email)}
          </Text>
        ) : null}
        <NoteText>{copy.emailHint}</NoteText>
      </Surface>
    </AccountPage>
  );
}
