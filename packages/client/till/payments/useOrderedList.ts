/*
 * Reads an ordered list and moves its rows, for payment methods and discounts alike. `reorder`
 * turns a step into the rows whose position changes, `save` writes them in turn, and the results
 * are merged into the cached list that the rows are read from. Cards and forms share the returned
 * object, which also carries the `source` it was built from.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillShared } from "../../core/api/ownTill/tillSalesRules";
import { readAgain, useWrite } from "../../core/write/useWrite";
import { inTurn } from "../kit/form/inTurn";
import type { Save } from "../kit/form/useRecordForm";
import { linkAfterMove, type OpenForms } from "../kit/kit";
import type { SharedList } from "../kit/shared/sharedList";
import type { SharedRecords } from "../kit/shared/shareTillRecord";
import type { Step } from "../kit/tillLists";
import { tillProblem } from "../kit/tillProblem";
import { changeCached, type TillQuery, useTillQuery } from "../kit/useTillRead";
import { mergeRows, reorder } from "./orderedRows";

export type OrderedRow = TillShared & { id: string; version: number; name: string; position: number; active: boolean };

/** What is sent of a row beside its place. */
export type RowFields<R extends OrderedRow> = Omit<R, "id" | "version" | "position" | "network_id">;

/** The payment methods, or the discounts. */
export type PaymentList<R extends OrderedRow> = {
  records: SharedRecords;
  query: TillQuery<SharedList<R>>;
  fieldsOf: (row: R) => RowFields<R>;
  /**
   * `from` is the stored row in a move, and the position travels with the row's other fields.
   */
  save: (save: Save<R, RowFields<R> & { position: number }>) => Promise<R>;
};

/**
 * Derived from the hook, so a member added to its result reaches the components without a second
 * declaration.
 */
export type OrderedList<R extends OrderedRow> = ReturnType<typeof useOrderedList<R>>;

/** What the two lists have in common: rows that are moved one step at a time. */
export function useOrderedList<R extends OrderedRow>(forms: OpenForms, source: PaymentList<R>) {
  const { query, fieldsOf, save } = source;
  const client = useQueryClient();
  const read = useTillQuery(query);
  // Empty until the first read succeeds; the cards wait for `read` before they show the empty
  // note.
  const rows = read.data?.rows ?? [];
  const renew = () => readAgain(client, [query.queryKey]);
  // Changes the cached list without a new request, and puts the saved rows in order of position.
  const merge = (saved: R[]) => changeCached(client, query, (list) => ({ ...list, rows: mergeRows(list.rows, saved) }));
  const write = useWrite({
    // One step can write more than two rows, since `reorder` also closes gaps in the numbering.
    // These are separate requests, so a failure may leave part of the move stored.
    call: ({ id, step }: { id: string; step: Step }) =>
      inTurn(reorder(rows, id, step), ({ row, position }) =>
        save({ from: row, newId: "", fields: { ...fieldsOf(row), position } }),
      ),
    onSuccess: (saved, { id, step }) => {
      merge(saved);
      const index = rows.findIndex((row) => row.id === id);
      // Sends the focus to the move link chosen for the row's new place, as a button may be
      // disabled at the end of the list.
      forms.focus.next(linkAfterMove(id, index, step, rows.length));
    },
    // The rows written before the failure have moved.
    onError: renew,
  });
  return {
    ...source,
    read,
    rows,
    sharedEditable: read.data?.editable === true,
    merge,
    renew,
    move: (id: string, step: Step) => write.send({ id, step }),
    moving: write.pending,
    problem: write.error === null ? null : tillProblem(write.error),
    clearProblem: write.reset,
    // Closes an open form before reading again, unless it is locked, and clears the problem of the
    // last move.
    refresh: () => {
      if (forms.open && !forms.locked) forms.close(forms.open);
      write.reset();
      renew();
    },
  };
}
