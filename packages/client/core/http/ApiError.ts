import type { ApiProblem } from "../api/common";

/** The backend answered, and the answer is no success. Without a token it is raised as 401 before anything is sent. */
export class ApiError extends Error {
  readonly status: number;
  readonly problem: ApiProblem | null;

  constructor(status: number, problem: ApiProblem | null = null) {
    super(problem?.detail || `API request failed with status ${status}`);
    this.name = "ApiError";
    this.status = status;
    this.problem = problem;
  }
}
