import type { TabProps } from "../kit/context";
import { SavedNote } from "../kit/sheet/SavedNote";
import { SheetForm } from "../kit/sheet/SheetForm";
import { OpeningFields, OpFields, TransferFields } from "./FinanceFields";
import { sendOf } from "./financeForm";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";
import type { FinanceEditor } from "./useFinanceEditor";

/** The place of the form of this name. */
export function FormSlot({ ctx, editor, name }: TabProps & { editor: FinanceEditor; name: string }) {
  const { forms, form, write, put, refresh, touches, saved } = editor;
  if (saved === name) return <SavedNote ctx={ctx} keys={touches} />;
  if (forms.open !== name || !form) return null;
  const t = tillSetupFinanceCopy[ctx.locale];
  const frame = { ctx, forms, name, write, send: sendOf(ctx, form), onRefresh: refresh };
  const editable = !write.pending;

  switch (form.mode) {
    case "add":
    case "edit":
      return (
        <SheetForm
          {...frame}
          title={form.mode === "add" ? t.add : t.edit}
          label={t.save}
          invalid={form.draft.amount !== "" && t.invalid}
        >
          <OpFields
            t={t}
            editable={editable}
            draft={form.draft}
            change={(patch) => put(name, { ...form, draft: { ...form.draft, ...patch } })}
          />
        </SheetForm>
      );
    case "transfer":
    case "editTransfer": {
      const { transfer } = form;
      const wrong = transfer.amount !== "" || transfer.from === transfer.to;
      return (
        <SheetForm {...frame} title={t.transfer} label={t.saveTransfer} invalid={wrong && t.transferInvalid}>
          <TransferFields
            t={t}
            editable={editable}
            draft={transfer}
            change={(patch) => put(name, { ...form, transfer: { ...transfer, ...patch } })}
          />
        </SheetForm>
      );
    }
    case "opening":
      return (
        <SheetForm
          {...frame}
          title={form.line.opening ? t.editOpening : t.setOpening}
          label={t.saveOpening}
          invalid={form.draft.amount !== "" && t.openingInvalid}
        >
          <OpeningFields
            t={t}
            editable={editable}
            draft={form.draft}
            change={(patch) => put(name, { ...form, draft: { ...form.draft, ...patch } })}
          />
        </SheetForm>
      );
    case "remove":
      return <SheetForm {...frame} title={t.removeAsk} label={t.removeConfirm} danger />;
    case "removeTransfer":
      return <SheetForm {...frame} title={t.removeTransferAsk} label={t.removeTransferConfirm} danger />;
  }
}
