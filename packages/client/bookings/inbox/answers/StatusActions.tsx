import { use, useState } from "react";
import type { VorodazeBooking } from "../../../core/api/bookings";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import { ActionButton } from "../../kit";
import { takeawayVorodazeCopy } from "../../preorder/takeawayVorodazeCopy";
import { ChangeContext, useInbox } from "../inboxContext";
import { CancelQuestion } from "./CancelQuestion";
import { DeclineQuestion } from "./DeclineQuestion";
import { canComplete, declineReasons } from "./statusChange";
import { assignForPreorder, assignTable } from "./tableAssignment";

/** The venue's answers to a booking, and the question that one of them has opened. */
export function StatusActions({ booking }: { booking: VorodazeBooking }) {
  const { status } = booking;
  const [first] = useState(status);
  if (status === "pending") return <PendingActions booking={booking} />;
  return status === "confirmed" ? <ConfirmedActions booking={booking} replacing={first === "pending"} /> : null;
}

function PendingActions({ booking }: { booking: VorodazeBooking }) {
  const { locale } = useI18n();
  const copy = b2bDashboardCopy[locale];
  const { change, assign, store } = useInbox();
  const { pending: busy } = use(ChangeContext);
  const { id, code } = booking;
  const accept =
    booking.kind === "takeaway"
      ? {
          label: takeawayVorodazeCopy[locale].accept,
          accessibilityLabel: takeawayVorodazeCopy[locale].acceptFor(code),
          onPress: () => change(booking, { status: "confirmed" }),
        }
      : {
          label: copy.confirmTable,
          accessibilityLabel: copy.confirmTableFor(code),
          onPress: () => assign(assignTable(booking, copy)),
        };
  return (
    <>
      <ButtonRow busy={busy}>
        <ActionButton {...accept} tone="primary" icon="check" grow disabled={busy} testID={`booking-accept-${code}`} />
        <ActionButton
          label={copy.reject}
          accessibilityLabel={copy.rejectFor(code)}
          tone="danger"
          disabled={busy}
          onPress={() => store.setState({ declining: { bookingId: id, reason: declineReasons(booking)[0] } })}
          testID={`booking-decline-${code}`}
        />
      </ButtonRow>
      <DeclineQuestion booking={booking} />
    </>
  );
}

type ConfirmedActionsProps = {
  booking: VorodazeBooking;
  /** "Complete" comes where "Accept" stood, perhaps by a colleague's doing. */
  replacing: boolean;
};

function ConfirmedActions({ booking, replacing }: ConfirmedActionsProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { change, assign, store } = useInbox();
  const { pending: busy } = use(ChangeContext);
  const { id, code } = booking;
  return (
    <>
      <ButtonRow busy={busy} aimed={replacing}>
        {booking.preorder?.delivery_status === "not_sent" ? (
          <ActionButton
            label={copy.sendPreorder}
            accessibilityLabel={copy.sendPreorderFor(code)}
            tone="primary"
            grow
            disabled={busy}
            onPress={() => assign(assignForPreorder(booking))}
            testID={`booking-send-preorder-${code}`}
          />
        ) : null}
        <ActionButton
          label={copy.complete}
          accessibilityLabel={copy.completeFor(code)}
          disabled={busy || !canComplete(booking)}
          onPress={() => change(booking, { status: "completed" })}
          testID={`booking-complete-${code}`}
        />
        <ActionButton
          label={copy.cancelBooking}
          accessibilityLabel={copy.cancelBookingFor(code)}
          tone="danger"
          disabled={busy}
          onPress={() => store.setState({ cancelling: id })}
          testID={`booking-cancel-${code}`}
        />
      </ButtonRow>
      <CancelQuestion booking={booking} />
    </>
  );
}
