import { codeOf, isOffline, statusOf } from "../core/http/failure";

type Errors = { offline: string; generic: string; sessionExpired: string };

/** What the account's pages say about a failure. `known` holds the texts of refusals, by their code or their status. */
export function failureText(failure: unknown, errors: Errors, known: Record<string, string>): string {
  const status = statusOf(failure);
  if (status === null) return isOffline(failure) ? errors.offline : errors.generic;
  if (status === 401) return errors.sessionExpired;
  return known[codeOf(failure) ?? ""] ?? known[status] ?? errors.generic;
}
