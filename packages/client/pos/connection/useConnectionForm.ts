import { useQuery } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { View } from "react-native";
import { getPosConnection } from "../../bookings/pos/posClient";
import type { PosConnectionPayload, PosProvider } from "../../core/api/pos";
import { statusOf } from "../../core/http/failure";
import { posKeys } from "../posKeys";
import type { Scope } from "../scope";
import { useFocusNext } from "../useFocusNext";
import { emptyDraft, NO_SECRETS, type PosConnectionDraft, payload } from "./connectionDraft";
import type { PosTexts } from "./posCopy";
import { posError } from "./posError";
import { type ConnectionChange, useConnectionChange } from "./useConnectionChange";

const POLL_MS = 10_000;

export type Confirmation = "replace" | "remove";

/** The connection as it is read, and the way from the typed draft over the question to its save or removal. */
export function useConnectionForm(scope: Scope, copy: PosTexts) {
  const { placeId, managerId, token } = scope;
  /** null while the form is closed */
  const [draft, setDraft] = useState<PosConnectionDraft | null>(null);
  const [confirming, setConfirming] = useState<Confirmation | null>(null);
  const [notice, setNotice] = useState<"saved" | "removed" | null>(null);
  const [error, setError] = useState("");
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
      setError(posError(failure, copy, action === "save" ? copy.saveError : copy.removeError));
    },
  });
  const submitting = write.pending;
  const focusNext = useFocusNext(submitting);

  const read = useQuery({
    queryKey: posKeys.connection(managerId, placeId),
    queryFn: ({ signal }) => getPosConnection(placeId, token, signal),
    retry: false,
    refetchOnWindowFocus: !submitting,
    refetchInterval: ({ state }) =>
      !submitting && state.status === "success" && state.data?.configured && state.data.enabled ? POLL_MS : false,
  });

  const start = (change: ConnectionChange) => {
    setError("");
    setNotice(null);
    setDraft(draft && { ...draft, ...NO_SECRETS });
    write.send(change);
  };

  const save = () => {
    if (!draft || submitting) return;
    const body = bodyOrProblem(draft, copy);
    if (typeof body === "string") setError(body);
    else if (read.data?.configured && confirming !== "replace") setConfirming("replace");
    else start({ action: "save", body });
  };

  const show = (next: PosConnectionDraft | null) => {
    setDraft(next);
    setError("");
  };

  return {
    read,
    draft,
    confirming,
    submitting,
    notice,
    error,
    offersSignIn: statusOf(write.error) === 401,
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
    chooseProvider: (provider: PosProvider) => show({ ...emptyDraft(), provider }),
    save,
    askToRemove: () => setConfirming("remove"),
    confirm: () => (confirming === "remove" ? start({ action: "remove" }) : save()),
    keep: () => {
      setConfirming(null);
      focusNext(confirming === "remove" ? removeLink : saveButton);
    },
  };
}

function bodyOrProblem(draft: PosConnectionDraft, copy: PosTexts): PosConnectionPayload | string {
  try {
    return payload(draft, copy);
  } catch (problem) {
    return problem instanceof Error ? problem.message : copy.invalid;
  }
}
