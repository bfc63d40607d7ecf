/*
 * Pins down review dates, author names and the wording of refused problems.
 */
import { joinProblems, PROBLEM_KINDS, refusedProblems, reviewAuthor, reviewDate } from "./reviewRules";

// 20:00 UTC on 31 December is already 1 January 2026 in Almaty, so that review shows no year.
test.each([
  ["2026-03-05T10:00:00Z", "5 марта"],
  ["2025-03-05T10:00:00Z", "5 марта 2025"],
  ["2025-12-31T20:00:00Z", "1 января"],
  ["yesterday", ""],
])("a review of %s is dated %p", (at, label) => {
  expect(reviewDate(at, "ru", Date.parse("2026-03-18T10:00:00Z"))).toBe(label);
});

test("a nameless author is a guest", () => {
  expect([" Сауле ", "  ", null].map((name) => reviewAuthor(name, "Гость"))).toEqual(["Сауле", "Гость", "Гость"]);
});

test("problems are named in one order, each once", () => {
  const names = { phone: "a", link: "b", rude: "c" };
  // Slices of zero to three kinds cover the empty text, a lone name, a pair and a comma list.
  const joined = [0, 1, 2, 3].map((count) => joinProblems(PROBLEM_KINDS.slice(0, count), names, "и"));
  expect(joined).toEqual(["", "a", "a и b", "a, b и c"]);
  // The unknown "spam" is dropped, and the order comes from PROBLEM_KINDS.
  expect(refusedProblems([{ problems: ["rude", "phone"] }, { problems: ["phone", "spam"] }, {}])).toEqual([
    "phone",
    "rude",
  ]);
  expect(refusedProblems(undefined)).toEqual([]);
});
