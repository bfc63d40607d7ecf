/*
 * Converts a stock item to the text draft of its form and back to the fields that are saved.
 * itemDraft fills the form, itemFields validates and cleans it, and itemChanged tells whether
 * there is anything to lose or save. Amounts are text in the draft and whole thousandths in the
 * record, so 1500 milli is one and a half units.
 */
import type { Unit } from "../../../core/api/common";
import type { TillStockItem, TillStockItemFields } from "../../../core/api/ownTill/tillStock";
import type { Locale } from "../../../core/i18n/locale";
import { type EditorLine, editorLines, linesChanged, recipeLinesValid } from "../../kit/lines/recipeLines";
import { milliText, parseMilli } from "../../kit/tillFormats";

export type ItemKind = TillStockItem["kind"];
export type ItemDraft = {
  kind: ItemKind;
  name: string;
  unit: Unit;
  category: string;
  min: string;
  stopAtZero: boolean;
  yield: string;
  lines: EditorLine[];
  active: boolean;
};

export function itemDraft(item: TillStockItem | null, kind: ItemKind, locale: Locale): ItemDraft {
  // A missing amount becomes an empty field, but a stored zero is still written out.
  const amount = (milli: number | null | undefined) => (milli == null ? "" : milliText(milli, locale));
  return {
    kind,
    name: item?.name ?? "",
    unit: item?.unit ?? "kg",
    category: item?.category ?? "",
    min: amount(item?.min_milli),
    stopAtZero: item?.stop_at_zero ?? false,
    yield: amount(item?.yield_milli),
    lines: editorLines(item?.lines, locale),
    active: item?.active ?? true,
  };
}

export const minInvalid = ({ min }: ItemDraft) => min.trim() !== "" && parseMilli(min, true) === null;
/**
 * An empty yield raises no problem in the form, yet itemFields still refuses it, because a semi
 * can't be saved without one.
 */
export const yieldInvalid = (draft: ItemDraft) => draft.yield.trim() !== "" && parseMilli(draft.yield) === null;

/** Null while the draft is invalid. */
export function itemFields(draft: ItemDraft): TillStockItemFields | null {
  const { kind, unit, active } = draft;
  const name = draft.name.trim();
  if (name === "") return null;
  if (kind === "ingredient") {
    if (minInvalid(draft)) return null;
    const own = {
      category: draft.category.trim() || null,
      min_milli: parseMilli(draft.min, true),
      stop_at_zero: draft.stopAtZero,
    };
    // The fields of the other kind are reset, so a recipe or yield left in the draft is not sent
    // with an ingredient. The semi below does the same for category and minimum.
    return { kind, name, unit, ...own, yield_milli: null, lines: [], active };
  }
  const yield_milli = parseMilli(draft.yield);
  const lines = recipeLinesValid(draft.lines);
  if (yield_milli === null || !lines?.length) return null;
  return { kind, name, unit, category: null, min_milli: null, stop_at_zero: false, yield_milli, lines, active };
}

export function itemChanged(draft: ItemDraft, item: TillStockItem | null): boolean {
  // A new item counts as changed once it has a name or a recipe line; a chosen unit or a typed
  // category alone does not.
  if (!item) return draft.name.trim() !== "" || draft.lines.length > 0;
  // Missing stored values are first brought to the form the draft uses. Amounts are compared as
  // parsed numbers, so writing the same amount differently is no change.
  return (
    draft.name !== item.name ||
    draft.unit !== item.unit ||
    draft.category !== (item.category ?? "") ||
    draft.stopAtZero !== Boolean(item.stop_at_zero) ||
    draft.active !== item.active ||
    parseMilli(draft.min, true) !== (item.min_milli ?? null) ||
    parseMilli(draft.yield) !== (item.yield_milli ?? null) ||
    linesChanged(draft.lines, item.lines)
  );
}
