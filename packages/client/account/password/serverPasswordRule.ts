/*
 * Turns a failed request into the checklist rule that it broke, taking the first error that has a
 * known type and concerns the new password.
 */
import { ApiError } from "../../core/http/ApiError";
import type { PasswordRefusal, PasswordRule } from "./passwordRules";

const RULES = new Map<unknown, PasswordRule>([
  ["password_length", "length"],
  ["password_characters", "characters"],
  ["password_digit", "digit"],
  ["password_symbol", "sign"],
  ["password_personal", "personal"],
  ["password_popular", "popular"],
  ["string_too_short", "length"],
  ["string_too_long", "length"],
]);

/** The rule by which the server refused a new password; null when it refused something else. */
export function serverPasswordRule(failure: unknown): PasswordRefusal["rule"] | null {
  if (!(failure instanceof ApiError) || failure.status !== 422) return null;
  let otherField = false;
  for (const { type, location } of failure.problem?.errors ?? []) {
    const field = location?.at(-1);
    // An error without a location may be about the password; "current_password" counts as another
    // field.
    const isPassword = field === undefined || field === "password" || field === "new_password";
    const rule = RULES.get(type);
    // A "string_too_short" could concern any field, so it needs a password field or no location. A
    // known type that starts with "password_" counts wherever it points.
    if (rule && (isPassword || type?.startsWith("password_"))) return rule;
    if (!isPassword) otherField = true;
  }
  // Without a known rule, an error placed on another field gives null; an empty list gives
  // "unknown".
  return otherField ? null : "unknown";
}
