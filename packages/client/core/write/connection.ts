import { onlineManager } from "@tanstack/react-query";

let lookForBackend = () => {};

/** `look` is called whenever a write begins to wait for the backend, or a request has got no answer. */
export function whenWaiting(look: () => void): void {
  lookForBackend = look;
}

export const doubtConnection = (): void => lookForBackend();

type Send = () => Promise<void>;
/** Takes a write back that has not gone out yet. Null: it goes out already. */
type TakeBack = (() => void) | null;

const withForm = new Set<Send>();
const inLine = new Set<Send>();

/** A write waits that goes with its page. */
export const pageWaits = (): boolean => withForm.size > 0;
/** A write waits that would be lost with the application. */
export const anythingWaits = (): boolean => pageWaits() || inLine.size > 0;

/** Runs `go` as soon as the backend can be reached. The returned function gives up waiting. */
function onceOnline(go: () => void): () => void {
  lookForBackend();
  const stop = onlineManager.subscribe((online) => {
    if (!online) return;
    stop();
    go();
  });
  return stop;
}

const untilOnline = () =>
  new Promise<void>((resolve) => {
    if (onlineManager.isOnline()) resolve();
    else onceOnline(resolve);
  });

/** For writes that go with their form, which has to take them back then. */
export function sendOnceOnline(send: Send): TakeBack {
  if (onlineManager.isOnline()) {
    send();
    return null;
  }
  withForm.add(send);
  const stop = onceOnline(() => {
    withForm.delete(send);
    send();
  });
  return () => {
    withForm.delete(send);
    stop();
  };
}

let line: Promise<unknown> = Promise.resolve();

/** Writes that had to wait go out one after another: of two saves of one record the later one must arrive last. */
export function sendInLine(send: Send): TakeBack {
  if (inLine.size === 0 && onlineManager.isOnline()) {
    send();
    return null;
  }
  inLine.add(send);
  line = line
    .then(untilOnline)
    .then(() => (inLine.has(send) ? send() : undefined))
    .catch(() => undefined)
    .then(() => inLine.delete(send));
  return () => inLine.delete(send);
}
