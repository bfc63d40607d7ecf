/*
 * Holds the rules of the add-on group form, free of React. groupDraft turns a stored group into
 * typed text, the small helpers return changed copies of that draft, and checkGroup reads the text
 * back into fields that can be saved. A price is text in tenge within a draft and a number of tiyn
 * in a stored group. groupDirty tells whether a draft holds changes by comparing it with what the
 * form started from.
 */
import type {
  TillModifierGroup,
  TillModifierGroupFields,
  TillModifierOption,
} from "../../core/api/ownTill/tillCatalogue";
import type { Locale } from "../../core/i18n/locale";
import { sameJson } from "../../core/sameJson";
import { GROUP_LIMITS } from "../kit/tillConstants";
import { priceText, readName, readTenge } from "../kit/tillFormats";
import { type Step, swapped } from "../kit/tillLists";

export type OptionDraft = { id: string; name: string; price: string };
export type GroupDraft = { name: string; min: string; max: string; active: boolean; options: OptionDraft[] };

export type GroupCheck = {
  name: boolean;
  /**
   * One entry for each option of the draft, in the same order, including those that can't be read.
   */
  options: { name: boolean; price: number | null }[];
  count: "invalid" | "minOverMax" | "maxOverOptions" | null;
  min: number | null;
  max: number | null;
  /** Null while anything is invalid. */
  fields: TillModifierGroupFields | null;
};

const emptyOption = (id: string): OptionDraft => ({ id, name: "", price: "" });

export function groupDraft(group: TillModifierGroup | null, newId: string): GroupDraft {
  // newId is used only for this first blank option; with a stored group it has no effect on the
  // draft.
  if (!group) return { name: "", min: "0", max: "1", active: true, options: [emptyOption(newId)] };
  // A price of 0 turns into empty text and 30 000 tiyn into "300". Odd tiyn are kept, not rounded:
  // 12 550 gives "125.5", which checkGroup then refuses.
  return {
    name: group.name,
    min: String(group.min_select),
    max: String(group.max_select),
    active: group.active,
    options: group.options.map(({ id, name, price_minor }) => ({
      id,
      name,
      price: price_minor ? String(price_minor / 100) : "",
    })),
  };
}

function readCount(text: string, lowest: number): number | null {
  // Anything but one or two digits becomes -1, which is below both lowest values in use (0 for the
  // minimum, 1 for the maximum) and so ends as null.
  const count = /^\d{1,2}$/.test(text.trim()) ? Number(text) : -1;
  return count >= lowest && count <= GROUP_LIMITS.select ? count : null;
}

function countIssue(min: number | null, max: number | null, options: number): GroupCheck["count"] {
  // Comes first so that the comparisons below have two numbers. Only one problem is named: 2 to 1
  // of two options gives minOverMax, and 0 to 3 of two gives maxOverOptions.
  if (min === null || max === null) return "invalid";
  if (min > max) return "minOverMax";
  return max > options ? "maxOverOptions" : null;
}

export function checkGroup(draft: GroupDraft): GroupCheck {
  const [name, min, max] = [readName(draft.name), readCount(draft.min, 0), readCount(draft.max, 1)];
  const read = draft.options.map(({ id, name, price }) => ({
    id,
    name: readName(name),
    price_minor: readTenge(price),
  }));
  // Options that can't be read are left out here, which makes this list shorter than read.
  const options = read.flatMap(({ id, name, price_minor }) =>
    name === null || price_minor === null ? [] : { id, name, price_minor },
  );
  const count = countIssue(min, max, read.length);
  // One comparison catches two problems: an unreadable option and a repeated id both make the set
  // smaller than read. Ids a, b, a, b give 2 against 4.
  const soundOptions = new Set(options.map(({ id }) => id)).size === read.length && read.length <= GROUP_LIMITS.options;
  // The null checks on min and max are already implied by count === null; they let TypeScript
  // narrow both to numbers where fields is built.
  const sound = name !== null && min !== null && max !== null && count === null && soundOptions;
  return {
    name: name !== null,
    options: read.map((option) => ({ name: option.name !== null, price: option.price_minor })),
    count,
    min,
    max,
    fields: sound ? { name, min_select: min, max_select: max, active: draft.active, options } : null,
  };
}

export function groupDirty(draft: GroupDraft, group: TillModifierGroup | null): boolean {
  // Compares with a fresh draft of the stored group, so a change that is undone by hand no longer
  // counts.
  if (group) return !sameJson(draft, groupDraft(group, ""));
  const { name, min, max, active, options } = draft;
  // Blanks typed into a new group don't count as work to lose, but a second option does, even an
  // empty one.
  const typed = [name, ...options.flatMap((option) => [option.name, option.price])].some((text) => text.trim() !== "");
  return typed || min !== "0" || max !== "1" || !active || options.length !== 1;
}

export const addOption = (draft: GroupDraft, id: string): GroupDraft =>
  draft.options.length < GROUP_LIMITS.options ? { ...draft, options: [...draft.options, emptyOption(id)] } : draft;

/**
 * The last option stays: the draft comes back as it was.
 */
export const removeOption = (draft: GroupDraft, id: string): GroupDraft =>
  draft.options.length > 1 ? { ...draft, options: draft.options.filter((option) => option.id !== id) } : draft;

export const editOption = (draft: GroupDraft, id: string, change: Partial<Omit<OptionDraft, "id">>): GroupDraft => ({
  ...draft,
  options: draft.options.map((option) => (option.id === id ? { ...option, ...change } : option)),
});

export function moveOption(draft: GroupDraft, id: string, step: Step): GroupDraft {
  const index = draft.options.findIndex((option) => option.id === id);
  return { ...draft, options: swapped(draft.options, index, step) };
}

export const optionsText = (options: readonly TillModifierOption[], locale: Locale) =>
  options
    .map(({ name, price_minor }) => (price_minor ? `${name} +${priceText(price_minor, locale)}` : name))
    .join(", ");
