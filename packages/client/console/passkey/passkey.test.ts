/*
 * Checks the byte conversion, the option builders and the mapping of platform failures without a
 * real device. The option tests start from one valid fixture and change one field at a time.
 */
import type { PasskeyCreationOptions } from "../../core/api/passkeys";
import { fromBase64url, toBase64url } from "./base64url";
import { toPasskeyError } from "./PasskeyError";
import { creationOptions, requestOptions } from "./passkeyOptions";

test.each([
  [[], ""],
  [[251], "-w"],
  [[251, 255], "-_8"],
  [[251, 255, 254], "-__-"],
])("the bytes %j are written %s, and read back", (bytes, text) => {
  // The zeros on both sides are cut off by subarray, which leaves a view at offset 1 of a larger
  // buffer; encoding the whole buffer would change the text.
  expect(toBase64url(Uint8Array.of(0, ...bytes, 0).subarray(1, -1))).toBe(text);
  expect([...fromBase64url(text)]).toEqual(bytes);
});

const options: PasskeyCreationOptions = {
  challenge: "AQ",
  rp: { id: "localhost", name: "Tavo" },
  user: { id: "Ag", name: "a", displayName: "A" },
  pubKeyCredParams: [],
};
/**
 * The trip through JSON drops keys set to undefined, so { user: undefined } becomes options with
 * no user key at all.
 */
const fromWire = (change: object) => JSON.parse(JSON.stringify({ ...options, ...change }));

test.each([
  { challenge: "AQ==" },
  { challenge: "AAAAA" },
  { challenge: 1 },
  { user: undefined },
  { excludeCredentials: [{}] },
])("options with %j never reach the device", (change) =>
  expect(() => creationOptions(fromWire(change))).toThrow("Passkey ceremony failed: failed"),
);

test("only the bytes of the options are converted", () => {
  const user = { ...options.user, id: Uint8Array.of(2) };
  expect(creationOptions(options)).toEqual({ ...options, challenge: Uint8Array.of(1), user, excludeCredentials: [] });
  const allowCredentials = [
    { id: "AQ", transports: [], type: "other" },
    { id: "Ag", transports: null },
  ];
  // toStrictEqual tells a missing key from an undefined one, so this also proves that null
  // transports leave no key behind, while an empty list is kept.
  expect(requestOptions(fromWire({ allowCredentials })).allowCredentials).toStrictEqual([
    { type: "public-key", id: Uint8Array.of(1), transports: [] },
    { type: "public-key", id: Uint8Array.of(2) },
  ]);
});

test.each([
  [{ name: "AbortError" }, "cancelled"],
  [{ name: "SecurityError" }, "address"],
  [{ name: "NotSupportedError" }, "unsupported"],
  [new TypeError("odd"), "failed"],
  [null, "failed"],
])("the platform's failure %j means %s", (failure, reason) => expect(toPasskeyError(failure).reason).toBe(reason));
