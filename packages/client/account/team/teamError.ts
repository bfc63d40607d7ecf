import { codeOf, isOffline, statusOf } from "../../core/http/failure";
import type { TeamTexts } from "./vorodazeTeamCopy";

type ErrorKey = keyof TeamTexts["errors"];

const CODES = new Map<string | null, ErrorKey>([
  ["TEAM_EMAIL_TAKEN", "emailTaken"],
  ["MANAGER_NOT_FOUND", "notFound"],
]);
const STATUSES = new Map<number, ErrorKey>([
  [403, "forbidden"],
  [429, "rateLimited"],
  [422, "invalid"],
]);

export function teamError(failure: unknown, copy: TeamTexts): string {
  return copy.errors[errorKey(failure)];
}

function errorKey(failure: unknown): ErrorKey {
  const status = statusOf(failure);
  if (status === null) return isOffline(failure) ? "offline" : "generic";
  if (status === 401) return "sessionExpired";
  return CODES.get(codeOf(failure)) ?? STATUSES.get(status) ?? "generic";
}
