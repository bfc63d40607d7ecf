/*
 * Pins down which typed addresses count as a webhook's, and the exact English wording of a log
 * line for the delivery states that matter.
 */
import type { TillWebhookDelivery } from "../../core/api/ownTill/till";
import { deliveryLine } from "./apiLines";
import { tillSetupApiCopy } from "./tillSetupApiCopy";
import { webhookAddress } from "./webhookAddress";

// The address comes back only trimmed: capitals and `:443` stay. "latest.kz" passes because a
// forbidden ending must follow a dot.
test.each([" HTTPS://shop.kz:443/a?b=1 ", "https://example.com", "https://latest.kz#a"])(
  "%s is a webhook's address",
  (typed) => {
    expect(webhookAddress(typed)).toBe(typed.trim());
  },
);

// Each is refused for its own reason, in order: scheme, port, user name, no dot, digits only,
// brackets, a private ending despite the capital and final dot, a reserved ending, a space.
test.each([
  "http://shop.kz",
  "https://shop.kz:8443",
  "https://me@shop.kz",
  "https://localhost",
  "https://10.0.0.1/a",
  "https://[::1]",
  "https://db.Internal./a",
  "https://shop.example",
  "https://shop.kz/a b",
])("%s is none", (typed) => {
  expect(webhookAddress(typed)).toBeNull();
});

// Each case states only what differs from the failed delivery below.
test.each<[Partial<TillWebhookDelivery>, string]>([
  [
    { status: "retrying", attempts: 2, response_status: 500, next_attempt_at: "2025-03-01T09:05:00Z" },
    "Check closed · answer 500, retrying at 14:05, attempt 2 of 6",
  ],
  [{ error: "timeout" }, "Check closed · not delivered: no answer in 10 seconds, attempt 6 of 6"],
  [{ error: "timeout", response_status: 502 }, "Check closed · not delivered: answer 502, attempt 6 of 6"],
  [{}, "Check closed · not delivered: sending error, attempt 6 of 6"],
  [{ status: "delivered", event: "ping" }, "Test · delivered, answer 200"],
  [{ status: "queued" }, "Check closed · sending"],
])("the log's line of %j", (facts, line) => {
  const failed = {
    id: "",
    event: "check.closed",
    status: "failed",
    attempts: 6,
    created_at: "2025-03-01T09:00:00Z",
  } as const;
  // 09:00 UTC is expected as 14:00, the clock in Almaty.
  expect(deliveryLine(tillSetupApiCopy.en.hook, { ...failed, ...facts })).toBe(`01.03.2025 14:00 · ${line}`);
});
