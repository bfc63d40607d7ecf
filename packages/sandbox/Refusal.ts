import type { ProblemEntry } from "../client/core/api/common";

/** Thrown by a rule that says no; the caller gets it as an `ApiProblem`. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly code: string,
    readonly detail: string = code,
    readonly errors: ProblemEntry[] = [],
  ) {
    super(`${status} ${code}`);
  }
}
