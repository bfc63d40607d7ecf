/*
 * Checks which rule a refusal names. The errors of each row are tried twice: with status 422 they
 * give the expected rule, with 409 null whatever they say.
 */
import type { ProblemEntry } from "../../core/api/common";
import { ApiError } from "../../core/http/ApiError";
import { serverPasswordRule } from "./serverPasswordRule";

// In the row with a missing name, the error about another field must not end the search before the
// popular rule is found.
test.each<[ProblemEntry[], string | null]>([
  [[{ type: "password_symbol", location: ["body", "new_password"] }], "sign"],
  [[{ type: "string_too_long", location: ["body", "new_password"] }], "length"],
  [[{ type: "string_too_short", location: ["body", "current_password"] }], null],
  [[{ type: "missing", location: ["body", "name"] }, { type: "password_popular" }], "popular"],
  [[{ type: "password_dance" }], "unknown"],
  [[], "unknown"],
])("a refusal with %j names %j", (errors, rule) => {
  const problem = { code: "INVALID", detail: "", errors };
  expect(serverPasswordRule(new ApiError(422, problem))).toBe(rule);
  expect(serverPasswordRule(new ApiError(409, problem))).toBeNull();
});
