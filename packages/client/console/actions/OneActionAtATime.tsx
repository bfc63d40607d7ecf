import { createContext, type ReactNode, type RefObject, use, useEffect, useRef, useState } from "react";

type Turns = { guard: RefObject<boolean>; taken: boolean; take: (taken: boolean) => void };

const TurnContext = createContext<Turns | null>(null);

/** Stands around one record: opposite decisions on it can't both be on their way. */
export function OneActionAtATime({ children }: { children: ReactNode }) {
  const guard = useRef(false);
  const [taken, take] = useState(false);
  return <TurnContext value={{ guard, taken, take }}>{children}</TurnContext>;
}

/** For the record's actions: the guard that they share. */
export const useTurnGuard = () => use(TurnContext)?.guard;

/** Takes the turn while `pending`; answers whether another action has it. */
export function useTurn(pending: boolean): boolean {
  const turns = use(TurnContext);
  const take = turns?.take;
  useEffect(() => {
    if (!pending) return;
    take?.(true);
    return () => take?.(false);
  }, [pending, take]);
  return Boolean(turns?.taken) && !pending;
}
