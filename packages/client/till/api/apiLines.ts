/*
 * Turns keys, calls, webhooks and deliveries into the lines of text shown in the tab. `outcome`
 * words the state of a delivery for both the webhook's row and the log; each caller passes its own
 * text for success.
 */
import type { Instant } from "../../core/api/common";
import type { TillApiCall, TillApiKey, TillWebhook, TillWebhookDelivery } from "../../core/api/ownTill/till";
import { labelOf } from "../../core/format/labelOf";
import { type AgoTexts, agoText, almatyClock, almatyDate } from "../kit/tillTime";
import type { ApiTexts } from "./tillSetupApiCopy";

type HookTexts = ApiTexts["hook"];

/**
 * The total in "attempt 2 of 6"; here it is only shown and limits nothing.
 */
const ATTEMPTS = 6;
const moment = (at: Instant) => `${almatyDate(at)} ${almatyClock(at)}`;

/**
 * Gives two lines. A revoked key shows only its revocation date; otherwise the second line joins
 * the creation date and the last use.
 */
export function keyLines(key: TillApiKey, now: number, t: ApiTexts, ago: AgoTexts): string[] {
  const scopes = (key.scopes ?? []).map((scope) => labelOf(t.scopes, scope));
  const use = key.last_used_at ? t.used(agoText(key.last_used_at, now, ago)) : t.neverUsed;
  return [
    [`${key.prefix}…`, ...scopes].join(" · "),
    key.revoked_at ? t.revoked(almatyDate(key.revoked_at)) : `${t.created(almatyDate(key.created_at))}, ${use}`,
  ];
}

export const callLine = ({ at, method, path, status }: TillApiCall) => `${moment(at)} · ${method} ${path} · ${status}`;

/**
 * Decides the polling too: "retrying" doesn't count, so a delivery due for a later attempt keeps
 * no list polling.
 */
export const isWaiting = (delivery: TillWebhookDelivery | null | undefined) =>
  delivery?.status === "queued" || delivery?.status === "sending";

/**
 * `Object.hasOwn` keeps a code such as "constructor" from finding an inherited member instead of a
 * text. A missing, unknown or empty text gives `other`.
 */
const textOr = (texts: Record<string, string>, code: string | null | undefined, other: string) =>
  (code && Object.hasOwn(texts, code) && texts[code]) || other;

const eventText = (t: HookTexts, { event }: TillWebhookDelivery) => textOr(t.events, event, t.pingEvent);

export function outcome(t: HookTexts, delivery: TillWebhookDelivery, delivered: string): string {
  const { status, response_status, error, next_attempt_at, created_at } = delivery;
  // An answer from the receiver outweighs the error code: "timeout" with status 502 reads as
  // "answer 502". Without a status the error's text is used, or the general one.
  const reason = response_status == null ? textOr(t.errors, error, t.errors.error) : t.status(response_status);
  switch (status) {
    case "delivered":
      return delivered;
    case "retrying":
      return t.retrying(reason, almatyClock(next_attempt_at ?? created_at));
    case "failed":
      return t.failed(reason);
    case "cancelled":
      return t.cancelled;
    // Takes "queued", "sending" and any status not named above.
    default:
      return t.waiting;
  }
}

/**
 * The second line tells the last delivery, or the date of adding if there was none. Success is
 * dated by `delivered_at`, or by `created_at` where that is missing.
 */
export function webhookLines({ events, last, created_at }: TillWebhook, now: number, t: HookTexts, ago: AgoTexts) {
  const news = last
    ? `${eventText(t, last)} — ${outcome(t, last, t.delivered(agoText(last.delivered_at ?? last.created_at, now, ago)))}`
    : `${t.added(almatyDate(created_at))}, ${t.never}`;
  return [(events ?? []).map((event) => labelOf(t.events, event)).join(" · "), news];
}

export function deliveryLine(t: HookTexts, delivery: TillWebhookDelivery): string {
  const { status, attempts, created_at, response_status } = delivery;
  const result = outcome(t, delivery, t.deliveredLog(response_status ?? 200));
  // The attempt is told only where it explains something; a delivered, cancelled or waiting
  // delivery ends with its outcome.
  const attempt = status === "retrying" || status === "failed" ? `, ${t.attempt(attempts, ATTEMPTS)}` : "";
  return `${moment(created_at)} · ${eventText(t, delivery)} · ${result}${attempt}`;
}
