import type { QueryKey } from "@tanstack/react-query";
import { useFrozenWrite } from "../../../core/write/useFrozenWrite";
import type { WriteOptions } from "../../../core/write/useWrite";
import { refused, type TillProblem, tillProblem } from "../tillProblem";

export type FrozenSubmit<B> = {
  /** Sends the frozen body; without one it builds, freezes and sends a new one. Null sends nothing. */
  submit: (build: () => B | null) => void;
  /** Gives the frozen body up and forgets the last outcome. */
  reset: () => void;
  /** A body is frozen: its request runs, or its outcome is unknown. Fields are read-only meanwhile. */
  locked: boolean;
  pending: boolean;
  /** It waits for a connection, and `reset` takes it back. */
  waiting: boolean;
  problem: TillProblem | null;
  succeeded: boolean;
  held: B | null;
  /** The last failure, for a form that has texts of its own for some codes. */
  error: unknown;
};

/** What the kit's notes and buttons need of a write, whatever its body. */
export type SubmitState = Omit<FrozenSubmit<unknown>, "submit">;

/** The till's one way to write. `touches` are the lists to read again when a body of unknown outcome is given up. */
export function useFrozenSubmit<B, A>(options: WriteOptions<B, A> & { touches: readonly QueryKey[] }): FrozenSubmit<B> {
  const write = useFrozenWrite({ ...options, letsGo: refused });
  return { ...write, locked: write.held !== null, problem: write.error === null ? null : tillProblem(write.error) };
}
