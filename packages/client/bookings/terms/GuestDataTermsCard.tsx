/*
 * Shows the owner the terms on guests' data and records the acceptance. A query reads the current
 * state, which decides whether the card appears and whether this user may accept; the text itself
 * comes from the bundled copy. Accepting sends the bundled version number, puts the answer into
 * the query's cache entry and then tells the parent. Since the card is drawn from that same entry,
 * an accepted answer there also takes it off the screen.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { GuestDataTermsState } from "../../core/api/bookings";
import { codeOf } from "../../core/http/failure";
import type { Locale } from "../../core/i18n/locale";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { heading, textLink } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { FocusPressable } from "../../ui/buttons/press";
import { OptionRow } from "../../ui/fields/OptionRow";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { DocumentText } from "../../ui/text/DocumentText";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../ui/tokens";
import { TintedBox } from "../card/TintedBox";
import { GUEST_DATA_TERMS_VERSION, guestDataTermsCopy } from "./guestDataTermsCopy";
import { acceptGuestDataTerms, getGuestDataTerms, guestDataTermsKey } from "./termsClient";

type GuestDataTermsCardProps = {
  placeId: string;
  managerId: string;
  token: string;
  locale: Locale;
  /**
   * Called after the answer has been put into the cache, so a parent that reads the terms there
   * finds the new state.
   */
  onAccepted?: () => void;
};

/** Visit marks need the owner's consent to the section on guests' data. */
export function GuestDataTermsCard({ placeId, managerId, token, locale, onAccepted }: GuestDataTermsCardProps) {
  const copy = guestDataTermsCopy[locale];
  const client = useQueryClient();
  // The read, the write's `touches` and `putAnswer` share this one key; with different keys the
  // card would go on showing the old state after an acceptance.
  const queryKey = guestDataTermsKey(managerId, placeId);
  const terms = useQuery({
    queryKey,
    queryFn: ({ signal }) => getGuestDataTerms(placeId, token, signal),
    retry: false,
  });
  const [reading, setReading] = useState(false);
  // Only ticking the box changes this, so a failed attempt leaves it ticked and the owner can
  // press the button again.
  const [agreed, setAgreed] = useState(false);
  const { send, pending, error } = useWrite<void, GuestDataTermsState>({
    touches: [queryKey],
    // The version belongs to the text shown on this card, so what is recorded is what could be
    // read here. An error with the code `GUEST_DATA_TERMS_VERSION` brings up the message that the
    // text has changed; other errors get the general one.
    call: () => acceptGuestDataTerms(placeId, token, { version: GUEST_DATA_TERMS_VERSION }),
    onSuccess: async (answer) => {
      // Waiting here keeps the order: first the cache, then the closed text and the parent's
      // callback.
      await putAnswer(client, queryKey, answer);
      setReading(false);
      onAccepted?.();
    },
  });

  // Checked before the data, because TanStack Query can keep data from an earlier read beside the
  // error of a later one.
  if (terms.isError) {
    return (
      <Surface testID="guest-data-terms-card" style={styles.card}>
        <Text style={textStyle("heading")}>{copy.title}</Text>
        <NoteText tone="alert">{copy.loadFailed}</NoteText>
        <Button
          variant="secondary"
          label={copy.retry}
          loading={terms.isFetching}
          onPress={() => void terms.refetch()}
        />
      </Surface>
    );
  }
  // Nothing is drawn while the first read is running, when visit marks are not on, or once the
  // terms are accepted.
  if (!terms.data?.marks_on || terms.data.accepted) return null;

  // Someone who may not accept still gets the explanation and can read the section, but sees
  // neither the checkbox nor the button.
  const { can_accept: canAccept } = terms.data;
  return (
    <Surface testID="guest-data-terms-card" style={styles.card}>
      <View style={styles.head}>
        <SoftIcon name="booking" size={32} />
        <Text {...heading(2)} style={[textStyle("heading", colors.ink, "700"), styles.title]}>
          {copy.title}
        </Text>
      </View>
      <Text style={textStyle("body")}>{canAccept ? copy.leadOwner : copy.leadOther}</Text>
      <FocusPressable {...textLink(() => setReading(!reading))} testID="guest-data-terms-read" style={styles.read}>
        <Text style={styles.link}>{reading ? copy.hide : copy.read}</Text>
      </FocusPressable>
      {reading ? (
        <TintedBox>
          <DocumentText label={copy.title} blocks={copy.text} bullets />
        </TintedBox>
      ) : null}
      {canAccept ? (
        <>
          <OptionRow
            kind="checkbox"
            label={copy.confirm}
            checked={agreed}
            disabled={pending}
            onPress={() => setAgreed(!agreed)}
            testID="guest-data-terms-confirm"
            style={styles.confirm}
          />
          {error === null ? null : (
            <NoteText tone="alert">
              {codeOf(error) === "GUEST_DATA_TERMS_VERSION" ? copy.versionChanged : copy.failed}
            </NoteText>
          )}
          <Button
            label={pending ? copy.accepting : copy.accept}
            loading={pending}
            disabled={!agreed}
            onPress={() => send()}
            testID="guest-data-terms-accept"
          />
        </>
      ) : null}
    </Surface>
  );
}

/**
 * The reading link is 44 high to be easy to touch, and its negative vertical margins take back
 * part of the space that this adds. Its left margin of -2 cancels the transparent border of 2, so
 * the text lines up with the paragraph above.
 */
const styles = StyleSheet.create({
  card: { maxWidth: layoutWidths.readable },
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  title: { flex: 1 },
  read: {
    minHeight: 44,
    alignSelf: "flex-start",
    justifyContent: "center",
    marginLeft: -2,
    marginVertical: -spacing.sm,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  link: { ...textStyle("button", colors.accentText), textDecorationLine: "underline" },
  confirm: { paddingHorizontal: spacing.md, borderRadius: radii.control, borderColor: colors.border },
});
