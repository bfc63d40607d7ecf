import * as SecureStore from "expo-secure-store";

const KEY = "tavo.vorodaze.refresh";

let lastTurn: Promise<unknown> = Promise.resolve();

/** One after another: a write that was started earlier must not end after a later one. */
export function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const result = lastTurn.then(work);
  lastTurn = result.catch(() => undefined);
  return result;
}

export const readRefreshToken = (): Promise<string | null> => SecureStore.getItemAsync(KEY);

export const writeRefreshToken = (token: string): Promise<void> =>
  SecureStore.setItemAsync(KEY, token, { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY });

export const deleteRefreshToken = (): Promise<void> => SecureStore.deleteItemAsync(KEY);
