/*
 * Decides whether an owner sees the reminder by joining two queries: the security status from the
 * server and a postponement kept on the device. Putting it off writes the end time to storage and
 * then changes the cached answer, so the reminder goes at once.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { useQuery, useQueryClient } from "@tanstack/react-query";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { getSecurity, securityKey } from "./securityClient";

const POSTPONE_DAYS = 14;
const DAY_MS = 24 * 3600_000;

export const laterStorageKey = (managerId: string) => `tavo:b2b-two-factor-later:${managerId}`;

/**
 * A missing entry reads as null and becomes 0, and unreadable text becomes NaN; both give null, as
 * does failing storage, so in doubt the owner is reminded.
 */
export async function postponedUntil(managerId: string): Promise<number | null> {
  try {
    const until = Number(await AsyncStorage.getItem(laterStorageKey(managerId)));
    return Number.isFinite(until) && until > 0 ? until : null;
  } catch {
    return null;
  }
}

export async function postpone(managerId: string, now = Date.now()): Promise<number> {
  const until = now + POSTPONE_DAYS * DAY_MS;
  // A device that can't store it is reminded again next time.
  await AsyncStorage.setItem(laterStorageKey(managerId), String(until)).catch(() => undefined);
  return until;
}

/** Whether to urge the venue's owner to turn on two-step sign-in, and the way to put that off. */
export function useTwoFactorNudge(venue: Pick<VorodazeVenue, "venueRole" | "managerId" | "token">): {
  shown: boolean;
  later: () => Promise<void>;
} {
  const { venueRole, managerId, token } = venue;
  const client = useQueryClient();
  const enabled = venueRole === "owner";
  const laterKey = ["b2b", managerId, "two-factor-later"];

  const security = useQuery({
    queryKey: securityKey(managerId),
    queryFn: ({ signal }) => getSecurity(token, signal),
    enabled,
    retry: false,
    staleTime: 60_000,
  });
  // Storage needs no connection, so this runs offline too. The time is compared once, when read: a
  // postponement that runs out meanwhile does not bring the reminder back while this answer stays
  // cached.
  const postponed = useQuery({
    queryKey: laterKey,
    queryFn: async () => ((await postponedUntil(managerId)) ?? 0) > Date.now(),
    enabled,
    staleTime: Number.POSITIVE_INFINITY,
    networkMode: "always",
  });

  // Both answers must be in. While either is loading, or if the status request failed, its data is
  // undefined and the reminder stays hidden.
  return {
    shown: enabled && security.data !== undefined && security.data.two_factor !== "on" && postponed.data === false,
    // The cache is set even if storing failed, so the reminder stays away for as long as this
    // cached answer lasts.
    later: async () => {
      await postpone(managerId);
      client.setQueryData(laterKey, true);
    },
  };
}
