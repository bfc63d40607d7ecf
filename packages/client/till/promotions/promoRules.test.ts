/*
 * Checks the promotion rules through their public functions: what a draft is saved as, which
 * drafts are refused and with which alert, when a form just opened already counts as changed, and
 * how the list line reads. The cases are tables of small edits laid over a valid base, so each row
 * shows only what matters to it.
 */
import type { TillPromotion } from "../../core/api/ownTill/tillSalesRules";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import { type PromoDraft, promoChanged, promoDraft, readPromo } from "./promoDraft";
import { promoLine } from "./promoLine";

/** As a backend answers that leaves out what is null or empty. */
const stored = (fields: Partial<TillPromotion>): TillPromotion =>
  JSON.parse(JSON.stringify({ id: "p", version: 1, name: "Lunch", kind: "percent", value: 1500, ...fields }));
/**
 * The base is a new promotion named "Lunch" at 10 percent, valid as it stands. A refusal is
 * therefore due to the edit alone.
 */
const read = (edit: Partial<PromoDraft>) =>
  readPromo({ ...promoDraft(null, "ru"), name: "Lunch", value: "10", ...edit });

test.each<[Partial<PromoDraft>, Partial<TillPromotion>]>([
  [
    { name: " Tea ", value: "0,01" },
    { name: "Tea", value: 1, nth: null, min_check_minor: null, active: true },
  ],
  [{ kind: "price", value: "0" }, { value: 0 }],
  [{ kind: "amount", value: "1 500" }, { value: 150_000 }],
  [{ kind: "nth", nth: "02" }, { nth: 2 }],
  [
    { kind: "check", minCheck: "5000", mode: "dishes", dishes: ["d"] },
    { min_check_minor: 500_000, dishes: [] },
  ],
  [
    { mode: "sections", sections: ["Soups"], dishes: ["d"] },
    { sections: ["Soups"], dishes: [] },
  ],
  [
    { days: [6, 0], opens: "22.00", closes: "200" },
    { days: [0, 6], opens: "22:00", closes: "02:00" },
  ],
  [
    { startsOn: "29.2.2028", endsOn: "29.02.2028" },
    { starts_on: "2028-02-29", ends_on: "2028-02-29" },
  ],
])("%j is saved as %j", (edit, fields) => {
  // Only the members named in a row are compared, but a list among them has to match in full: an
  // empty dishes list proves that the chosen dish was dropped.
  expect(read(edit)).toMatchObject({ valid: true, fields });
});

// The second member names the alert shown, and an empty text means the save is blocked without
// one. An nth of "11" raises the value alert, but not once the value itself is blank.
test.each<[Partial<PromoDraft>, string]>([
  [{ name: " " }, ""],
  [{ value: "0" }, "value"],
  [{ value: "100,01" }, "value"],
  [{ kind: "amount", value: "0" }, "value"],
  [{ kind: "price", value: " " }, ""],
  [{ kind: "nth", nth: "1" }, "value"],
  [{ kind: "nth", nth: "11" }, "value"],
  [{ kind: "nth", nth: "11", value: "" }, ""],
  [{ kind: "check", minCheck: "0" }, "value"],
  [{ mode: "dishes", sections: ["Soups"] }, "targets"],
  [{ opens: "15:00" }, ""],
  [{ opens: "15:00", closes: "1500" }, "hours"],
  [{ endsOn: "29.02.2027" }, "dates"],
  [{ startsOn: "2.1.2027", endsOn: "1.1.2027" }, "dates"],
])("%j can't be saved; the alert: %j", (edit, alert) => {
  // Alerts that are not shown become empty arrays, which flatMap removes; the rest are joined into
  // one text.
  const { valid, alerts } = read(edit);
  expect([
    valid,
    Object.entries(alerts)
      .flatMap(([name, shown]) => (shown ? name : []))
      .join(),
  ]).toEqual([false, alert]);
});

// Two records differ as soon as they are opened. An "nth" without its number is filled in as 3,
// and the amount 150050 opens as "1500.5", which doesn't read back as 150050.
test.each<[Partial<TillPromotion>, boolean]>([
  [{}, false],
  [{ value: 1250, days: [4, 1], opens: "15:00", closes: "17:00", ends_on: "2026-11-30", dishes: ["d"] }, false],
  [{ kind: "check", min_check_minor: 500_000 }, false],
  [{ kind: "nth" }, true],
  [{ kind: "amount", value: 150_050 }, true],
])("%j, just opened, counts as changed: %p", (fields, changed) => {
  expect(promoChanged(promoDraft(stored(fields), "ru"), stored(fields))).toBe(changed);
});

// Dish "d" is on the menu given below and "gone" is not, so the latter appears under its id. In
// the amount case 30000 minor units print as 300, and opens without closes prints no hours.
test.each<[Partial<TillPromotion>, string]>([
  [
    {
      sections: ["Salads", "Soups"],
      days: [1, 0],
      opens: "15:00",
      closes: "18:00",
      starts_on: "2026-11-01",
      ends_on: "2026-11-30",
    },
    "−15% · Salads, Soups · Mo, Tu 15:00–18:00 · from 01.11.2026 until 30.11.2026",
  ],
  [{ kind: "nth", dishes: ["d", "gone"] }, "every 2th −15% · Samsa, gone"],
  [{ kind: "amount", value: 30_000, opens: "15:00" }, "−300 ₸ per unit · whole menu"],
  [{ kind: "check" }, "−15% on a check from 0 ₸"],
])("the line of %j", (fields, line) => {
  const text = promoLine(stored(fields), { c: tillSetupCopy.en, locale: "en" }, new Map([["d", "Samsa"]]));
  // Formatted numbers may contain non-breaking spaces; turning all white space into plain spaces
  // lets the expected lines be typed normally.
  expect(text.replace(/\s/g, " ")).toBe(line);
});
