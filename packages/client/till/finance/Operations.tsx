import type { TillFinanceOp, TillFinanceTransfer } from "../../core/api/ownTill/tillFinance";
import { labelOf } from "../../core/format/labelOf";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps } from "../kit/context";
import { Note } from "../kit/kit";
import { almatyToday, type Days } from "../kit/sheet/days";
import { SheetLine } from "../kit/sheet/SheetLine";
import { minorText } from "../kit/tillFormats";
import { dayText } from "../kit/tillTime";
import { FormLink } from "./FormLink";
import { FormSlot } from "./FormSlot";
import type { FinanceForm } from "./financeForm";
import { defaultDay, newOp, opDraft, transferDraft } from "./financeRules";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";
import type { FinanceEditor } from "./useFinanceEditor";

type Shared = TabProps & { editor: FinanceEditor };
type OperationsProps = Shared & { days: Days; ops: TillFinanceOp[]; transfers: TillFinanceTransfer[] };

/** What was entered by hand: expenses and income, then transfers. */
export function Operations({ ctx, editor, days, ops, transfers }: OperationsProps) {
  const t = tillSetupFinanceCopy[ctx.locale];
  const account = (code: string) => labelOf(t.accounts, code);
  return (
    <>
      {ops.length + transfers.length === 0 ? <Note>{t.noOps}</Note> : null}
      {ops.map((op) => (
        <Entry
          key={op.id}
          ctx={ctx}
          editor={editor}
          record={op}
          line={t.line(
            labelOf(t.categories, op.category),
            minorText(op.amount_minor),
            dayText(op.day),
            account(op.account),
          )}
          edit={() => ({ mode: "edit", op, draft: opDraft(op) })}
          remove={() => ({ mode: "remove", op })}
        />
      ))}
      {transfers.map((item) => (
        <Entry
          key={item.id}
          ctx={ctx}
          editor={editor}
          record={item}
          line={t.transferLine(
            account(item.from_account),
            account(item.to_account),
            minorText(item.amount_minor),
            dayText(item.day),
          )}
          edit={() => ({ mode: "editTransfer", item, transfer: transferDraft(item) })}
          remove={() => ({ mode: "removeTransfer", item })}
        />
      ))}
      <FormLink editor={editor} name="add" icon="plus" label={t.add} />
      <FormSlot
        ctx={ctx}
        editor={editor}
        name="add"
        opens={() => ({ mode: "add", id: createRequestId(), draft: newOp(defaultDay(days, almatyToday())) })}
      />
    </>
  );
}

type EntryProps = Shared & {
  record: Pick<TillFinanceOp, "id" | "note">;
  line: string;
  edit: () => FinanceForm;
  remove: () => FinanceForm;
};

function Entry({ ctx, editor, record: { id, note }, line, edit, remove }: EntryProps) {
  const t = tillSetupFinanceCopy[ctx.locale];
  const editing = { editor, name: `edit:${id}` };
  const removing = { editor, name: `remove:${id}` };
  const [editNamed, removeNamed] = [t.editFor(line), t.removeFor(line)];
  const links = (
    <>
      <FormLink {...editing} label={t.edit} accessibilityLabel={editNamed} />
      <FormLink danger {...removing} label={t.remove} accessibilityLabel={removeNamed} />
    </>
  );
  return (
    <SheetLine text={line} notes={note ? <Note>{note}</Note> : null} actions={links}>
      <FormSlot ctx={ctx} {...editing} named={editNamed} opens={edit} />
      <FormSlot ctx={ctx} {...removing} named={removeNamed} opens={remove} />
    </SheetLine>
  );
}
