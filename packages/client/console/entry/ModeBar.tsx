/*
 * Shows the end time and the key of the open mode, with a button that closes it. The button sends
 * closeMode with the token and csrf value from the manage context, and on success calls left,
 * which makes useMode drop the session without a notice. A failed request leaves the mode open and
 * puts its text under the bar.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ManageSession } from "../../core/api/console";
import { codeOf } from "../../core/http/failure";
import { useWrite } from "../../core/write/useWrite";
import { formStyles } from "../../ui/formStyles";
import { colors, radii, spacing } from "../../ui/tokens";
import { useFocusedHeading } from "../../ui/useFocusedHeading";
import { failureText } from "../failureText";
import { formatTime } from "../formats";
import { ActionButton, Body, Notice, styles } from "../kit";
import { closeMode } from "../manageClient";
import { useLive, useManage } from "../manageContext";

/** Until when the mode is open, and the way out. */
export function ModeBar({ session, left }: { session: ManageSession; left: () => void }) {
  const { token, csrf, copy, locale } = useManage();
  const live = useLive();
  const leaving = useWrite<void, void>({
    offline: "now",
    call: () =>
      closeMode(token, csrf).catch((failure) => {
        // The backend saying that there is no session means the mode is already closed, which is
        // what was asked for. Swallowing this code makes the write succeed, so the user still gets
        // out; other failures go on to the notice.
        if (codeOf(failure) !== "MANAGE_SESSION_REQUIRED") throw failure;
      }),
    // live is asked first, so an answer that comes too late does not change the mode.
    onSuccess: () => live() && left(),
  });
  return (
    <>
      <View style={[formStyles.itemRow, own.bar]} testID="manage-open">
        <View style={[formStyles.itemBody, own.texts]}>
          <Text ref={useFocusedHeading()} style={styles.heading}>
            {copy.openUntil(formatTime(session.expires_at, locale))}
          </Text>
          <Body muted>{copy.openedWith(session.key_name)}</Body>
        </View>
        <ActionButton
          label={copy.leave}
          light
          busy={leaving.pending}
          onPress={() => leaving.send()}
          testID="manage-leave"
        />
      </View>
      <Notice text={leaving.error ? failureText(leaving.error, copy) : null} tone="error" />
    </>
  );
}

const own = StyleSheet.create({
  bar: { padding: spacing.md, paddingLeft: spacing.lg, borderRadius: radii.card, backgroundColor: colors.accentSoft },
  texts: { flexBasis: 140 },
});
