import { useState } from "react";
import type { TabProps } from "../kit/context";
import { Note } from "../kit/kit";
import { SavedNote } from "../kit/sheet/SavedNote";
import { SheetForm, type SheetFormProps } from "../kit/sheet/SheetForm";
import { useFormTitle } from "../kit/sheet/useFormTitle";
import { OpeningFields, OpFields, TransferFields } from "./FinanceFields";
import { type FinanceForm, sendOf } from "./financeForm";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";
import type { FinanceEditor } from "./useFinanceEditor";

type FormSlotProps = TabProps & {
  editor: FinanceEditor;
  name: string;
  opens: () => FinanceForm;
  /** what its link is called by a screen reader */
  named?: string;
};

/** The place of the form of this name. */
export function FormSlot(props: FormSlotProps) {
  const { forms, touches, saved, days } = props.editor;
  if (saved?.name === props.name) return <SavedNote ctx={props.ctx} keys={touches} day={saved.day} shown={days} />;
  return forms.open === props.name ? <OpenedForm {...props} /> : null;
}

/** Makes what it shows only now: the press on its link may have waited for a newer record. */
function OpenedForm({ ctx, editor, name, opens, named }: FormSlotProps) {
  const { forms, write, put, refresh } = editor;
  const [opened] = useState(opens);
  const form = editor.form ?? opened;
  const titled = useFormTitle();
  const t = tillSetupFinanceCopy[ctx.locale];
  const frame = { ctx, forms, name, write, send: sendOf(ctx, form), onRefresh: refresh };
  const editable = !write.pending;

  switch (form.mode) {
    case "add":
    case "edit":
      return (
        <SheetForm
          {...frame}
          title={form.mode === "add" ? t.add : titled(t.edit, named)}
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
        <SheetForm
          {...frame}
          title={titled(t.transfer, named)}
          label={t.saveTransfer}
          invalid={wrong && t.transferInvalid}
        >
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
          title={titled(form.line.opening ? t.editOpening : t.setOpening, named)}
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
      return <Removal {...frame} named={named} question={t.removeAsk} label={t.removeConfirm} />;
    case "removeTransfer":
      return <Removal {...frame} named={named} question={t.removeTransferAsk} label={t.removeTransferConfirm} />;
  }
}

type RemovalProps = Omit<SheetFormProps<unknown>, "title"> & { named: string | undefined; question: string };

function Removal({ named, question, ...form }: RemovalProps) {
  const title = useFormTitle()(question, named);
  return (
    <SheetForm {...form} title={title} danger>
      {title === question ? null : <Note tone="warn">{question}</Note>}
    </SheetForm>
  );
}
