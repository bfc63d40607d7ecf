/*
 * Bundles the three requests of a register card with the typed credentials and the confirmation of
 * a removal. Connect and check put their answer under the query key of the register, while remove
 * marks that key as stale. Starting one action clears what would be out of date from another.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { FiscalCloud, TillFiscalCredentials } from "../../core/api/ownTill/till";
import { sameJson } from "../../core/sameJson";
import { putAnswer } from "../../core/write/putAnswer";
import { useUnsavedChanges } from "../../vorodaze/drafts/useUnsavedChanges";
import { checkTillFiscal, connectTillFiscal, removeTillFiscal } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { useFrozenSubmit } from "../kit/kit";
import type { TypedCredentials } from "./fiscalRules";
import { fiscalKey } from "./useTillFiscal";

const EMPTY: TypedCredentials = { znm: "", login: "", password: "" };

/** Connecting, checking and disconnecting a register. The credentials leave the fields with every answer. */
export function useRegisterWrites(ctx: TillSetupContext, provider: FiscalCloud) {
  const { placeId, token } = ctx;
  const client = useQueryClient();
  const key = fiscalKey(ctx, provider);
  const [typed, setTyped] = useState(EMPTY);
  // Any typed character counts as unsaved, and emptying the fields by hand ends that too.
  useUnsavedChanges(!sameJson(typed, EMPTY));
  const [armed, setArmed] = useState(false);

  const connect = useFrozenSubmit({
    call: (body: TillFiscalCredentials) => connectTillFiscal(placeId, token, provider, body),
    touches: [key],
    onSuccess: (status) => {
      setTyped(EMPTY);
      return putAnswer(client, key, status);
    },
    // A failed attempt also empties the fields, so the user types the credentials again for the
    // next one.
    onError: () => setTyped(EMPTY),
  });
  const check = useFrozenSubmit({
    // This call needs no body; true merely stands in for one, here and in remove.
    call: (_: true) => checkTillFiscal(placeId, token, provider),
    touches: [key],
    onSuccess: (status) => putAnswer(client, key, status),
  });
  const remove = useFrozenSubmit({
    call: (_: true) => removeTillFiscal(placeId, token, provider),
    touches: [key],
    onSuccess: () => {
      // Disarms the link, so that after a new connection the first press asks again instead of
      // disconnecting.
      setArmed(false);
      return client.invalidateQueries({ queryKey: key });
    },
    onError: () => setArmed(false),
  });
  // Drops the note on a finished removal once the user goes on to connect or check. A running or
  // failed removal is left as it is.
  const forgetRemoval = () => {
    if (remove.succeeded) remove.reset();
  };

  return {
    typed,
    armed,
    connect,
    check,
    remove,
    type: (change: Partial<TypedCredentials>) => {
      // Typing makes a new request, so the outcome of the last connect is dropped before the
      // fields change.
      connect.reset();
      forgetRemoval();
      setTyped((before) => ({ ...before, ...change }));
    },
    pressCheck: () => {
      forgetRemoval();
      check.submit(() => true);
    },
    // The first press only arms; the second sends. Any answer disarms again.
    pressRemove: () => (armed ? remove.submit(() => true) : setArmed(true)),
  };
}
