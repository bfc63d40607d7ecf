/*
 * Converts promotions between the stored record, the text of the form and the body of a save.
 * promoDraft turns a record into text; readPromo parses that text back and reports both whether it
 * may be sent and which alerts to show. storedFields gives a record the same shape as a save, so
 * that promoChanged can compare the two directly. Amounts are held in minor units and percentages
 * in hundredths: 150000 is the sum 1500, and 1500 is 15%.
 */
import type { Sparse } from "../../core/api/common";
import type { TillPromotion, TillPromotionFields } from "../../core/api/ownTill/tillSalesRules";
import type { Locale } from "../../core/i18n/locale";
import { sameJson } from "../../core/sameJson";
import { readHours } from "../../venue/vocabulary/servingHours";
import { formatPercent, isBlank, parsePercent, readOwnPrice } from "../kit/tillFormats";
import { dayText, readDay } from "../kit/tillTime";

export type PromoKind = TillPromotion["kind"];
export const PROMO_KINDS: readonly PromoKind[] = ["percent", "amount", "price", "nth", "check"];
export const TARGET_MODES = ["all", "sections", "dishes"] as const;

/**
 * The members in the Record are raw text, so half-typed input survives until readPromo parses it.
 */
export type PromoDraft = Pick<TillPromotion, "name" | "kind" | "sections" | "dishes" | "days" | "active"> &
  Record<"value" | "nth" | "minCheck" | "opens" | "closes" | "startsOn" | "endsOn", string> & {
    mode: (typeof TARGET_MODES)[number];
    showGuests: boolean;
  };

export const isSum = (kind: PromoKind): kind is "amount" | "price" => kind === "amount" || kind === "price";
/**
 * Sorts a copy, leaving the draft alone. Days tapped as 6, 0 are sent as 0, 6, so the order of
 * tapping never counts as a change.
 */
const ascending = (days: readonly number[]) => [...days].sort((a, b) => a - b);

/** A promotion as a save would send it, with what an answer may leave out filled in. */
export const storedFields = (promo: Sparse<TillPromotion>): TillPromotionFields => ({
  name: promo.name,
  kind: promo.kind,
  value: promo.value,
  nth: promo.nth ?? null,
  dishes: promo.dishes ?? [],
  sections: promo.sections ?? [],
  days: ascending(promo.days ?? []),
  opens: promo.opens ?? null,
  closes: promo.closes ?? null,
  starts_on: promo.starts_on ?? null,
  ends_on: promo.ends_on ?? null,
  min_check_minor: promo.min_check_minor ?? null,
  show_guests: promo.show_guests ?? false,
  active: promo.active ?? true,
});

export function promoDraft(promo: TillPromotion | null, locale: Locale): PromoDraft {
  const stored = promo && storedFields(promo);
  const [sections, dishes] = [stored?.sections ?? [], stored?.dishes ?? []];
  // A new promotion starts as a percentage on the whole menu. If a record has both sections and
  // dishes, sections decide the mode. A missing nth opens as "3", and a minimum check of 0 or null
  // opens blank.
  return {
    name: stored?.name ?? "",
    kind: stored?.kind ?? "percent",
    value: !stored ? "" : isSum(stored.kind) ? String(stored.value / 100) : formatPercent(stored.value, locale),
    nth: String(stored?.nth ?? 3),
    minCheck: stored?.min_check_minor ? String(stored.min_check_minor / 100) : "",
    mode: sections.length > 0 ? "sections" : dishes.length > 0 ? "dishes" : "all",
    sections,
    dishes,
    days: stored?.days ?? [],
    opens: stored?.opens ?? "",
    closes: stored?.closes ?? "",
    startsOn: stored?.starts_on ? dayText(stored.starts_on) : "",
    endsOn: stored?.ends_on ? dayText(stored.ends_on) : "",
    showGuests: stored?.show_guests ?? false,
    active: stored?.active ?? true,
  };
}

function readOffer({ kind, ...texts }: PromoDraft) {
  // The percentage runs from 1 to 10000 hundredths: "0,01" reads as 1, while "100,01" is refused.
  const value = isSum(kind) ? readOwnPrice(texts.value) : parsePercent(texts.value, 1, 10_000);
  // Accepts whole numbers from 2 to 10, with one leading zero allowed below 10: "02" gives 2,
  // while "1" and "11" give null.
  const nth = kind === "nth" && /^(0?[2-9]|10)$/.test(texts.nth.trim()) ? Number(texts.nth) : null;
  const minimum = kind === "check" ? readOwnPrice(texts.minCheck) : null;
  // What each kind can't do without, besides a readable value. A price of 0 passes because its
  // entry is true; an amount or a minimum check of 0 fails as falsy.
  const needed = { percent: value, amount: value, price: true, nth, check: minimum }[kind];
  return { value: value ?? 0, nth, minimum, valid: value !== null && Boolean(needed) };
}

function readDates({ startsOn, endsOn }: PromoDraft) {
  const [from, to] = [readDay(startsOn), readDay(endsOn)];
  // A blank date leaves that end open, while text that can't be read makes the pair invalid.
  const readable = (from !== null || isBlank(startsOn)) && (to !== null || isBlank(endsOn));
  // Days are text such as "2028-02-29", whose alphabetical order is that of the calendar. Equal
  // days pass, as a promotion of one day.
  return { from, to, valid: readable && !(from && to && from > to) };
}

/** The body of a save, whether it may be sent, and which alerts show. A field still to be filled in has none. */
export function readPromo(draft: PromoDraft) {
  // A promotion on the check ignores the chosen targets. They stay in the draft and return if the
  // kind is changed back.
  const mode = draft.kind === "check" ? "all" : draft.mode;
  const offer = readOffer(draft);
  const hours = readHours(draft.opens, draft.closes);
  const span = hours === "invalid" ? null : hours;
  const dates = readDates(draft);
  const targeted = mode === "all" || draft[mode].length > 0;
  const fields: TillPromotionFields = {
    name: draft.name.trim(),
    kind: draft.kind,
    value: offer.value,
    nth: offer.nth,
    dishes: mode === "dishes" ? draft.dishes : [],
    sections: mode === "sections" ? draft.sections : [],
    days: ascending(draft.days),
    opens: span?.opens ?? null,
    closes: span?.closes ?? null,
    starts_on: dates.from,
    ends_on: dates.to,
    min_check_minor: offer.minimum,
    show_guests: draft.showGuests,
    active: draft.active,
  };
  // Valid is stricter than the alerts: a blank name or only one of the two hours blocks the save
  // silently.
  return {
    fields,
    valid: fields.name !== "" && offer.valid && targeted && hours !== "invalid" && dates.valid,
    alerts: {
      value: !offer.valid && !isBlank(draft.value),
      targets: !targeted,
      hours: hours === "invalid" && !isBlank(draft.opens) && !isBlank(draft.closes),
      dates: !dates.valid,
    },
  };
}

/**
 * For a stored promotion the comparison is between bodies of a save, so " Tea " equals "Tea". For
 * a new one only a typed name or value counts; choosing a kind alone does not.
 */
export const promoChanged = (draft: PromoDraft, promo: TillPromotion | null) =>
  promo ? !sameJson(readPromo(draft).fields, storedFields(promo)) : !isBlank(draft.name) || !isBlank(draft.value);
