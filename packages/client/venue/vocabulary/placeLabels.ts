import type { Locale } from "../../core/i18n/locale";

/** What the catalogue keeps on a venue: a code, a label in any language, or a placeholder for "no value". */
export type PlaceText = string | null | undefined;
export type LabelTable = Readonly<Record<string, readonly [ru: string, kk: string, en: string]>>;
export type Aliases = Readonly<Record<string, string>>;

export const placeLabelIndex = { ru: 0, kk: 1, en: 2 } as const;

const PLACEHOLDER =
  /^(unknown|undefined|null|none|n\/a|неизвестно|не указан[ао]?|нет данных|белгісіз|көрсетілмеген|[-—–])?$/i;

export function cleanPlaceText(text: PlaceText): string | null {
  const trimmed = text?.trim() ?? "";
  return PLACEHOLDER.test(trimmed) ? null : trimmed;
}

export function labelKey(text: PlaceText): string {
  return (cleanPlaceText(text) ?? "")
    .normalize("NFKC")
    .toLowerCase()
    .replace(/[\s_]+/g, " ")
    .trim();
}

export function findLabel(table: LabelTable, key: string, locale: Locale, aliases: Aliases = {}): string | null {
  const id = (Object.hasOwn(aliases, key) && aliases[key]) || key;
  const row = Object.hasOwn(table, id)
    ? table[id]
    : Object.values(table).find((texts) => texts.some((text) => labelKey(text) === key));
  return row?.[placeLabelIndex[locale]] ?? null;
}

/** A Cyrillic text was written for people and may stand in for a label; a Latin one is somebody's code. */
export function readableText(text: PlaceText): string | null {
  const clean = cleanPlaceText(text);
  return clean && /[а-яёәіңғүұқөһ]/i.test(clean) ? clean : null;
}
