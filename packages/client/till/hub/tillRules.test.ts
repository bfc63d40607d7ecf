/*
 * Pins down the small rules that the till setup rests on: how errors are sorted, how typed text
 * becomes numbers, how money and time are written, which tabs a venue has and when the page
 * scrolls. Most tests are tables of input and expected result. The last one runs a real
 * QueryClient whose reads are answered by hand, to fix the order in which a cached change and a
 * read in flight meet.
 */
import { QueryClient, QueryObserver, queryOptions } from "@tanstack/react-query";
import { labelOf } from "../../core/format/labelOf";
import { ApiError } from "../../core/http/ApiError";
import { tillSetupCopy } from "../kit/copy/tillSetupCopy";
import * as formats from "../kit/tillFormats";
import { refused, tillProblem } from "../kit/tillProblem";
import * as time from "../kit/tillTime";
import { changeCached } from "../kit/useTillRead";
import { tillTabs } from "./tillTabs";
import { revealOffset } from "./usePageReveal";

// The columns are status, code, the problem shown and whether the write counts as refused. A known
// code outweighs the status: a 500 with TILL_VERSION_CONFLICT is a conflict, and a 401 with
// NOT_FOUND is stale. Where the last column is false, useFloorEditor keeps the body it sent as
// unanswered.
test.each([
  [408, "", "unsure", false],
  [503, "", "unsure", false],
  [409, "OTHER", "failed", true],
  [500, "TILL_VERSION_CONFLICT", "conflict", false],
  [502, "FEATURE_DISABLED", "off", true],
  [401, "NOT_FOUND", "stale", true],
  [401, "AUTH_REQUIRED", "session", true],
  [403, "STAFF_TERMS_REQUIRED", "terms", true],
  [403, "FORBIDDEN", "forbidden", true],
])("%i %s is %s", (status, code, problem, frees) => {
  const failure = new ApiError(status, { code, detail: "", errors: [] });
  expect([tillProblem(failure), refused(failure)]).toEqual([problem, frees]);
});

// Sums come out in hundredths, so a million tenge is 100_000_000, and one tenge more is over the
// limit of readTenge. Percentages are in hundredths of a percent: "12,5" is 1250, and "30,01"
// would be 3001, above the 3000 allowed. parseMilli counts thousandths and rejects a fourth
// decimal. labelOf must return "constructor" as it stands, not the member that every object
// inherits. Almaty is five hours ahead of UTC, which carries 20:30 into the next day.
test.each<[string, (text: string) => unknown, Record<string, unknown>]>([
  ["readTenge", formats.readTenge, { " ": 0, "1\u00a0000 000": 100_000_000, "1000001": null, "12.5": null }],
  ["readOwnPrice", formats.readOwnPrice, { "": null, "0": 0 }],
  ["readSum", formats.readSum, { "": null, "10000000": 1_000_000_000, "10000001": null }],
  [
    "parsePercent",
    (text) => formats.parsePercent(text, 0, 3000),
    { "12,5": 1250, "0.05": 5, "30,01": null, "5.": null },
  ],
  ["parseLossBp", formats.parseLossBp, { "": 0, "90": 9000, "90,01": null }],
  ["parseMilli", formats.parseMilli, { "0": null, "1,5": 1500, "1.005": 1005, "1.0005": null }],
  ["parseMilli with zero", (text) => formats.parseMilli(text, true), { "0": 0, "": null }],
  ["labelOf", (code) => labelOf({ hall: "Зал" }, code), { hall: "Зал", bar: "bar", constructor: "constructor" }],
  ["almatyTime", time.almatyTime, { "2025-03-01T20:30:00Z": "02.03, 01:30", soon: "—" }],
  ["monthDays", time.monthDays, { "2024-02": 29, "2025-12-15": 31 }],
  ["mondayOf", time.mondayOf, { "2026-03-22": "2026-03-16", "2026-03-16": "2026-03-16" }],
])("%s", (_, read, cases) => {
  // Keys that look like integers move to the front of an object, but keys and values move alike,
  // so each text still meets its own result.
  expect(Object.keys(cases).map((text) => read(text))).toEqual(Object.values(cases));
});

