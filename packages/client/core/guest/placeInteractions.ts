/*
 * Collects what guests save and unsave and sends it to the backend in batches. Recording puts an
 * event into a queue in memory and starts a timer; when that fires, or on a direct flush, a loop
 * sends from the front until the queue is empty or a passing error stops it. Each entry keeps its
 * guest, so a batch never mixes two.
 */
import { ApiError } from "../http/ApiError";
import { AuthIdentityChangedError, apiRequest, currentGuestId } from "../http/apiRequest";
import { createRequestId } from "../http/requestIdentity";

export const PLACE_ACTIVE_VIEW_DEFINITION = "place-active-view-v1";

type PlaceInteraction = { kind: "saved" | "unsaved"; place_id: string };
type SentInteraction = PlaceInteraction & { event_id: string; occurred_at: string };

const MAX_QUEUED = 200;
const MAX_PER_REQUEST = 50;
const SEND_AFTER_MS = 1500;

let queue: { userId: string; event: SentInteraction }[] = [];
let timer: ReturnType<typeof setTimeout> | null = null;
let sending: Promise<void> | null = null;

export function sendPlaceInteractions(events: readonly SentInteraction[], guestId: string): Promise<unknown> {
  const init = {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ events }),
  };
  return apiRequest("/api/v1/place-interactions", init, true, guestId);
}

/** Queues what a signed-in guest did with a venue; without a guest nothing is recorded. */
export function recordPlaceInteraction(interaction: PlaceInteraction): void {
  const userId = currentGuestId();
  if (!userId) return;
  // The id and the time are set once here, so a batch that is sent again carries the same ones.
  const event = { ...interaction, event_id: createRequestId(), occurred_at: new Date().toISOString() };
  // Beyond 200 the oldest entries fall off.
  queue = [...queue, { userId, event }].slice(-MAX_QUEUED);
  // Later events join the pending send and do not put it off.
  timer ??= setTimeout(() => {
    timer = null;
    flushPlaceInteractions();
  }, SEND_AFTER_MS);
}

/** Settles when nothing is left to send, or when the backend can't take it now. Never fails. */
export function flushPlaceInteractions(): Promise<void> {
  // A call during a send gets the running promise, so no two loops send the same batch.
  sending ??= sendQueue().finally(() => {
    sending = null;
  });
  return sending;
}

export function resetPlaceInteractions(): void {
  queue = [];
  if (timer) clearTimeout(timer);
  timer = null;
}

async function sendQueue(): Promise<void> {
  for (let first = queue[0]; first; first = queue[0]) {
    const { userId } = first;
    // Where the next guest's entries begin, or -1: three of one guest before another's give 3, and
    // the batch is those three.
    const others = queue.findIndex((entry) => entry.userId !== userId);
    const batch = queue.slice(0, Math.min(others < 0 ? queue.length : others, MAX_PER_REQUEST));
    try {
      const events = batch.map((entry) => entry.event);
      await sendPlaceInteractions(events, userId);
    } catch (error) {
      if (!isFinal(error)) return; // the batch stays queued for the next send
    }
    // Goes by identity and not by count, because recording during the request may have pushed
    // entries off the front.
    queue = queue.filter((entry) => !batch.includes(entry));
  }
}

/**
 * Whether sending again would be pointless. Such a batch is dropped so that it does not hold up
 * the ones behind it; a request without an answer, a 429 and a 5xx are not final.
 */
function isFinal(error: unknown): boolean {
  if (error instanceof AuthIdentityChangedError) return true;
  return error instanceof ApiError && error.status < 500 && error.status !== 429;
}
