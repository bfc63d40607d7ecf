/*
 * Checks when a failed send gives up its idempotency key. Each row lists the failures in turn, the
 * text sent next, and whether that text gets the first key again.
 */
import { ApiError } from "../../core/http/ApiError";
import { sendKeys } from "./sendKeys";

const refused = new ApiError(429);
const lost = new TypeError("Failed to fetch");

test.each([
  ["a refusal", [refused], "other", true],
  ["no answer", [lost], "same", true],
  ["no answer", [lost], "other", false],
  ["no answer and then a refusal", [lost, refused], "other", false],
])(
  "after %s (%#) the key stays only where the backend can't hold another text under it",
  (_, failures, text, stays) => {
    const keys = sendKeys();
    const first = keys.take("same");
    for (const failure of failures) {
      // Every attempt takes the key before it fails, as a real send would.
      keys.take("same");
      keys.failed(failure);
    }
    expect(keys.take(text) === first).toBe(stays);
  },
);
