import { codeOf, isOffline, statusOf } from "../../core/http/failure";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

export function telegramError(failure: unknown, copy: TeamTelegramTexts): string {
  const { errors } = copy;
  const status = statusOf(failure);
  if (status === null) return isOffline(failure) ? errors.offline : errors.generic;
  if (status === 401) return errors.sessionExpired;
  switch (codeOf(failure)) {
    case "TELEGRAM_NOT_CONFIGURED":
      return copy.notConfigured;
    case "TELEGRAM_NOT_CONNECTED":
      return errors.notConnected;
    case "FORBIDDEN":
      return copy.hostessNote;
    case "DEPENDENCY_UNAVAILABLE":
      return errors.telegramDown;
    default:
      return status === 429 ? errors.rateLimited : errors.generic;
  }
}
