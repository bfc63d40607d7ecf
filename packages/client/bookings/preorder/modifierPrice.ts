/*
 * Turns an option's quantity, free count and unit price into a localized surcharge text.
 */
import type { PreorderLine } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { formatMenuMoney } from "./menuMoney";
import { preorderCopy } from "./preorderCopy";

/** What an option adds to the price of one portion. */
export function modifierPrice(modifier: PreorderLine["modifiers"][number], locale: Locale): string {
  const copy = preorderCopy[locale];
  const { quantity, free_quantity: free, unit_price_minor: price } = modifier;
  // With 3 taken, 1 free and 30000 each, 2 × 30000 gives "600 ₸".
  if (free) return copy.freeThenExtra(free) + formatMenuMoney(price * (quantity - free), locale);
  return price === 0 ? copy.free : formatMenuMoney(price, locale);
}
