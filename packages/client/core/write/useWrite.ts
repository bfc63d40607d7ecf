import { type QueryClient, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { type RefObject, useEffect, useRef, useState } from "react";
import { statusOf } from "../http/failure";
import { useAdminAuthStore } from "../session/adminAuthStore";
import { useNewSession } from "../session/useNewSession";
import { sendInLine, sendOnceOnline } from "./connection";
import { isRefusal } from "./outcome";

export type WriteOptions<B, A> = {
  /** Read the token in here, not when drawing. */
  call: (body: B) => Promise<A>;
  /** Runs also when the form has gone; a returned promise keeps `pending` until it ends. */
  onSuccess?: (answer: A, body: B) => unknown;
  onError?: (error: unknown, body: B) => void;
  /**
   * What happens while the backend can't be reached. "wait": sent later, unless the form goes first; leaving asks.
   * "later": sent later, also when the page was left. "now": sent at once, so it fails at once.
   */
  offline?: "wait" | "later" | "now";
  /** One guard for several writes, of which one may run at a time. */
  guard?: RefObject<boolean>;
  /** Lists to read again when the outcome is unknown. */
  touches?: readonly QueryKey[];
};

export type WriteState = {
  pending: boolean;
  /** It is pending for want of a connection, and `reset` takes it back. */
  waiting: boolean;
  error: unknown;
  succeeded: boolean;
  reset: () => void;
};

type Shown = Omit<WriteState, "reset">;
type Outcome = Pick<Shown, "error" | "succeeded">;

const IDLE: Shown = { pending: false, waiting: false, error: null, succeeded: false };

export function useWrite<B, A>(options: WriteOptions<B, A>): WriteState & { send: (body: B) => void } {
  const { offline = "wait", guard } = options;
  const client = useQueryClient();
  const ownGuard = useRef(false);
  const busy = guard ?? ownGuard;
  const waits = useRef<{ goesWithForm: boolean; takeBack: () => void } | null>(null);
  const resets = useRef(0);
  const [state, setState] = useState(IDLE);

  useEffect(
    () => () => {
      if (waits.current?.goesWithForm) waits.current.takeBack();
    },
    [],
  );

  useNewSession(() => setState((shown) => (statusOf(shown.error) === 401 ? IDLE : shown)));

  const send = (body: B) => {
    // A second press can come before the button has been drawn as disabled.
    if (busy.current) return;
    busy.current = true;
    setState({ ...IDLE, pending: true });
    const resetsBefore = resets.current;
    const end = ({ error, succeeded }: Outcome) => {
      busy.current = false;
      waits.current = null;
      setState({ ...IDLE, error, succeeded: succeeded && resets.current === resetsBefore });
    };
    const sameAccount = accountCheck();
    const run = () => {
      if (waits.current) setState({ ...IDLE, pending: true });
      waits.current = null;
      return perform(options, body, client, sameAccount, end);
    };

    if (offline === "now") {
      run();
      return;
    }
    const stop = offline === "later" ? sendInLine(run) : sendOnceOnline(run);
    if (!stop) return;
    setState({ ...IDLE, pending: true, waiting: true });
    waits.current = {
      goesWithForm: offline === "wait",
      takeBack: () => {
        stop();
        end(IDLE);
      },
    };
  };

  const reset = () => {
    waits.current?.takeBack();
    resets.current += 1;
    setState(({ pending }) => ({ ...IDLE, pending }));
  };

  return { ...state, send, reset };
}

async function perform<B, A>(
  { call, onSuccess, onError, touches = [] }: WriteOptions<B, A>,
  body: B,
  client: QueryClient,
  sameAccount: () => boolean,
  end: (outcome: Outcome) => void,
): Promise<void> {
  if (!sameAccount()) return end(IDLE);
  let answer: A;
  try {
    answer = await call(body);
  } catch (error) {
    end({ error, succeeded: false });
    if (!sameAccount()) return;
    if (!isRefusal(error)) readAgain(client, touches);
    onError?.(error, body);
    return;
  }
  try {
    if (sameAccount()) await onSuccess?.(answer, body);
  } finally {
    end({ error: null, succeeded: true });
  }
}

export function readAgain(client: QueryClient, keys: readonly QueryKey[]): void {
  for (const queryKey of keys) client.invalidateQueries({ queryKey });
}

/** For what other pages show: they read it when they are opened, and the page in use stays as it is. */
export function readWhenShown(client: QueryClient, keys: readonly QueryKey[]): void {
  for (const queryKey of keys) client.invalidateQueries({ queryKey, refetchType: "none" });
}

/** A write, and what its answer carries, belongs to the account that was signed in at the press. */
export function accountCheck(): () => boolean {
  const managerId = () => useAdminAuthStore.getState().admin?.id;
  const own = managerId();
  return () => own === undefined || managerId() === own;
}