test("money is rounded upwards at a half, keeps tiyn in prices, and zero has no minus", () => {
  // -1.5 goes up to -1, and -0.49 up to a zero that must lose its sign.
  expect([150, -150, -49].map(formats.minorText)).toEqual(["2 ₸", "-1 ₸", "0 ₸"]);
  expect([150_050, 150_000, -5, null].map((minor) => formats.priceText(minor, "kk"))).toEqual([
    "1\u00a0500,50 ₸",
    "1\u00a0500 ₸",
    "-0,05 ₸",
    null,
  ]);
  expect(formats.priceText(150_050, "en")).toBe("1\u00a0500.50 ₸");
});

test("spans of time", () => {
  // Milliseconds are rounded up to whole seconds: 59_001 counts as 60 seconds and shows 1:00. Time
  // already past stays at 0:00.
  expect([600_000, 59_001, 61_000, -1].map(time.countdown)).toEqual(["10:00", "1:00", "1:01", "0:00"]);
  expect([1, -12].map((n) => time.shiftMonth("2024-12", n))).toEqual(["2025-01", "2023-12"]);
  expect([90, 125, 0].map((minutes) => time.hoursOf(minutes, "ru"))).toEqual(["1,5", "2,1", "0,0"]);
  // A month here is 30 days with today included: 12 days from 17 to 28 February and 18 in March.
  expect(time.presetDays("month", "2026-03-18")).toEqual({ from: "2026-02-17", to: "2026-03-18" });
  // The start is the epoch, so the seconds times 1000 are the present moment itself.
  const ago = (seconds: number) => time.agoText("1970-01-01T00:00:00Z", seconds * 1000, tillSetupCopy.en.devices.ago);
  expect([119, 3599, 3600, 86_400, 172_800].map(ago)).toEqual([
    "just now",
    "59 min ago",
    "1 h ago",
    "1 day ago",
    "2 days ago",
  ]);
});

test("a venue without options has nine tabs, and the staff's time brings three", () => {
  expect(tillTabs().join(" ")).toBe("floor menu addons staff service devices reports journal settings");
  // The fifth flag is `work`. With the four before it off, three tabs precede staff, hence the
  // slice from 3.
  expect(tillTabs(false, false, false, false, true).slice(3, 7)).toEqual(["staff", "schedule", "work", "pay"]);
});

test("the page moves only for what stands outside the upper half of the view", () => {
  // With the view at 100 and 800 high, the upper half runs from 100 to 500, both ends included.
  // Outside it the target is y less a margin of 12, so 501 gives 489, and 5 is held at 0 instead
  // of going negative.
  expect([500, 501, 99, 5].map((y) => revealOffset(y, 100, 800))).toEqual([null, 489, 87, 0]);
});

test("an answer put into a list does not cancel the read that looks for a write of unknown outcome", async () => {
  const client = new QueryClient();
  const reads: ((list: string[]) => void)[] = [];
  // Each read hangs until the test calls its resolver, so the test decides which answer comes
  // when.
  const queryFn = () => new Promise<string[]>((resolve) => reads.push(resolve));
  const query = queryOptions({ queryKey: ["list"], queryFn });
  client.setQueryData(query.queryKey, []);
  // Subscribing starts the first read, as the data set above counts as stale at once.
  const stop = new QueryObserver(client, query).subscribe(() => {});

  changeCached(client, query, (list) => [...list, "saved"]);
  // This read began before "saved" was put into the list, so its answer lacks it and must not
  // replace the list.
  reads[0]?.(["lost"]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(client.getQueryData(["list"])).toEqual(["saved"]);
  // The second resolver exists only if changeCached led to another read. Without one this call
  // would do nothing, and "lost" would never appear in the list.
  reads[1]?.(["lost", "saved"]);
  await new Promise((resolve) => setTimeout(resolve));
  expect(client.getQueryData(["list"])).toEqual(["lost", "saved"]);
  stop();
  client.clear();
});
