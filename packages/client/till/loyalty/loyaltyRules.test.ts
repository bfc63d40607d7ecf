/*
 * Checks the rules by which the programme and group forms are read, and the format of the joining
 * date. Each table row gives what was typed and what should be saved, with null for a refused
 * form.
 */
import { readGuestGroup } from "./guestGroupDraft";
import { joiningDate } from "./joiningDate";
import { type ProgramValues, programValues, readProgram } from "./programForm";

/**
 * `lapse_days` is 0 on purpose: the form shows it as empty, and empty is read back as null, which
 * the expectation below therefore states.
 */
const terms = { name: "Club", active: true, accrual_bp: 1250, redeem_cap_bp: 0, lapse_days: 0, birthday_bonus: null };

test.each<[Partial<ProgramValues>, object | null]>([
  [{}, {}],
  [
    { accrual: "100", lapse: "3650", gift: "100000" },
    { accrual_bp: 10_000, lapse_days: 3650, birthday_bonus: 100_000 },
  ],
  [{ name: "  " }, null],
  [{ cap: "100,5" }, null],
  [{ accrual: "" }, null],
  [{ lapse: "0" }, null],
  [{ lapse: "3651" }, null],
  [{ gift: "100001" }, null],
])("a programme edited with %j saves %j", (edit, saved) => {
  // Goes through the real texts first, so an untouched form is proved to save its own values.
  const values = { ...programValues({ version: 1, ...terms }, "ru"), ...edit };
  expect(readProgram(values)).toEqual(saved && { ...terms, lapse_days: null, ...saved });
});

test.each([
  ["10", "", { discount_bp: 1000, accrual_bp: null }],
  ["", "0", { discount_bp: 0, accrual_bp: 0 }],
  ["", "", null],
  ["0", " ", null],
  ["100,01", "5", null],
  ["10", "x", null],
])("a group with the discount %j and the accrual %j saves %j", (discount, accrual, saved) => {
  expect(readGuestGroup({ name: " VIP ", discount, accrual })).toEqual(saved && { name: "VIP", ...saved });
});

test("the joining date is that of the device's calendar", () => {
  // Built from local parts, so the expected day holds in whatever time zone the test runs.
  const at = (hours: number, minutes: number) => new Date(2026, 2, 5, hours, minutes).toISOString();
  expect([joiningDate(at(0, 1), "kk"), joiningDate(at(23, 59), "en")]).toEqual(["05.03.2026", "05/03/2026"]);
});
