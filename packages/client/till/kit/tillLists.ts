import type { Locale } from "../../core/i18n/locale";

/** Kazakh names sort by the Russian rules. */
export const nameOrder = (locale: Locale) => new Intl.Collator(locale === "en" ? "en" : "ru").compare;

/** The list with this record in place of the one with its id, or at the end. */
export function withRecord<T extends { id: string }>(list: readonly T[] | undefined, record: T): T[] {
  const known = list?.some(({ id }) => id === record.id);
  return known && list ? list.map((each) => (each.id === record.id ? record : each)) : [...(list ?? []), record];
}

export type Step = -1 | 1;

/** The item at `index` changes places with its neighbour; at the list's end nothing changes. */
export function swapped<T>(list: readonly T[], index: number, step: Step): T[] {
  const [item, neighbour] = [list[index], list[index + step]];
  if (item === undefined || neighbour === undefined) return [...list];
  return list.map((each, at) => (at === index ? neighbour : at === index + step ? item : each));
}
