/*
 * Holds the state of the connection form and the polled read beside it. Typed text lives in draft;
 * saving checks it, asks first if a connection is already configured, and then hands the change to
 * useConnectionChange, whose outcome returns as a notice or a problem. While a write runs, polling
 * and the refetch on window focus are off, and save does nothing.
 */
import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { View } from "react-native";
import { getPosConnection } from "../../bookings/pos/posClient";
import type { PosProvider } from "../../core/api/pos";
import { statusOf } from "../../core/http/failure";
import { useNewSession } from "../../core/session/useNewSession";
import { posKeys } from "../posKeys";
import type { Scope } from "../scope";
import { useFocusNext } from "../useFocusNext";
import { bodyOrProblem, type DraftProblem, emptyDraft, NO_SECRETS, type PosConnectionDraft } from "./connectionDraft";
import type { PosTexts } from "./posCopy";
import { posError } from "./posError";
import { type ConnectionChange, useConnectionChange } from "./useConnectionChange";

const POLL_MS = 10_000;

export type Confirmation = "replace" | "remove";

/** What is wrong with the typed draft, or how its save or the removal failed. It is worded when it is drawn. */
type Problem = DraftProblem | { failure: unknown; action: ConnectionChange["action"] };

/** The connection as it is read, and the way from the typed draft over the question to its save or removal. */
export function useConnectionForm(scope: Scope) {
  const { placeId, managerId, token } = scope;
  /** null while the form is closed */
  const [draft, setDraft] = useState<PosConnectionDraft | null>(null);
  const [confirming, setConfirming] = useState<Confirmation | null>(null);
  const [notice, setNotice] = useState<"saved" | "removed" | null>(null);
  const [problem, setProblem] = useState<Problem | null>(null);
  const openButton = useRef<View>(null);
  const saveButton = useRef<View>(null);
  const removeLink = useRef<View>(null);

  const write = useConnectionChange(scope, {
    onDone: (action) => {
      setDraft(null);
      setConfirming(null);
      setNotice(action === "save" ? "saved" : "removed");
    },
    onFailure: (failure, action) => {
      setConfirming(null);
      setProblem({ failure, action });
    },
  });
  // A new session makes a 401 obsolete, so that problem alone is cleared. typeof null is "object"
  // as well, hence the optional chaining.
  useNewSession(() => {
    if (typeof problem === "object" && statusOf(problem?.failure) === 401) setProblem(null);
  });
  const submitting = write.pending;
  const focusNext = useFocusNext(submitting);

  const read = useQuery({
    queryKey: posKeys.connection(managerId, placeId),
    queryFn: ({ signal }) => getPosConnection(placeId, token, signal),
    retry: false,
    refetchOnWindowFocus: !submitting,
    meta: { onlyWhenAsked: submitting },
    // Polls every 10 seconds, but only while the last read succeeded and the connection is both
    // configured and enabled. A failed read ends the polling until another read succeeds.
    refetchInterval: ({ state }) =>
      !submitting && state.status === "success" && state.data?.configured && state.data.enabled ? POLL_MS : false,
  });

  // The secrets leave the draft as the write starts, while the body in change still carries them.
  // After a failed save the other fields are still filled in, but the keys must be typed again. A
  // removal with the form closed leaves draft null.
  const start = (change: ConnectionChange) => {
    setProblem(null);
    setNotice(null);
    setDraft(draft && { ...draft, ...NO_SECRETS });
    write.send(change);
  };

  // Runs twice when a connection is replaced: the first call only sets confirming, then confirm
  // calls it again and the change is sent. The draft is checked both times.
  const save = () => {
    if (!draft || submitting) return;
    const body = bodyOrProblem(draft);
    if (typeof body === "string") setProblem(body);
    else if (read.data?.configured && confirming !== "replace") setConfirming("replace");
    else start({ action: "save", body });
  };

  // Opening, closing and editing pass through here, because a problem found in the former text no
  // longer applies to the new one.
  const show = (next: PosConnectionDraft | null) => {
    setDraft(next);
    setProblem(null);
  };

  return {
    read,
    draft,
    confirming,
    submitting,
    notice,
    problem,
    openButton,
    saveButton,
    removeLink,
    open: () => {
      show(emptyDraft());
      setNotice(null);
    },
    close: () => {
      show(null);
      focusNext(openButton);
    },
    edit: (fields: Partial<PosConnectionDraft>) => show(draft && { ...draft, ...fields }),
    // Starts over from an empty draft, so the time zone, the enabled switch and all typed fields
    // return to their defaults.
    chooseProvider: (provider: PosProvider) => show({ ...emptyDraft(), provider }),
    save,
    askToRemove: () => setConfirming("remove"),
    confirm: () => (confirming === "remove" ? start({ action: "remove" }) : save()),
    // confirming still has the value of this render after the setter runs, so the focus can return
    // to the control that raised the question.
    keep: () => {
      setConfirming(null);
      focusNext(confirming === "remove" ? removeLink : saveButton);
    },
  };
}

/**
 * A string is already a key of the copy. For a failed request the action decides only the
 * fallback: a 500 reads differently for a save and a removal, a 403 the same.
 */
export function problemText(problem: Problem, copy: PosTexts): string {
  if (typeof problem === "string") return copy[problem];
  return posError(problem.failure, copy, problem.action === "save" ? copy.saveError : copy.removeError);
}
