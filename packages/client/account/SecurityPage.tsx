/*
 * Lays out the password card, the two-factor card and the email card in one scrolling column. A
 * single query reads the security status: its data decides whether the password card suggests
 * two-factor sign-in, and it fills the two-factor card. Only that second place waits for the
 * answer or shows its failure, so the other cards can be used meanwhile. `useScrollToTwoFactor`
 * supplies the refs and layout handlers that tie the scroll view to that place.
 */
import { useQuery } from "@tanstack/react-query";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { statusOf } from "../core/http/failure";
import { useI18n } from "../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../core/session/adminAuthStore";
import { BusyRow } from "../ui/BusyRow";
import { Failure } from "../ui/Failure";
import { useBottomInset } from "../ui/insets";
import { Kept } from "../ui/Kept";
import { NoteText } from "../ui/NoteText";
import { PageTitle } from "../ui/PageTitle";
import { Surface } from "../ui/Surface";
import { layoutWidths, spacing, textStyle } from "../ui/tokens";
import { useLayout } from "../ui/useLayout";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";
import { PasswordCard } from "./PasswordCard";
import { getSecurity, securityKey } from "./securityClient";
import { TwoFactorCard } from "./TwoFactorCard";
import { useScrollToTwoFactor } from "./useScrollToTwoFactor";
import { vorodazeSecurityCopy } from "./vorodazeSecurityCopy";

/** The password and the two-step sign-in of the signed-in account. */
export function SecurityPage({ venue }: { venue: VorodazeVenue }) {
  const copy = vorodazeSecurityCopy[useI18n().locale];
  const { sizeClass } = useLayout();
  const bottomInset = useBottomInset();
  // Falls back to "" without an admin or an email. The title then has no lead, and the email card
  // shows its hint alone.
  const email = useAdminAuthStore((state) => state.admin?.email ?? "");
  // Handed to `TwoFactorCard` as well, so that the card and this query name the same cache entry.
  const statusKey = securityKey(venue.managerId);
  const security = useQuery({
    queryKey: statusKey,
    // React Query aborts `signal` when the read is cancelled, for instance after the page has
    // gone.
    queryFn: ({ signal }) => getSecurity(venue.token, signal),
    retry: false,
  });
  // Data from an earlier read is kept when a later one fails, so this stays true once it has
  // become true.
  const { scroll, heading, columnLayout, placeLayout } = useScrollToTwoFactor(security.data !== undefined);

  const front = () => {
    // Must come before the general failure: a 401 is an error too, and would otherwise offer a
    // retry with the same ended session.
    if (statusOf(security.error) === 401) {
      return <Failure text={copy.errors.sessionExpired} action={{ label: copy.login, onPress: venue.signOut }} />;
    }
    // A first read that is repeated counts as pending again.
    if (security.isError || (security.isPending && security.errorUpdatedAt > 0)) {
      // After a failed first read, pressing retry clears the error and makes the query pending,
      // but `errorUpdatedAt` keeps its time. The failure therefore stays on screen with a busy
      // button until the new answer comes.
      const retry = { label: copy.retry, onPress: () => void security.refetch(), busy: security.isFetching };
      return <Failure text={copy.loadError} action={retry} />;
    }
    // Reached with no failure to show: either the first read is still running or there is data,
    // and then nothing stands in front.
    return security.isPending ? <BusyRow label={copy.loading} /> : null;
  };

  const margin = sizeClass === "compact" ? spacing.lg : spacing.xxl;
  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={{ padding: margin, paddingBottom: spacing.xxl + bottomInset }}
    >
      <View testID="security-page" onLayout={columnLayout} style={styles.column}>
        <PageTitle title={copy.title} lead={email ? copy.lead(email) : undefined} />
        <PasswordCard venue={venue} copy={copy} email={email} suggestTwoFactor={security.data?.two_factor === "off"} />
        <View testID="security-two-factor-place" onLayout={placeLayout}>
          <Kept data={security.data} front={front()}>
            {(view) => (
              <TwoFactorCard venue={venue} copy={copy} view={view} statusKey={statusKey} headingRef={heading} />
            )}
          </Kept>
        </View>
        <Surface title={copy.emailTitle}>
          {email ? (
            <Text selectable style={textStyle("body")}>
              {copy.emailNow(email)}
            </Text>
          ) : null}
          <NoteText>{copy.emailHint}</NoteText>
        </Surface>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: { width: "100%", maxWidth: layoutWidths.readable, alignSelf: "center", gap: spacing.lg },
});
