import { type QueryClient, type QueryKey, useQueryClient } from "@tanstack/react-query";
import { type RefObject, useEffect, useRef, useState } from "react";
import { statusOf } from "../http/failure";
import { isAnswer } from "./outcome";
import { accountCheck, readAgain, useWrite, type WriteOptions, type WriteState } from "./useWrite";

type Options<B, A> = WriteOptions<B, A> & {
  touches: readonly QueryKey[];
  /** Which failures free the held body, so that the next press builds a new one. */
  letsGo: (error: unknown) => boolean;
};

type Frozen<B> = {
  body: B;
  touches: readonly QueryKey[];
  running: boolean;
  inDoubt: boolean; // it was sent before, and nobody knows whether it arrived
  repeats: number;
  /** Kept here because the options, were they to name what they make, would be new with every drawing. */
  repeat: (entry: Frozen<B>) => void;
};

const MOST_REPEATS = 5;
/** By then the health probe knows whether there is a connection. */
const REPEAT_AFTER_MS = 6000;

/** Sends one body until its outcome is known: a repeat after a lost answer must be the same write, not a second one. */
export function useFrozenWrite<B, A>(
  options: Options<B, A>,
): WriteState & { submit: (build: () => B | null) => void; held: B | null } {
  const { call, onSuccess, onError, offline, touches, letsGo } = options;
  const client = useQueryClient();
  const ownGuard = useRef(false);
  const guard = options.guard ?? ownGuard;
  const frozen = useRef<Frozen<B> | null>(null);
  const left = useRef(false);
  const [held, setHeld] = useState<B | null>(null);

  const hold = (entry: Frozen<B> | null) => {
    frozen.current = entry;
    setHeld(entry ? entry.body : null);
  };

  const { send, reset, ...state } = useWrite<Frozen<B>, A>({
    offline,
    guard,
    call: (entry) => {
      entry.running = true;
      return call(entry.body);
    },
    onSuccess: async (answer, entry) => {
      const dropped = frozen.current !== entry;
      if (!dropped) hold(null);
      await onSuccess?.(answer, entry.body);
      if (dropped) readAgain(client, entry.touches);
    },
    onError: (error, entry) => {
      entry.running = false;
      const dropped = frozen.current !== entry;
      const free = letsGo(error) && !(entry.inDoubt && saysNothingOfEarlier(error, letsGo));
      if (dropped || (free && entry.inDoubt)) readAgain(client, entry.touches);
      if (free && !dropped) hold(null);
      entry.inDoubt = !free;
      onError?.(error, entry.body);
      // Nobody is there any more to press "Try again", and a stolen tablet must not stay paired.
      if (offline === "later" && left.current && !letsGo(error) && entry.repeats < MOST_REPEATS) {
        entry.repeats += 1;
        const sameAccount = accountCheck();
        setTimeout(() => sameAccount() && entry.repeat(entry), REPEAT_AFTER_MS);
      }
    },
  });

  useEffect(() => {
    left.current = false;
    return () => {
      left.current = true;
      drop(frozen, client);
    };
  }, [client]);

  const submit = (build: () => B | null) => {
    if (guard.current) return;
    if (!frozen.current) {
      const body = build();
      if (body === null) return;
      hold({ body, touches, running: false, inDoubt: false, repeats: 0, repeat: send });
    }
    if (frozen.current) send(frozen.current);
  };

  return {
    ...state,
    held,
    submit,
    reset: () => {
      drop(frozen, client);
      setHeld(null);
      reset();
    },
  };
}

/** While the request still runs, its end finds the body dropped and reads the lists then. */
function drop<B>(frozen: RefObject<Frozen<B> | null>, client: QueryClient): void {
  const entry = frozen.current;
  frozen.current = null;
  if (entry?.inDoubt && !entry.running) readAgain(client, entry.touches);
}

/** 401 and 429 come before the backend looks at the body. Who lets any answer free the body accepts them all the same. */
function saysNothingOfEarlier(error: unknown, letsGo: (error: unknown) => boolean): boolean {
  const status = statusOf(error);
  return letsGo !== isAnswer && (status === 401 || status === 429);
}
