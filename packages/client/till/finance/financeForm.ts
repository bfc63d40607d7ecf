import type { Day, Uuid } from "../../core/api/common";
import type { TillFinanceAccount, TillFinanceOp, TillFinanceTransfer } from "../../core/api/ownTill/tillFinance";
import type { TillSetupContext } from "../kit/context";
import { readDay } from "../kit/tillTime";
import {
  addTillFinanceOp,
  addTillFinanceTransfer,
  deleteTillFinanceOp,
  deleteTillFinanceTransfer,
  editTillFinanceOp,
  editTillFinanceTransfer,
  setTillFinanceOpening,
} from "./financeClient";
import { fieldsOf, type OpDraft, type OpeningDraft, openingOf, type TransferDraft, transferOf } from "./financeRules";

/** Records are held as they were read when the form opened. A new one keeps its id through every edit. */
export type FinanceForm =
  | { mode: "add"; id: Uuid; draft: OpDraft }
  | { mode: "edit"; op: TillFinanceOp; draft: OpDraft }
  | { mode: "remove"; op: TillFinanceOp }
  | { mode: "opening"; line: TillFinanceAccount; draft: OpeningDraft }
  | { mode: "transfer"; id: Uuid; transfer: TransferDraft }
  | { mode: "editTransfer"; item: TillFinanceTransfer; transfer: TransferDraft }
  | { mode: "removeTransfer"; item: TillFinanceTransfer };

/** The day on which the saved record will stand, where it is one of a list. */
export function dayOf(form: FinanceForm): Day | undefined {
  const draft = form.mode === "add" || form.mode === "edit" ? form.draft : "transfer" in form ? form.transfer : null;
  return (draft && readDay(draft.day)) ?? undefined;
}

const sending = <B>(body: B | null, send: (body: B) => Promise<unknown>) => (body === null ? null : () => send(body));

/** What the form's button sends; null while the form isn't valid. */
export function sendOf({ placeId, token }: TillSetupContext, form: FinanceForm): (() => Promise<unknown>) | null {
  switch (form.mode) {
    case "add":
      return sending(fieldsOf(form.draft), (fields) => addTillFinanceOp(placeId, token, { id: form.id, ...fields }));
    case "edit":
      return sending(fieldsOf(form.draft), (fields) =>
        editTillFinanceOp(placeId, token, form.op.id, { expected_version: form.op.version, ...fields }),
      );
    case "remove":
      return () => deleteTillFinanceOp(placeId, token, form.op.id, { expected_version: form.op.version });
    case "opening":
      return sending(openingOf(form.draft, form.line), (body) =>
        setTillFinanceOpening(placeId, token, form.line.account, body),
      );
    case "transfer":
      return sending(transferOf(form.transfer), (fields) =>
        addTillFinanceTransfer(placeId, token, { id: form.id, ...fields }),
      );
    case "editTransfer":
      return sending(transferOf(form.transfer), (fields) =>
        editTillFinanceTransfer(placeId, token, form.item.id, { expected_version: form.item.version, ...fields }),
      );
    case "removeTransfer":
      return () => deleteTillFinanceTransfer(placeId, token, form.item.id, { expected_version: form.item.version });
  }
}
