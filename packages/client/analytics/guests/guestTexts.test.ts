/*
 * Checks the wording helpers against the Russian copy. The vote and request tables lay a few
 * fields over a complete block, so each row names just what matters to its case. Many expected
 * values are written out as full strings, so a change in the copy or in number formatting fails
 * here too.
 */
import type { GuestComparison, GuestRequests } from "../../core/api/reports/analytics";
import { vorodazeAnalyticsCopy } from "../kit/copy/analyticsCopy";
import { vorodazeAnalyticsTillCopy } from "../kit/copy/analyticsTillCopy";
import { shareLabel } from "./demandTexts";
import { answerTime, reasonsOf, requestsAnswer, reviewsLine, votesAnswer } from "./guestTexts";

const copy = vorodazeAnalyticsCopy.ru;
const frame = { copy, words: vorodazeAnalyticsTillCopy.ru, locale: "ru" } as const;

test("a reason is said once, and an incomplete count is left to its plate", () => {
  // Only the reason varies; the metric and value play no part in reasonsOf.
  const total = (reason: GuestComparison["reason"]) =>
    ({ metric: "menu", value: 1, comparison: { kind: "none", percent: null, reason } }) as const;
  expect(reasonsOf(copy, [total("partial_count"), total("today"), total("today")])).toEqual([copy.guests.cmp.today]);
});

// A share of 0 must still be shown as a percent, not taken for an absent one. Without a percent
// the votes are added, 12 + 8 = 20, and with one side null there is no sum to show.
test.each([
  [{ yes_percent: 0 }, "0% голосов «да»"],
  [{}, "Голосов пока 20"],
  [{ no: null }, "нет данных"],
])("votes %j", (given, answer) => {
  const votes = {
    yes: 12,
    no: 8,
    yes_percent: null,
    group_choices: 1,
    solo_choices: 1,
    counted_days: 7,
    counted_since: null,
  };
  expect(votesAnswer(frame, { ...votes, ...given })).toBe(answer);
});

// Each row gives the tile text, then the longer answer. 4.46 minutes is rounded to 4,5, and with
// no percent the answer falls back to 3 of 5. In the last row a percent of 0 still counts as
// known.
test.each([
  [{ requests: 0 }, "Заявок не было", copy.guests.answers.noAnswer],
  [{ requests: null }, "нет данных", copy.guests.answers.noAnswer],
  [{}, "22 заявки", copy.guests.answers.noAnswer],
  [{ median_response_minutes: 4.46 }, "Отвечаете за 4,5\u00a0мин", "Отвечаете обычно за 4,5 мин. За 15 минут: 3 из 5"],
  [
    { median_response_minutes: 40, within_15_percent: 0 },
    "Отвечаете за 40\u00a0мин",
    "Отвечаете обычно за 40 мин, 0% за 15 минут",
  ],
])("requests %j", (given, tile, time) => {
  // `given` is spread last so that it overrides the defaults.
  const block: GuestRequests = {
    requests: 22,
    guests: 50,
    median_response_minutes: null,
    within_15_percent: null,
    answered_within_15: 3,
    answered: 5,
    expired_unanswered: 0,
    cancelled_by_guest: 0,
    declined: { no_tables: 0, cannot_prepare: 0, other: 0, unspecified: 0 },
    ...given,
  };
  expect([requestsAnswer(frame, block), answerTime(frame, block)]).toEqual([tile, time]);
});

// The counts also cover Russian number forms: 21 takes the singular, 2 and 11 take different
// plurals. No unanswered reviews means no tail after the dot.
test.each([
  [{ average: 4, count: 21, unanswered: 21 }, "4 ★ по 21 оценке · 21 ждёт ответа"],
  [{ average: null, count: 2, unanswered: 0 }, "2 оценки"],
  [{ average: null, count: 0, unanswered: 11 }, "Оценок пока нет · 11 ждут ответа"],
])("reviews %j", (reviews, line) => {
  expect(reviewsLine(frame, reviews)).toBe(line);
});

test("an unknown occasion or cuisine is shown as it came, an unknown band as the first", () => {
  expect([shareLabel("occasions", "picnic", "ru"), shareLabel("cuisines", "lunar", "ru")]).toEqual(["picnic", "lunar"]);
  // "x" becomes NaN as a number, and the label must still be that of band 1.
  expect(shareLabel("bands", "x", "ru")).toBe(shareLabel("bands", "1", "ru"));
});
