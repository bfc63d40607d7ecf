import { onlineManager } from "@tanstack/react-query";

let lookForBackend = () => {};

/** `look` is called whenever a write begins to wait for the backend, or a request has got no answer. */
export function whenWaiting(look: () => void): void {
  lookForBackend = look;
}

export const doubtConnection = (): void => lookForBackend();

/** Starts `send` as soon as the backend can be reached. The returned function gives up waiting. */
export function onceOnline(send: () => void): () => void {
  lookForBackend();
  const stop = onlineManager.subscribe((online) => {
    if (!online) return;
    stop();
    send();
  });
  return stop;
}

const untilOnline = () =>
  new Promise<void>((resolve) => {
    if (onlineManager.isOnline()) resolve();
    else onceOnline(resolve);
  });

let line: Promise<unknown> = Promise.resolve();
let waiting = 0;

/** Writes that had to wait go out one after another: of two saves of one record the later one must arrive last. */
export function sendInLine(send: () => Promise<void>): void {
  if (waiting === 0 && onlineManager.isOnline()) {
    send();
    return;
  }
  waiting += 1;
  line = line
    .then(untilOnline)
    .then(send)
    .finally(() => {
      waiting -= 1;
    })
    .catch(() => undefined);
}
