/**
 * An error with a fixed reason code in `problem`, for callers to branch on.
 */
type Problem = "not_image" | "heic" | "unreadable" | "too_large";

export class ImagePrepareError extends Error {
  readonly problem: Problem;

  constructor(problem: Problem) {
    super(`The chosen image cannot be prepared: ${problem}.`);
    this.name = "ImagePrepareError";
    this.problem = problem;
  }
}
