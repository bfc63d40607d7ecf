import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { createRequestId } from "../../../core/http/requestIdentity";
import { sameJson } from "../../../core/sameJson";
import { readAgain } from "../../../core/write/useWrite";
import type { TabProps } from "../context";
import { refused, tillProblem } from "../tillProblem";
import { changeCached, type TillQuery } from "../useTillRead";
import { useFrozenSubmit } from "./useFrozenSubmit";
import type { OpenForms } from "./useOpenForms";

/** Where a record's form stands among the forms of its tab. */
export type RecordFormProps = TabProps & { forms: OpenForms; name: string };

/** `from` is the record that the fields came from; null: a new one, which gets the id. */
export type Save<R, F> = { from: R | null; newId: string; fields: F };

export type RecordDraft<R, D, F> = {
  /** what the form shows of a record */
  draftOf: (stored: R | null) => D;
  /** what is sent of a draft; null while it is invalid */
  fieldsOf: (draft: D) => F | null;
  changed: (draft: D, stored: R | null) => boolean;
};

interface Options<T, R, D, F, A> extends RecordDraft<R, D, F> {
  /** the read that the record comes with, and the record's place in its answer */
  list: TillQuery<T>;
  find: (list: T) => R | null | undefined;
  put: (list: T, answer: A) => T;
  /** The record as it is listed now. Null: a new one. */
  stored: R | null;
  save: (save: Save<R, F>) => Promise<A>;
  onSaved?: (answer: A) => void;
  /** What a save changes, the list included. Without it the list is read again only when an outcome is unknown. */
  touches?: readonly QueryKey[];
  /** What of it is read again after a success, where the answer makes up for the rest. */
  renews?: readonly QueryKey[];
}

/**
 * What is typed over a record, and its save. Until the first edit the form follows the record. A save names the version
 * that its fields came from, and the backend refuses it when somebody has changed the record since. The user's own
 * doings are no such change: a record that was only moved, shared or marked, or that holds an unanswered save of this
 * form, is saved over with its new version.
 */
export function useRecordForm<T, R, D, F, A>(options: Options<T, R, D, F, A>) {
  const { list, find, put, stored, draftOf, fieldsOf, changed, save, onSaved, touches, renews = touches } = options;
  const reads = touches ?? [list.queryKey];
  const client = useQueryClient();
  const [newId] = useState(createRequestId);
  const [edited, setEdited] = useState<{ from: R | null; draft: D } | null>(null);
  const [unanswered, setUnanswered] = useState<F[]>([]);
  const drop = () => {
    setEdited(null);
    setUnanswered([]);
  };

  const base = edited ? edited.from : stored;
  const isOwn = (now: R) =>
    sameJson(draftOf(now), draftOf(base)) || unanswered.some((fields) => sameJson(fieldsOf(draftOf(now)), fields));
  const from = stored && isOwn(stored) ? stored : base;
  const draft = edited ? edited.draft : draftOf(stored);
  const fields = fieldsOf(draft);
  const dirty = changed(draft, stored);

  const write = useFrozenSubmit({
    call: async (asked: Save<R, F>) => {
      try {
        return await save(asked);
      } catch (failure) {
        if (tillProblem(failure) !== "conflict") throw failure;
        await client.cancelQueries({ queryKey: list.queryKey, exact: true });
        const now = find(await client.fetchQuery({ ...list, staleTime: 0 }));
        if (!now || !isOwn(now)) throw failure;
        return save({ ...asked, from: now });
      }
    },
    touches: reads,
    onSuccess: (answer) => {
      changeCached(client, list, (cached) => put(cached, answer));
      if (renews) readAgain(client, renews);
      drop();
      onSaved?.(answer);
    },
    onError: (failure, asked) => {
      if (!refused(failure)) setUnanswered((before) => [...before, asked.fields]);
    },
  });

  // The same from letter to letter, so that one typed in a field draws no other part of the form.
  const { reset } = write;
  const edit = (next: (draft: D) => D) => {
    reset();
    setEdited((before) => ({ from, draft: next(before ? before.draft : draftOf(stored)) }));
  };
  const change = (changes: Partial<D>) => edit((before) => ({ ...before, ...changes }));
  return {
    draft,
    edit,
    change,
    valid: fields !== null,
    locked: write.locked,
    /** for `OpenForm` or `SubmitRow` */
    submit: {
      write,
      dirty,
      ready: fields !== null && dirty,
      onSubmit: () => write.submit(() => fields && { from, newId, fields }),
      onRefresh: () => {
        drop();
        readAgain(client, reads);
      },
    },
  };
}
