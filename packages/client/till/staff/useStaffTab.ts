import { useState } from "react";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { useWrite } from "../../core/write/useWrite";
import { markTillStaffConsent } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { useOpenForms } from "../kit/kit";
import { tillProblem } from "../kit/tillProblem";
import { useStaffList } from "./useStaffList";

/** `link` names the link that opened it. A consent without an employee is the blank form. */
export type StaffDocument = { link: string; kind: "memo" | "consent"; employee?: string };
type PinNote = { id: string; hadPin: boolean };

export const DOCUMENT = "document";
export type StaffTab = ReturnType<typeof useStaffTab>;

/** What the cards of the staff tab share: the open form, the open document, the news of a PIN, the consent marks. */
export function useStaffTab(ctx: TillSetupContext, report: (dirty: boolean) => void) {
  const forms = useOpenForms(report);
  const { touches, merge, refresh } = useStaffList(ctx);
  const [document, setDocument] = useState<StaffDocument | null>(null);
  const [pinNote, setPinNote] = useState<PinNote | null>(null);
  const [failedFor, setFailedFor] = useState<string | null>(null);
  const { send, reset, pending, error } = useWrite({
    call: ({ id, consent }: TillStaffMember) =>
      markTillStaffConsent(ctx.placeId, ctx.token, id, { received: !consent }),
    touches,
    onSuccess: merge,
    onError: (_, { id }) => setFailedFor(id),
  });

  return {
    forms,
    pinNote,
    setPinNote,
    document,
    openDocument: (next: StaffDocument) => {
      setPinNote(null);
      setDocument(next);
      // A new panel brings itself into view; this one is there already, perhaps far above.
      if (document?.link === next.link) forms.focus.next(DOCUMENT);
    },
    closeDocument: () => {
      setDocument(null);
      if (document) forms.focus.next(document.link);
    },
    consent: {
      toggle: send,
      pending,
      failedFor,
      problem: error ? tillProblem(error) : null,
      refresh: () => {
        reset();
        if (forms.open) forms.close(forms.open);
        refresh();
      },
    },
  };
}
