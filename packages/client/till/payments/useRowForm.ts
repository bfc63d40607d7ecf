/*
 * Builds the form for adding or editing one row of an ordered list on top of useRecordForm. The
 * caller's draft supplies the fields, the list supplies the query, the save and the refresh, and a
 * saved row is merged into the cached rows before the form closes.
 */
import { useState } from "react";
import { type RecordDraft, useRecordForm } from "../kit/form/useRecordForm";
import type { OpenForms } from "../kit/kit";
import { mergeRows, nextPosition } from "./orderedRows";
import type { OrderedList, OrderedRow, RowFields } from "./useOrderedList";

export type RowFormProps<R extends OrderedRow> = {
  forms: OpenForms;
  name: string;
  list: OrderedList<R>;
  row: R | null;
};

/** The form of one row. Where the row stands is not its affair: a move under it is kept. */
export function useRowForm<R extends OrderedRow, D>(
  { forms, name, list, row }: RowFormProps<R>,
  draft: RecordDraft<R, D, RowFields<R>>,
) {
  // Worked out once, on the first render, so a new row keeps this position even if the list is
  // read again while the form is open.
  const [last] = useState(() => nextPosition(list.rows));
  const form = useRecordForm({
    ...draft,
    list: list.query,
    stored: row,
    find: ({ rows }) => rows.find(({ id }) => id === row?.id),
    // Position comes last in the spread, so it wins over the draft's fields: the row's own when
    // the save starts from one, otherwise the place after the last.
    save: ({ fields, ...save }) => list.save({ ...save, fields: { ...fields, position: save.from?.position ?? last } }),
    put: (cached, saved) => ({ ...cached, rows: mergeRows(cached.rows, [saved]) }),
    onSaved: () => forms.close(name),
  });
  const { submit } = form;
  // Submitting also waits until no move in the list is under way.
  return { ...form, submit: { ...submit, ready: submit.ready && !list.moving, onRefresh: list.refresh } };
}
