import { readWholeTenge } from "../../../core/format/numbers";
import { formatTenge } from "../../vocabulary/formatTenge";
import type { EditorCopy } from "../copy/editorCopy";

type Minor = number | null | undefined;
/** In tiyn; null: no price. */
export type Price = number | null | "invalid";

export const priceText = (minor: Minor): string => (minor == null ? "" : String(Math.round(minor / 100)));

export function parsePrice(text: string): Price {
  return text.trim() === "" ? null : (readWholeTenge(text, 7, 9_999_999) ?? "invalid");
}

/** The field shows whole tenge: while its text stands as it came, so do the tiyn behind it. */
export const dishPrice = ({ price, storedPrice }: { price: string; storedPrice: number | null }): Price =>
  price === priceText(storedPrice) ? storedPrice : parsePrice(price);

export function priceSuspicious(before: Minor, after: Minor): boolean {
  if (!before || !after) return false;
  return after > 3 * before || before > 3 * after;
}

export const editorMoney = (minor: Minor, copy: EditorCopy): string =>
  minor == null ? copy.noPrice : formatTenge(Math.round(minor / 100));
