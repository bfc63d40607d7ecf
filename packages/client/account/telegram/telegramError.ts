/*
 * Turns a failed request into a sentence for the user, by handing failureText the wordings that
 * are particular to Telegram, keyed by error code or by status.
 */
import { failureText } from "../failureText";
import type { TeamTelegramTexts } from "./vorodazeTelegramCopy";

export function telegramError(failure: unknown, { errors, ...copy }: TeamTelegramTexts): string {
  return failureText(failure, errors, {
    TELEGRAM_NOT_CONFIGURED: copy.notConfigured,
    TELEGRAM_NOT_CONNECTED: errors.notConnected,
    FORBIDDEN: copy.hostessNote,
    DEPENDENCY_UNAVAILABLE: errors.telegramDown,
    429: errors.rateLimited,
  });
}
