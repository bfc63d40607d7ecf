import { use } from "react";
import { Text } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { QuestionBox } from "../../card/QuestionBox";
import { ActionButton } from "../../kit";
import { ChangeContext, useInbox, useInboxState } from "../inboxContext";

export function CancelQuestion({ booking }: { booking: VorodazeBooking }) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { change, store } = useInbox();
  const { pending: busy } = use(ChangeContext);
  const { id, code } = booking;
  const open = useInboxState(({ cancelling }) => cancelling === id);
  if (!open) return null;

  const close = () => store.setState({ cancelling: null });
  const cancel = () => {
    if (change(booking, { status: "cancelled" })) close();
  };
  return (
    <QuestionBox testID={`booking-cancel-question-${code}`}>
      <Text accessibilityRole="alert" style={textStyle("body")}>
        {copy.cancelBookingWarning}
      </Text>
      <ButtonRow>
        <ActionButton
          label={copy.cancelBooking}
          tone="danger"
          grow
          disabled={busy}
          onPress={cancel}
          testID={`booking-cancel-send-${code}`}
        />
        <ActionButton label={copy.keepBooking} onPress={close} />
      </ButtonRow>
    </QuestionBox>
  );
}
