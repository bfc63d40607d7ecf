/*
 * Serves what a till has sold: its shifts, the sales report with an export, and the journal. Each
 * request names either one shift or a first and last day, which readSpan turns into the span that
 * the history functions take. The journal can also be added to from outside, through the act at
 * the end.
 */
import { isDay } from "../../../client/core/time/almaty";
import { JOURNAL_ACTIONS } from "../../../client/till/journalCodes";
import type { Area, PlaceCall } from "../../area";
import { FIRST_PLACE } from "../../demoPlaces";
import { preparedFile } from "../../files/preparedFile";
import { Refusal } from "../../Refusal";
import { flag, nullable, oneOf, optional, type Reader, record, text, whole } from "../../read";
import { inTill } from "../inTill";
import { pageBefore } from "../pageBefore";
import { type Span, shiftsOf } from "./historyOf";
import { addToJournal, isRisky, journalOf } from "./journalOf";
import { salesReport, shiftHead } from "./salesReport";

/**
 * A shift id wins over days sent with it, and an empty one counts as absent. Days need both ends,
 * real and in order; anything else is refused with 422.
 */
function readSpan(
  shift_id: string | null | undefined,
  from: string | null | undefined,
  to: string | null | undefined,
): Span {
  if (shift_id) return { shift_id };
  if (from && to && isDay(from) && isDay(to) && from <= to) return { from, to };
  throw new Refusal(422, "VALIDATION_ERROR", "A shift, or a first and a last day.");
}

export const askedSpan = (query: URLSearchParams) =>
  readSpan(query.get("shift_id"), query.get("from"), query.get("to"));

/**
 * The order is that of the columns in exportReport: name, quantity, then the sum in tenge.
 */
const HEADS = {
  ru: ["Блюдо", "Количество", "Сумма, ₸"],
  kk: ["Тағам", "Саны", "Сома, ₸"],
  en: ["Dish", "Quantity", "Amount, ₸"],
};
/**
 * The days are read as plain text, since readSpan checks them just as it does those of a query.
 */
const readExport = record({
  shift_id: optional(text()),
  first_day: optional(text()),
  last_day: optional(text()),
  lang: oneOf("ru", "kk", "en"),
});

function exportReport({ world, place, body }: PlaceCall) {
  const { shift_id, first_day, last_day, lang } = readExport(body);
  const { dishes, combos = [] } = salesReport(world, place.id, readSpan(shift_id, first_day, last_day));
  const rows = [...dishes, ...combos].map(({ name, quantity, total_minor }) => [name, quantity, total_minor / 100]);
  return preparedFile(world, shift_id ? "sales-shift" : `sales-${first_day}-${last_day}`, [HEADS[lang], ...rows]);
}

function journalPage({ world, place, query }: PlaceCall) {
  const entries = journalOf(world, place.id, askedSpan(query));
  // Filtering comes before paging, so pages are cut from the entries that will be shown. Anything
  // but the exact text "true" leaves the risky ones alone.
  const { page, next } = pageBefore(query.get("all") === "true" ? entries : entries.filter(isRisky), query, 50);
  return { entries: page, next };
}

/**
 * A field may be left out, be null or hold a value that the reader accepts.
 */
const maybe = <T>(reader: Reader<T>) => optional(nullable(reader));
const named = maybe(record({ name: text() }));
/**
 * The low bound is given so that negative numbers pass as well.
 */
const amount = maybe(whole(-Number.MAX_SAFE_INTEGER));
const readEntry = record({
  place_id: optional(text()),
  action: oneOf(...JOURNAL_ACTIONS),
  at: optional(text()),
  in_vorodaze: optional(flag),
  staff: named,
  approved_by: named,
  device: named,
  table: named,
  check: amount,
  shift: amount,
  item: maybe(text()),
  quantity: amount,
  reason: maybe(text()),
  name: maybe(text()),
  amount_minor: amount,
  percent_bp: amount,
  expected_minor: amount,
  counted_minor: amount,
});

export const historyArea: Area = {
  routes: [
    inTill("GET", "/shifts", ({ world, place, query }) => ({
      shifts: shiftsOf(world, place.id, askedSpan(query)).map(shiftHead).reverse(),
    })),
    inTill("GET", "/report", ({ world, place, query }) => salesReport(world, place.id, askedSpan(query))),
    inTill("POST", "/report/export", exportReport),
    inTill("GET", "/journal", journalPage),
  ],
  acts: {
    // An entry without a place goes to the first one. The default for in_vorodaze stands before
    // the facts, so a value from the body replaces it.
    journal: (world, body) => {
      const { place_id = FIRST_PLACE, ...facts } = readEntry(body);
      addToJournal(world, place_id, { in_vorodaze: false, ...facts });
    },
  },
};
