// undici reads this when it loads, and the phone environment lacks it.
performance.markResourceTiming ??= () => {};
// The test preset's own streams never end a body of more than one chunk.
globalThis.ReadableStream = require("node:stream/web").ReadableStream;
const { fetch, Headers, Request, Response } = require("undici");
// Expo's own fetch needs a native module.
Object.assign(globalThis, { fetch, Headers, Request, Response });

// No test reads the real date; a sandbox that a test starts takes the same shift.
const SystemDate = Date;
const shift = Date.parse(require("./start.json").START) - SystemDate.now();
const now = () => SystemDate.now() + shift;
process.env.CLOCK_SHIFT_MS = String(shift);
globalThis.Date = new Proxy(SystemDate, {
  construct: (date, values, target) => Reflect.construct(date, values.length ? values : [now()], target),
  get: (date, name) => (name === "now" ? now : date[name]),
});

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
