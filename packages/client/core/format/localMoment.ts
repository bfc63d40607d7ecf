import type { Instant } from "../api/common";
import type { Locale } from "../i18n/locale";

/** Date and time on the device's own clock. The platforms write Kazakh dates wrongly, so these look as in Russian. */
export const localMoment = (at: Instant, locale: Locale): string =>
  new Date(at).toLocaleString(locale === "en" ? "en-GB" : "ru-RU");
