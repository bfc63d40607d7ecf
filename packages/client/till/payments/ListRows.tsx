/*
 * Draws an ordered list of methods or discounts with row actions, sharing actions and the open
 * form. The forms are told apart by name: `kind` plus the row's id for editing, `kind` plus "+"
 * for adding, and the name held in `forms.open` decides where `form` is called. Moves and
 * refreshes go to `list`, whose progress and problem are shown under the rows.
 */
import type { ReactNode } from "react";
import type { TabProps } from "../kit/context";
import { ListItem, Note, type OpenForms, OpenLink, ProblemNote, Tag } from "../kit/kit";
import { SharedActions } from "../kit/shared/SharedActions";
import { tillSetupSharedCopy } from "../kit/shared/tillSetupSharedCopy";
import { RowActions } from "./RowActions";
import type { OrderedList, OrderedRow } from "./useOrderedList";

type ListRowsProps<R extends OrderedRow> = TabProps & {
  forms: OpenForms;
  list: OrderedList<R>;
  /** its forms' names begin with it */
  kind: "method" | "discount";
  /** the card writes something of its own */
  creating?: boolean;
  /**
   * Tag for a row that is not active.
   */
  offLabel: string;
  addLabel: string;
  line: (row: R) => string;
  /**
   * Called with null for a new row, otherwise with the row being edited.
   */
  form: (name: string, row: R | null) => ReactNode;
};

/** The rows of the methods or the discounts, their open form, and the link that adds one. */
export function ListRows<R extends OrderedRow>(props: ListRowsProps<R>) {
  const { ctx, forms, list, kind, creating = false, offLabel, addLabel, line, form } = props;
  const { c } = ctx;
  // Moving, creating and a locked form each block editing, moving and adding, so a second write is
  // not started from these controls on top of a running one.
  const busy = list.moving || creating || forms.locked;
  // `MethodsCard` moves the focus to "method:+" by this same name, so the two must stay alike.
  const adding = `${kind}:+`;
  // A string that differs whenever another form opens or the rows change order. Rows a and b with
  // no open form give ",a,b"; opening a's method form gives "method:a,a,b".
  const layout = [forms.open, ...list.rows.map(({ id }) => id)].join();
  return (
    <>
      {list.rows.map((row, index) => {
        // The prefix keeps the names apart when the methods and the discounts share one `forms`
        // object.
        const name = `${kind}:${row.id}`;
        return (
          <ListItem
            key={row.id}
            testID={`till-${kind}`}
            title={row.name}
            tags={
              <>
                {row.active ? null : <Tag label={offLabel} plate="neutral" />}
                {row.network_id ? <Tag label={tillSetupSharedCopy[ctx.locale].tag} plate="neutral" /> : null}
              </>
            }
            lines={[line(row)]}
            active={forms.open === name}
            actions={
              <RowActions
                c={c}
                forms={forms}
                name={name}
                row={row}
                index={index}
                count={list.rows.length}
                busy={busy}
                readOnly={Boolean(row.network_id) && !list.sharedEditable}
                onEdit={list.clearProblem}
                onMove={(step) => list.move(row.id, step)}
              />
            }
          >
            <SharedActions
              ctx={ctx}
              records={list.records}
              row={row}
              editable={list.sharedEditable}
              onChanged={list.renew}
              since={layout}
            />
            {forms.open === name ? form(name, row) : null}
          </ListItem>
        );
      })}
      {list.moving ? <Note live>{c.pay.ordering}</Note> : null}
      <ProblemNote problem={list.problem} c={c} onRefresh={list.refresh} />
      {forms.open === adding ? form(adding, null) : null}
      <OpenLink forms={forms} name={adding} icon="plus" label={addLabel} disabled={busy} onOpen={list.clearProblem} />
    </>
  );
}
