/*
 * Table-driven checks of the wording for a trail's head and for its steps. A case gives just the
 * fields it is about, and the real English copy supplies the words, so a changed phrase there
 * shows up here. The title and the joined figures are compared as one pair.
 */
import type { ControlTrail, ControlTrailStep } from "../../../core/api/reports/control";
import { vorodazeControlCopy } from "../copy/controlCopy";
import { stepText, trailStats, trailTitle } from "./trailWording";

const { en } = vorodazeControlCopy;
/**
 * JSON.parse returns `any`, so a partial record passes as the full type without a cast. The round
 * trip also drops keys that are undefined, as JSON does.
 */
const wire = <T>(record: object): T => JSON.parse(JSON.stringify(record));
/**
 * The expected titles say 14:05 for this moment of 09:05 UTC, so the wording is held to a clock
 * five hours ahead of UTC.
 */
const opened_at = "2026-03-18T09:05:00Z";

test.each([
  [
    { order: { kind: "hall", table: "7", opened_at, minutes_open: 5, guests: 0 } },
    "Table 7, 14:05",
    "Guests 0; Table open 5 min, still open; Payment not paid yet",
  ],
  [
    {
      order: {
        kind: "takeaway",
        number: 3,
        opened_at,
        closed_at: opened_at,
        minutes_open: 0,
        total_minor: 0,
        methods: ["Kaspi", "Cash"],
      },
    },
    "Takeaway №3, 14:05",
    "Table open 0 min; Total 0 ₸; Payment Kaspi, Cash",
  ],
  [
    { order: { table: "VIP: 2", opened_at, unpaid: true, methods: ["Kaspi"] } },
    "VIP: 2, 14:05",
    "Payment without payment",
  ],
  [{ shift: { number: 4, difference_minor: -300 } }, "Shift 4", "Difference −3 ₸"],
  [{ shift: { difference_minor: 300 } }, "Shift 0", "Difference +3 ₸"],
  [{ shift: { expected_minor: null, difference_minor: 0 } }, "Shift 0", "Difference 0 ₸"],
])("the head of %j", (given, title, figures) => {
  const trail = wire<ControlTrail>(given);
  // A string pattern replaces the first match alone, so this copes with one non-breaking space in
  // a figure.
  const stats = trailStats(en, trail).map(({ label, value }) => `${label} ${value.replace("\u00a0", " ")}`);
  expect([trailTitle(en, trail), stats.join("; ")]).toEqual([title, figures]);
});

// The "toString" case matters because plain objects inherit that name: an unknown kind has to read
// as an empty string and not as an inherited function.
test.each([
  [{ kind: "sent" }, "To the kitchen, send 1"],
  [{ kind: "check_closed" }, "Check closed"],
  [{ kind: "check_closed", status: "newer" }, ""],
  [{ kind: "cash_movement", movement_kind: "newer" }, "Cash: newer"],
  [{ kind: "toString" }, ""],
])("the step %j reads %j", (step, text) => {
  expect(stepText(en, wire<ControlTrailStep>(step))).toBe(text);
});
