/*
 * Checks which message each kind of failure leads to, comparing against the English texts by key,
 * so rewording a message does not break a case.
 */
import { ApiError } from "../../core/http/ApiError";
import { NetworkError } from "../../core/http/NetworkError";
import { securityError } from "./securityError";
import { vorodazeSecurityCopy } from "./vorodazeSecurityCopy";

const copy = vorodazeSecurityCopy.en;
/**
 * The default code has no message of its own, so such cases are decided by the status alone.
 */
const refused = (status: number, code = "VALIDATION_ERROR") => new ApiError(status, { code, detail: "", errors: [] });

// The order of precedence shows in the pairs: 401 wins over the code it carries, while a known
// code wins over a plain 422, which falls back to "passwordWeak".
test.each<[unknown, keyof typeof copy.errors]>([
  [new NetworkError(new Error("cut")), "offline"],
  [new SyntaxError("no JSON"), "generic"],
  [refused(401, "TWO_FACTOR_CODE_INVALID"), "sessionExpired"],
  [refused(422, "CURRENT_PASSWORD_INVALID"), "currentPassword"],
  [refused(422, "TWO_FACTOR_CODE_INVALID"), "codeInvalid"],
  [refused(409, "TWO_FACTOR_STATE"), "state"],
  [refused(429), "rateLimited"],
  [refused(422), "passwordWeak"],
  [refused(503), "generic"],
])("%s reads %s", (failure, text) => {
  expect(securityError(failure, copy)).toBe(copy.errors[text]);
});

// The third argument replaces only the fallback for 422; a known code still keeps its own message.
test("a form without a new password never blames one", () => {
  expect(securityError(refused(422), copy, "codeInvalid")).toBe(copy.errors.codeInvalid);
  expect(securityError(refused(422, "TWO_FACTOR_STATE"), copy, "codeInvalid")).toBe(copy.errors.state);
});
