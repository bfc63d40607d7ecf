import { useState } from "react";
import { useWrite } from "../../core/write/useWrite";
import { failureText } from "../failureText";
import { useDoubtLists, useFailure, useLive, useManage } from "../manageContext";
import { useTurn, useTurnGuard } from "./OneActionAtATime";

export type Outcomes<A> = {
  /** Follows every success, also one that comes when the card has gone: lists are renewed here. */
  onStored?: (answer: A) => void;
  /** Follows a success while the card stands. */
  onDone?: (answer: A) => void;
};

type ActionOptions<B, A> = Outcomes<A> & {
  call: (body: B) => Promise<A>;
  onFailed?: (failure: unknown) => void;
  /** The caller's own words for a failure. */
  explain?: (failure: unknown) => string | null;
};

/** A write of the open mode. It is never held back: what goes out later is not what the staff member looked at. */
export function useAction<B, A>({ call, onStored, onDone, onFailed, explain }: ActionOptions<B, A>) {
  const { stillMine, copy } = useManage();
  const live = useLive();
  const react = useFailure();
  const doubtLists = useDoubtLists();
  const [error, setError] = useState<string | null>(null);
  const { send, pending } = useWrite({
    offline: "now",
    guard: useTurnGuard(),
    call: (body: B) => {
      setError(null);
      return call(body);
    },
    onSuccess: (answer) => {
      if (live()) onDone?.(answer);
      if (stillMine()) onStored?.(answer);
    },
    onError: (failure) => {
      onFailed?.(failure);
      if (stillMine() && failureText(failure, copy) === copy.errors.conflict) doubtLists();
      if (!live()) return;
      const text = react(failure);
      setError(explain?.(failure) ?? text);
    },
  });
  const waits = useTurn(pending);
  return { send, busy: pending, waits, error, clearError: () => setError(null) };
}
