// undici reads this when it loads, and the phone environment lacks it.
performance.markResourceTiming ??= () => {};
// The test preset's own streams never end a body of more than one chunk.
globalThis.ReadableStream = require("node:stream/web").ReadableStream;
const { fetch, Headers, Request, Response } = require("undici");
// Expo's own fetch needs a native module.
Object.assign(globalThis, { fetch, Headers, Request, Response });

process.env.EXPO_PUBLIC_API_BASE_URL ??= "http://localhost:4100";
process.env.EXPO_PUBLIC_APP_URL ??= "http://localhost:4100";

jest.mock("@react-native-async-storage/async-storage", () =>
  require("@react-native-async-storage/async-storage/jest/async-storage-mock"),
);
jest.mock("expo-crypto", () => ({ randomUUID: () => require("node:crypto").randomUUID() }));
jest.mock("expo-secure-store", () => {
  const kept = new Map();
  return {
    WHEN_UNLOCKED_THIS_DEVICE_ONLY: 1,
    getItemAsync: async (key) => kept.get(key) ?? null,
    setItemAsync: async (key, value) => void kept.set(key, value),
    deleteItemAsync: async (key) => void kept.delete(key),
  };
});
