import type { PosOperation, PosResolutionRequest } from "../../../core/api/pos";
import type { IdempotencyMemo } from "../../../core/write/idempotencyMemo";

/** What staff found in the outside POS, as far as it has been filled in. */
export type RecordDraft = {
  open: boolean;
  outcome: PosResolutionRequest["outcome"] | null;
  orderId: string;
  note: string;
  attested: boolean;
  /** keeps the id of the record for a repeat */
  memo: IdempotencyMemo | null;
};

export const EMPTY_RECORD: RecordDraft = {
  open: false,
  outcome: null,
  orderId: "",
  note: "",
  attested: false,
  memo: null,
};

const LEAST_NOTE = 10;
const UUID = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
const isOrderId = (text: string) => UUID.test(text) && /[1-9a-f]/i.test(text);

/** The record as it may be sent, without its id; null while something is missing. */
export function manualRecord(
  { status, entity_id }: PosOperation,
  { outcome, orderId, note, attested }: RecordDraft,
): Omit<PosResolutionRequest, "request_id"> | null {
  const id = entity_id || orderId.trim() || null;
  const reason = note.trim();
  if (status !== "unknown" && status !== "failed") return null;
  if (!outcome || !attested || reason.length < LEAST_NOTE) return null;
  if (id ? !isOrderId(id) : outcome === "succeeded") return null;
  return { expected_status: status, outcome, entity_id: id, note: reason, verified_in_pos: true };
}
