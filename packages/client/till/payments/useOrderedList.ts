import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import type { TillShared } from "../../core/api/ownTill/tillSalesRules";
import { readAgain, useWrite } from "../../core/write/useWrite";
import { inTurn } from "../kit/form/inTurn";
import { linkAfterMove, type OpenForms } from "../kit/kit";
import type { SharedRecords } from "../kit/shared/shareTillRecord";
import type { Step } from "../kit/tillLists";
import { tillProblem } from "../kit/tillProblem";
import { reorder } from "./orderedRows";

export type OrderedRow = TillShared & { id: string; name: string; position: number; active: boolean };

type Source<R> = {
  records: SharedRecords;
  queryKey: QueryKey;
  rows: R[];
  sharedEditable: boolean;
  /** puts saved records into the cached list */
  merge: (saved: R[]) => void;
  savePosition: (row: R, position: number) => Promise<R>;
};

export type OrderedList<R extends OrderedRow> = ReturnType<typeof useOrderedList<R>>;

/** What the payment methods and the discounts have in common: rows that are moved one step at a time. */
export function useOrderedList<R extends OrderedRow>(forms: OpenForms, source: Source<R>) {
  const { rows, queryKey, merge, savePosition } = source;
  const client = useQueryClient();
  const renew = () => readAgain(client, [queryKey]);
  const write = useWrite({
    call: ({ id, step }: { id: string; step: Step }) =>
      inTurn(reorder(rows, id, step), ({ row, position }) => savePosition(row, position)),
    onSuccess: (saved, { id, step }) => {
      merge(saved);
      const index = rows.findIndex((row) => row.id === id);
      forms.focus.next(linkAfterMove(id, index, step, rows.length));
    },
    // The rows written before the failure have moved.
    onError: renew,
  });
  return {
    ...source,
    renew,
    move: (id: string, step: Step) => write.send({ id, step }),
    moving: write.pending,
    problem: write.error === null ? null : tillProblem(write.error),
    clearProblem: write.reset,
    refresh: () => {
      if (forms.open && !forms.locked) forms.close(forms.open);
      write.reset();
      renew();
    },
  };
}
