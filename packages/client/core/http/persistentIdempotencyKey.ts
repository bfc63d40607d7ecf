import AsyncStorage from "@react-native-async-storage/async-storage";
import { createIdempotencyKey } from "./requestIdentity";

const entryOf = (scope: string) => `tavo.idempotency.${scope}`;

/** The key of a write that may be sent again after the application was closed. */
export async function getPersistentIdempotencyKey(scope: string, fingerprint: string): Promise<string> {
  const kept = readKey(await AsyncStorage.getItem(entryOf(scope)), fingerprint);
  if (kept !== null) return kept;
  const key = createIdempotencyKey();
  await AsyncStorage.setItem(entryOf(scope), JSON.stringify({ fingerprint, key }));
  return key;
}

export async function clearPersistentIdempotencyKey(scope: string): Promise<void> {
  await AsyncStorage.removeItem(entryOf(scope));
}

function readKey(text: string | null, fingerprint: string): string | null {
  if (text === null) return null;
  try {
    const entry = JSON.parse(text);
    const fits = entry.fingerprint === fingerprint && typeof entry.key === "string" && entry.key.length >= 32;
    return fits ? entry.key : null;
  } catch {
    return null;
  }
}
