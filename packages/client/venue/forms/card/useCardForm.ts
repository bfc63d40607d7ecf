/*
 * Keeps the state of one venue's card form: the shown values, the draft, the message and the save.
 * Until the first change the values are worked out from the record at each render; that change
 * copies them into `touched`, and later records no longer replace them. A save goes through
 * `readCardForm`, and the answer then moves the baseline that the values are compared with.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { PublicPlace } from "../../../core/api/catalogue";
import { updatePlaceProfile } from "../../../core/b2b/b2bClient";
import { factReads } from "../../../core/cache/facts";
import { isRefusal } from "../../../core/write/outcome";
import { putAnswer } from "../../../core/write/putAnswer";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import { useKeptDraft } from "../../../vorodaze/drafts/useKeptDraft";
import { useUnsavedChanges } from "../../../vorodaze/drafts/useUnsavedChanges";
import { placeDetailKey, profileEditorKey } from "../../editors/editorClient";
import {
  type CardForm,
  type CardFormEdits,
  type CardSave,
  isDirty,
  readCardForm,
  revisionOf,
  savedBaseline,
  untouchedForm,
} from "./cardForm";

const EDITOR = "card-form";
const SAVED_MS = 3000;

type Message = "editSaved" | "editSaveError" | "editPhoneInvalid" | "editLinkInvalid";

/** `fresh`: the record is not being read just now. */
export function useCardForm(place: PublicPlace, managerId: string, fresh: boolean) {
  const client = useQueryClient();
  // Until it is touched the form follows the record, which may have come from the cache.
  const [touched, setTouched] = useState<CardForm | null>(null);
  const [message, setMessage] = useState<Message | null>(null);
  const form = touched ?? untouchedForm(place);
  // The first change starts from the form made from the record, later ones from the state before
  // them, so two changes in a row do not undo each other.
  const change = (next: (before: CardForm) => Partial<CardForm>) =>
    setTouched((before) => ({ ...(before ?? form), ...next(before ?? form) }));

  // While the record is being read its revision may be an old one, so null is handed over instead.
  const draft = useKeptDraft<CardFormEdits>(place.id, EDITOR, fresh ? revisionOf(place) : null);
  useUnsavedChanges(isDirty(form), { place: place.id, editor: EDITOR, revision: form.revision, edits: form.values });

  useEffect(() => {
    // Only the success message fades. `save` sets the message to null first, so a second success
    // starts a timer of its own.
    if (message !== "editSaved") return;
    const timer = setTimeout(() => setMessage(null), SAVED_MS);
    return () => clearTimeout(timer);
  }, [message]);

  const records = [placeDetailKey(place.id), ...factReads(managerId, place.id, "card")];
  // The card editor would start from its cached state, and show the old booking switch.
  const dropEditorState = () => client.removeQueries({ queryKey: profileEditorKey(managerId, place.id) });
  const write = useWrite({
    call: ({ update }: CardSave) => updatePlaceProfile(place.id, update),
    onSuccess: async (answer, sent) => {
      const { baseline, complete } = savedBaseline(form.baseline, sent, answer);
      // `values` are left alone: what was typed during the request stays, and differs from the new
      // baseline.
      change(() => ({ baseline, revision: revisionOf(answer) }));
      setMessage(complete ? "editSaved" : "editSaveError");
      // After an incomplete save the draft is not marked as saved, since an emptied text is still
      // in the record.
      if (complete) draft.saved();
      dropEditorState();
      const { id, name, address, district } = place;
      // The answer is spread last, so it wins over the four members carried from the place.
      await putAnswer<PublicPlace>(client, placeDetailKey(id), { id, name, address, district, ...answer });
      readAgain(client, records);
    },
    onError: (failure) => {
      setMessage("editSaveError");
      // Without a refusal the write may still have gone through, so the cached editor state cannot
      // be relied on.
      if (!isRefusal(failure)) dropEditorState();
    },
    touches: records,
  });

  return {
    values: form.values,
    message,
    draft,
    saving: write.pending,
    edit: (edits: Partial<CardFormEdits>) => change(({ values }) => ({ values: { ...values, ...edits } })),
    restore() {
      const kept = draft.take();
      // The baseline is not replaced, so restored edits still count as unsaved where they differ
      // from it.
      if (kept) change(() => ({ values: kept.edits, revision: kept.revision }));
    },
    save() {
      const save = readCardForm(form.values);
      if (typeof save === "string") return setMessage(save);
      setMessage(null);
      write.send(save);
    },
  };
}
