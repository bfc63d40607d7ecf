/*
 * Checks which failures are read again and that a write during a first read isn't hidden by the
 * older answer.
 */
import { QueryObserver } from "@tanstack/react-query";
import { ApiError } from "../http/ApiError";
import { createAppQueryClient, shouldRetryQuery } from "./appQueryClient";

// The count is of failures before this one: 0 and 1 allow another try, 2 ends it.
test.each([
  [0, new ApiError(503), true],
  [1, new TypeError("fetch failed"), true],
  [1, new SyntaxError("Unexpected end"), true],
  [2, new ApiError(503), false],
  [0, new ApiError(404), false],
])("after %i retries, %s: %s", (retries, error, expected) => {
  expect(shouldRetryQuery(retries, error)).toBe(expected);
});

test("a write that lands during a list's first read has the list read anew", async () => {
  const client = createAppQueryClient();
  // Holds each read's resolver, so the test decides when the first and the second read answer.
  const answers: ((list: string[]) => void)[] = [];
  const queryFn = () => new Promise<string[]>((answer) => answers.push(answer));
  const stop = new QueryObserver(client, { queryKey: ["expenses"], queryFn }).subscribe(() => {});
  const renewed = client.invalidateQueries({ queryKey: ["expenses"] });
  answers[0]?.([]);
  answers[1]?.(["rent"]);
  await renewed;
  expect(client.getQueryState(["expenses"])).toMatchObject({ data: ["rent"], error: null });
  stop();
  client.clear();
});
