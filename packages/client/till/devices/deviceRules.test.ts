/*
 * Checks the pure rules behind the devices tab: deadlines, the spelling of codes, suggested names,
 * matching a device to its code, the line under a name and terminal addresses. Times are passed in
 * as arguments, so no clock has to be faked.
 */
import type { TillDevice } from "../../core/api/ownTill/till";
import { devicesCopy } from "../kit/copy/devicesCopy";
import { deviceLine } from "./deviceLine";
import { codeSpelled, codeText, isUsed, pairedBy, pairingDeadline, suggestedName } from "./pairing";
import { terminalAddress } from "./terminalAddress";

/**
 * Any text in revoked_at makes the device an unpaired one; "2026" needs to be no full date.
 */
const hall = (id: string, name: string, revoked_at?: string): TillDevice => ({ id, name, mode: "hall", revoked_at });

// Now is 00:01. An end at 00:04 leaves 3 minutes; 00:20 would leave 19, which is over the limit;
// 00:00 has passed and "soon" is no date, so these three get the full 10.
test.each([
  ["1970-01-01T00:04:00Z", 3],
  ["1970-01-01T00:20:00Z", 10],
  ["1970-01-01T00:00:00Z", 10],
  ["soon", 10],
])("a code that ends at %s is waited for %i minutes", (expiry, minutes) => {
  expect(pairingDeadline(expiry, 60_000)).toBe(60_000 + minutes * 60_000);
});

test("a code is shown and spelled in halves", () => {
  // Only a code of eight characters is split; one of six stays whole.
  expect([codeText("ABCD2345"), codeSpelled("ABCD2345"), codeText("ABC234")]).toEqual([
    "ABCD 2345",
    "A B C D, 2 3 4 5",
    "ABC234",
  ]);
});

test("the suggested name is free, and unpaired devices don't count", () => {
  // One active floor device makes the count start at 2. "Floor 2" is taken, and "Floor 3" is free
  // because its device is unpaired.
  expect(suggestedName([hall("a", "Floor 2"), hall("b", "Floor 3", "2026")], "hall", "Floor")).toBe("Floor 3");
});

test("only a new device of that name and mode is the one that was paired", () => {
  const pending = {
    view: { name: "Floor 1", mode: "hall" as const, code: "", expires_at: "" },
    deadline: 0,
    known: ["old"],
  };
  // The first has the right name but was known before the code; the second is new but has another
  // name.
  const others = [hall("old", "Floor 1"), hall("other", "Floor 2")];
  expect([pairedBy(others, pending), isUsed(others, pending)]).toEqual([undefined, false]);
  expect(pairedBy([...others, hall("new", "Floor 1")], pending)?.id).toBe("new");
  // An unpaired device still uses up the code, though pairedBy would no longer return it.
  expect(isUsed([hall("new", "Floor 1", "2026")], pending)).toBe(true);
});

test("a display whose floor device has gone says so", () => {
  // No last_seen_at is given, so the clock value 0 plays no part.
  expect(deviceLine({ id: "d", name: "", mode: "customer", display_for: "gone" }, [], 0, devicesCopy.en)).toBe(
    "Customer display · no floor device chosen · not online yet",
  );
});

// The host name relies on the default domain, so this needs EXPO_PUBLIC_TERMINAL_DOMAIN to be
// unset.
test.each(["192.168.1.20", "10.0.0.5", "172.31.255.1", " T-1.Terminals.Example "])(
  "%s is a terminal's address",
  (typed) => {
    expect(terminalAddress(typed)).toBe(typed.trim().toLowerCase());
  },
);

// The numbers fall just outside the private ranges, have a leading zero or exceed 255. The last
// name is 60 × 4 + 17 = 257 characters, over the limit of 253.
test.each([
  "172.32.0.1",
  "192.169.1.1",
  "11.0.0.1",
  "010.0.0.1",
  "10.0.0.256",
  "terminals.example",
  "evilterminals.example",
  "-a.terminals.example",
  "a_b.terminals.example",
  `${"abc.".repeat(60)}terminals.example`,
])("%s is none", (typed) => {
  expect(terminalAddress(typed)).toBeNull();
});
