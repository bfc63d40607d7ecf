/*
 * Converts a dish's own price between stored minor units and the text being typed, and words the
 * menu price shown beside it.
 */
import type { TillMenuItem } from "../../../core/api/ownTill/tillCatalogue";
import type { TillSetupContext } from "../../kit/context";
import { priceText, readOwnPrice } from "../../kit/tillFormats";
import { tillSetupPricesCopy } from "./tillSetupPricesCopy";

export type PriceDraft = { own: boolean; text: string };

/**
 * 150 000 gives "1500". A stored 0 is an own price of nothing, distinct from null, which means the
 * menu price applies.
 */
export const priceDraft = ({ own_price_minor: own }: TillMenuItem): PriceDraft =>
  own === null ? { own: false, text: "" } : { own: true, text: String(own / 100) };

/** Null: as on the menu. */
export const draftPrice = ({ own, text }: PriceDraft): number | null | "invalid" =>
  own ? (readOwnPrice(text) ?? "invalid") : null;

/** Beside an own price: what the other places ask. */
export function menuPriceText({ locale }: Pick<TillSetupContext, "locale">, item: TillMenuItem): string | null {
  // Without an own price there is no second price to set against it.
  if (item.own_price_minor === null) return null;
  const t = tillSetupPricesCopy[locale];
  const price = priceText(item.menu_price_minor, locale);
  return price === null ? t.inMenuNone : t.inMenu(price);
}
