import { statusOf } from "../http/failure";

/** The backend looked at the write and turned it down: nothing was stored. */
export function isRefusal(error: unknown): boolean {
  const status = statusOf(error);
  return status !== null && status >= 400 && status < 500 && status !== 408;
}

export function isAnswer(error: unknown): boolean {
  const status = statusOf(error);
  return status !== null && status < 500;
}
