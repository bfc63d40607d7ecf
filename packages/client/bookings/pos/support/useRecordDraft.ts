import { useEffect, useEffectEvent } from "react";
import type { PosOperation } from "../../../core/api/pos";
import { draftArea, useCardDraft } from "../../card/useCardDraft";
import { EMPTY_RECORD, type RecordDraft } from "./manualRecord";

const recordDraft = draftArea({ ...EMPTY_RECORD, about: "" });

/** What staff typed about an operation; dropped once the operation has moved on, even if it comes back later. */
export function useRecordDraft(bookingId: string, { id, status, entity_id }: PosOperation) {
  const about = `${status} ${entity_id ?? ""}`;
  const [draft, change] = useCardDraft(recordDraft, `${bookingId} ${id}`);
  const startAfresh = useEffectEvent(() => {
    if (draft.about !== about) change({ ...EMPTY_RECORD, about });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the operation has moved
  useEffect(() => startAfresh(), [about]);
  return {
    draft: draft.about === about ? draft : EMPTY_RECORD,
    change: (fields: Partial<RecordDraft>) => change(fields),
  };
}
