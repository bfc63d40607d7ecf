import type { PreorderLine } from "../../core/api/preorders";
import { grouped } from "../../core/format/numbers";
import type { Locale } from "../../core/i18n/locale";

const GAP = "\u00a0"; // keeps a figure and its unit on one line

/** Minor units as "1 234,56 ₸", the same in every language; "—" for anything but a whole number. */
export function formatMenuMoney(minor: number | null | undefined, _locale: Locale): string {
  if (typeof minor !== "number" || !Number.isSafeInteger(minor)) return "—";
  const size = Math.abs(minor);
  const rest = size % 100;
  const text = grouped((size - rest) / 100) + (rest ? `,${String(rest).padStart(2, "0")}` : "");
  return `${minor < 0 ? "−" : ""}${text}${GAP}₸`;
}

/** What a weighed dish weighs: "350 г". */
export function formatAmount(amount: number, unit: PreorderLine["unit"], locale: Locale): string {
  const [grams, millilitres] = locale === "en" ? ["g", "ml"] : ["г", "мл"];
  return `${amount}${GAP}${unit === "ml" ? millilitres : grams}`;
}

/** The number stays with what it counts. */
export const times = (name: string, quantity: number | string): string => `${name}${GAP}×${GAP}${quantity}`;

export function lineLabel(
  name: string,
  line: Pick<PreorderLine, "amount" | "unit" | "quantity">,
  locale: Locale,
): string {
  return line.amount ? `${name} — ${formatAmount(line.amount, line.unit, locale)}` : times(name, line.quantity);
}
