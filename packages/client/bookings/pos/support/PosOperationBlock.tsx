/*
 * Shows one operation from its title down to what can be done about it. The item itself decides
 * which controls appear, through can_recheck and can_resolve. Writes come from the parent and are
 * shared between blocks, while the draft of a manual record belongs to one booking and operation.
 * A created order that succeeded also gets a comparison with the POS.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VorodazeBooking } from "../../../core/api/bookings";
import type { PosOperation } from "../../../core/api/pos";
import { portalAndPosCopy } from "../../../core/copy/portalAndPosCopy";
import { localMoment } from "../../../core/format/localMoment";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { NoteText } from "../../../ui/text/NoteText";
import { colors, spacing, textStyle } from "../../../ui/tokens";
import { ActionButton } from "../../kit";
import { outcomeLabel } from "./outcomeLabel";
import { PosOrderInspection } from "./PosOrderInspection";
import { PosResolutionForm } from "./PosResolutionForm";
import type { useOperationWrites } from "./useOperationWrites";
import { useRecordDraft } from "./useRecordDraft";

/**
 * The writes are already bound to their booking, so placeId, managerId and token only travel on to
 * the inspection, which makes requests of its own.
 */
type PosOperationBlockProps = {
  item: PosOperation;
  booking: VorodazeBooking;
  placeId: string;
  managerId: string;
  token: string;
  /**
   * Shared by the blocks of a booking: busy locks the recheck buttons and forms in all of them,
   * while savingId marks the one form whose record is being saved.
   */
  writes: ReturnType<typeof useOperationWrites>;
};

/**
 * A provider without an entry here is shown by its raw value.
 */
const PROVIDERS = { iiko: "iiko", rkeeper: "R-Keeper" };

/** One order or cancellation in the outside POS: where it stands, and what staff can do about it. */
export function PosOperationBlock(props: PosOperationBlockProps) {
  const { item, booking, placeId, managerId, token, writes } = props;
  const { locale } = useI18n();
  const copy = portalAndPosCopy[locale];
  // A resolution takes the place of the status text, so a manager's record is not mistaken for an
  // answer from the POS. An unknown status falls back to a general text, but an unknown last_error
  // or blocked_reason leaves no line at all.
  const { action, status, resolution, last_error, blocked_reason, entity_id, task_id } = item;
  // Any other action is worded as a cancellation and gets no inspection. The formKey below
  // includes entity_id, so another order in the POS gives the price form another key.
  const created = action === "create";
  // Called even when can_resolve is false, since a hook must run on every render. The record
  // inside onSave is a different thing: the finished request, not this draft.
  const record = useRecordDraft(booking.id, item);
  return (
    <View style={styles.block}>
      <Text style={textStyle("body", colors.ink, "700")}>
        {`${created ? copy.posCreate : copy.posCancel} · ${PROVIDERS[item.provider] ?? item.provider}`}
      </Text>
      <Text style={textStyle("body")}>
        {resolution ? copy.posResolvedByManager : (copy.posStates[status] ?? copy.posStatusUnknown)}
      </Text>
      {resolution ? (
        <>
          <Text style={textStyle("body", colors.ink, "600")}>{outcomeLabel(action, resolution.outcome, copy)}</Text>
          <NoteText>{copy.posRecordedAt(localMoment(resolution.created_at, locale))}</NoteText>
          <Text selectable style={styles.quiet}>
            {copy.posActor(resolution.actor_id ?? copy.posDeletedAccount)}
          </Text>
          <Text selectable style={textStyle("body")}>
            {resolution.note}
          </Text>
        </>
      ) : null}
      {last_error && copy.posErrors[last_error] ? (
        <Text style={textStyle("body", colors.danger)}>{copy.posErrors[last_error]}</Text>
      ) : null}
      {entity_id ? (
        <Text selectable style={styles.quiet}>
          {copy.posEntity(entity_id)}
        </Text>
      ) : null}
      {task_id ? (
        <Text selectable style={styles.quiet}>
          {copy.posTask(task_id)}
        </Text>
      ) : null}
      {blocked_reason && copy.posReasons[blocked_reason] ? (
        <NoteText>{copy.posReasons[blocked_reason]}</NoteText>
      ) : null}
      {item.can_recheck ? (
        <ActionButton
          label={writes.rechecking ? copy.posRechecking : copy.posRecheck}
          accessibilityLabel={created ? copy.posRecheckCreate : copy.posRecheckCancel}
          disabled={writes.busy}
          busy={writes.rechecking}
          onPress={() => writes.recheck(item.id)}
        />
      ) : null}
      {item.can_resolve ? (
        <PosResolutionForm
          item={item}
          draft={record.draft}
          onChange={record.change}
          busy={writes.busy}
          saving={writes.savingId === item.id}
          onSave={(record) => writes.save(item.id, record)}
        />
      ) : null}
      {created && status === "succeeded" ? (
        <PosOrderInspection
          placeId={placeId}
          bookingId={booking.id}
          operationId={item.id}
          managerId={managerId}
          token={token}
          booking={booking}
          formKey={[booking.id, item.id, status, entity_id].join(" ")}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  quiet: textStyle("meta", colors.muted),
});
