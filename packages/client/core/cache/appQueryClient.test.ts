import { ApiError } from "../http/ApiError";
import { shouldRetryQuery } from "./appQueryClient";

test.each([
  [0, new ApiError(503), true],
  [1, new TypeError("fetch failed"), true],
  [1, new SyntaxError("Unexpected end"), true],
  [2, new ApiError(503), false],
  [0, new ApiError(404), false],
])("after %i retries, %s: %s", (retries, error, expected) => {
  expect(shouldRetryQuery(retries, error)).toBe(expected);
});
