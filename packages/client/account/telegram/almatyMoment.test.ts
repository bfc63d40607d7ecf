/*
 * Checks the day boundary in Almaty, five hours ahead of UTC here, so its day starts at 19:00Z.
 */
import { almatyMoment } from "./almatyMoment";
import { vorodazeTelegramCopy } from "./vorodazeTelegramCopy";

const LATE = "2026-03-05T19:30:59Z"; // already the 6th in Almaty

test.each([
  [LATE, "en", "2026-03-05T19:00:00Z", "today at 00:30"],
  [LATE, "en", "2026-03-05T18:59:59Z", "6 March, 00:30"],
  [LATE, "ru", "2026-03-06T19:00:00Z", "6 марта, 00:30"],
  [LATE, "kk", "2026-03-06T18:59:59Z", "бүгін 00:30"],
  ["soon", "en", LATE, "—"],
] as const)("%s in %s, read at %s", (at, locale, now, text) => {
  expect(almatyMoment(at, locale, vorodazeTelegramCopy[locale], now)).toBe(text);
});
