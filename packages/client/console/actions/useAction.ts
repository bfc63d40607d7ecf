import { useState } from "react";
import { useWrite } from "../../core/write/useWrite";
import { useFailure, useLive, useManage } from "../manageContext";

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
  const { stillMine } = useManage();
  const live = useLive();
  const react = useFailure();
  const [error, setError] = useState<string | null>(null);
  const { send, pending } = useWrite({
    offline: "now",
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
      if (!live()) return;
      const text = react(failure);
      setError(explain?.(failure) ?? text);
    },
  });
  return { send, busy: pending, error, clearError: () => setError(null) };
}
