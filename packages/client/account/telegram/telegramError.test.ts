/*
 * Pins the message for each kind of failure, and with it which clue wins when a status and a code
 * disagree.
 */
import { ApiError } from "../../core/http/ApiError";
import { NetworkError } from "../../core/http/NetworkError";
import { telegramError } from "./telegramError";
import { vorodazeTelegramCopy } from "./vorodazeTelegramCopy";

const copy = vorodazeTelegramCopy.en;
const refused = (status: number, code: string) => new ApiError(status, { code, detail: "", errors: [] });

test.each([
  [new NetworkError("gone"), copy.errors.offline],
  [new Error("a slip"), copy.errors.generic],
  [refused(401, "FORBIDDEN"), copy.errors.sessionExpired],
  [refused(403, "FORBIDDEN"), copy.hostessNote],
  [refused(409, "TELEGRAM_NOT_CONFIGURED"), copy.notConfigured],
  [refused(409, "TELEGRAM_NOT_CONNECTED"), copy.errors.notConnected],
  [refused(429, "DEPENDENCY_UNAVAILABLE"), copy.errors.telegramDown],
  [refused(429, "RATE_LIMITED"), copy.errors.rateLimited],
  [refused(500, "INTERNAL"), copy.errors.generic],
])("%s", (failure, text) => {
  expect(telegramError(failure, copy)).toBe(text);
});
