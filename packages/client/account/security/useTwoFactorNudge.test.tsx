/*
 * Runs the reminder hook against a mocked status request, with the real query client and device
 * storage in between. Each case sets the role, the status and a stored postponement, then reads
 * whether the reminder shows.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { QueryClientProvider } from "@tanstack/react-query";
import { renderHook, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { getSecurity } from "./securityClient";
import { laterStorageKey, useTwoFactorNudge } from "./useTwoFactorNudge";

// Only the request is replaced; the hook still needs the real securityKey from the same module.
jest.mock("./securityClient", () => ({ ...jest.requireActual("./securityClient"), getSecurity: jest.fn() }));

const client = createAppQueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const DAY_MS = 86_400_000;

// The client is shared by the tests, and the hook's postponement query never goes stale, so
// without clearing it one case would answer for the next.
beforeEach(async () => {
  jest.mocked(getSecurity).mockClear();
  client.clear();
  await AsyncStorage.clear();
});

/**
 * The postponement is stored before the hook renders, because the hook reads it when it mounts.
 * Waiting until nothing is being fetched matters for the cases that expect false: the reminder is
 * also hidden while loading, and they would pass too early.
 */
async function nudge(role: VorodazeVenue["venueRole"], twoFactor: "on" | "off", until?: string) {
  jest.mocked(getSecurity).mockResolvedValue({ two_factor: twoFactor, backup_codes_left: 0 });
  if (until !== undefined) await AsyncStorage.setItem(laterStorageKey("owner-1"), until);
  const venue = { venueRole: role, managerId: "owner-1", token: "token" };
  const { result } = renderHook(() => useTwoFactorNudge(venue), { wrapper });
  await waitFor(() => expect(client.isFetching()).toBe(0));
  return result;
}

// A time one millisecond in the past has run out, and "soon" is not a number, so both count as not
// put off. A manager is not reminded, and the status is not even requested.
test.each<[VorodazeVenue["venueRole"], "on" | "off", string | undefined, boolean]>([
  ["owner", "off", undefined, true],
  ["owner", "on", undefined, false],
  ["owner", "off", String(Date.now() + DAY_MS), false],
  ["owner", "off", String(Date.now() - 1), true],
  ["owner", "off", "soon", true],
  ["manager", "off", undefined, false],
])("%s, two-step sign-in %s, put off until %s: urged %s", async (role, twoFactor, until, shown) => {
  const result = await nudge(role, twoFactor, until);
  await waitFor(() => expect(result.current.shown).toBe(shown));
  expect(getSecurity).toHaveBeenCalledTimes(role === "owner" ? 1 : 0);
});

test("put off, the reminder stays away for 14 days", async () => {
  const result = await nudge("owner", "off");
  await waitFor(() => expect(result.current.shown).toBe(true));
  // Taken before the call, so the stored time is at least 14 days (1,209,600,000 ms) later; the 5
  // seconds above that allow for a slow run.
  const now = Date.now();
  await result.current.later();
  await waitFor(() => expect(result.current.shown).toBe(false));
  const until = Number(await AsyncStorage.getItem(laterStorageKey("owner-1")));
  expect(until - now).toBeGreaterThanOrEqual(14 * DAY_MS);
  expect(until - now).toBeLessThan(14 * DAY_MS + 5000);
});
