import { use } from "react";
import { StyleSheet, Text } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { selectionButton } from "../../../ui/a11y";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { QuestionBox } from "../../card/QuestionBox";
import { ActionButton } from "../../kit";
import { catalogMenuCopy } from "../../preorder/catalogMenuCopy";
import { ChangeContext, useInbox, useInboxState } from "../inboxContext";
import { declineReasons } from "./statusChange";

export function DeclineQuestion({ booking }: { booking: VorodazeBooking }) {
  const { locale } = useI18n();
  const copy = catalogMenuCopy[locale];
  const { change, store } = useInbox();
  const { pending: busy } = use(ChangeContext);
  const { id, code } = booking;
  const chosen = useInboxState(({ declining }) => (declining?.bookingId === id ? declining.reason : null));
  if (!chosen) return null;

  const close = () => store.setState({ declining: null });
  const decline = () => {
    if (change(booking, { status: "rejected", rejection_reason: chosen })) close();
  };
  return (
    <QuestionBox testID={`booking-decline-question-${code}`}>
      <Text style={textStyle("body", colors.ink, "700")}>{copy.rejectReason}</Text>
      {declineReasons(booking).map((reason) => (
        <FocusPressable
          key={reason}
          {...selectionButton(reason === chosen, busy)}
          accessibilityLabel={copy.rejectReasons[reason]}
          disabled={busy}
          onPress={() => store.setState({ declining: { bookingId: id, reason } })}
          testID={`booking-decline-${reason}-${code}`}
          style={[styles.reason, reason === chosen && styles.chosen]}
        >
          <Text style={textStyle("body", colors.ink, reason === chosen ? "600" : "400")}>
            {copy.rejectReasons[reason]}
          </Text>
        </FocusPressable>
      ))}
      <ButtonRow>
        <ActionButton
          label={b2bDashboardCopy[locale].reject}
          tone="danger"
          grow
          disabled={busy}
          onPress={decline}
          testID={`booking-decline-send-${code}`}
        />
        <ActionButton label={copy.offerCancel} onPress={close} />
      </ButtonRow>
    </QuestionBox>
  );
}

const styles = StyleSheet.create({
  reason: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
    backgroundColor: colors.surface,
  },
  chosen: { borderColor: colors.danger, backgroundColor: colors.dangerSoft },
});
