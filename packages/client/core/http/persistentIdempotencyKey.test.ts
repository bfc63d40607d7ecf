import AsyncStorage from "@react-native-async-storage/async-storage";
import { clearPersistentIdempotencyKey, getPersistentIdempotencyKey } from "./persistentIdempotencyKey";

test("a key lasts as long as what is sent under it", async () => {
  const key = await getPersistentIdempotencyKey("order", "a");
  expect(await getPersistentIdempotencyKey("order", "a")).toBe(key);
  const other = await getPersistentIdempotencyKey("order", "b");
  expect(other).not.toBe(key);
  await clearPersistentIdempotencyKey("order");
  expect(await getPersistentIdempotencyKey("order", "b")).not.toBe(other);
});

test.each(["no JSON", "null", '{"fingerprint":"a","key":"short"}'])(
  "an unusable entry is replaced: %s",
  async (text) => {
    await AsyncStorage.setItem("tavo.idempotency.order", text);
    expect(await getPersistentIdempotencyKey("order", "a")).toHaveLength(36);
  },
);
