import { type Query, useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { TillDevice } from "../../core/api/ownTill/till";
import { getTillDevices } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { withRecord } from "../kit/tillLists";
import { changeCached, keysOf, tillQuery, useTillQuery } from "../kit/useTillRead";
import { isUsed, type PendingPairing, pairedBy, pairingDeadline } from "./pairing";

type DeviceList = { devices: TillDevice[] };
export type NewCode = Pick<PendingPairing, "view" | "known">;
export type Pairing = PendingPairing & { expired: boolean };

const POLL_MS = 5000;

const devicesQuery = (ctx: TillSetupContext) => tillQuery(ctx, keysOf(ctx).devices, getTillDevices);

const waits = (pairing: Pairing | null, list: DeviceList | undefined) =>
  pairing !== null && !pairing.expired && !isUsed(list?.devices ?? [], pairing);

/** The venue's devices, read again and again while a pairing code waits for its device. */
export function useDevices(ctx: TillSetupContext) {
  const [pairing, setPairing] = useState<Pairing | null>(null);
  const poll = { refetchInterval: ({ state }: Query<DeviceList>) => waits(pairing, state.data) && POLL_MS };
  const read = useTillQuery(devicesQuery(ctx), pairing ? poll : undefined);
  const { data, refetch } = read;
  const waiting = waits(pairing, data);

  useEffect(() => {
    if (!pairing || !waiting) return;
    const expire = () => {
      setPairing({ ...pairing, expired: true });
      refetch(); // it may have paired in the last seconds
    };
    const timer = setTimeout(expire, pairing.deadline - Date.now());
    return () => clearTimeout(timer);
  }, [pairing, waiting, refetch]);

  const awaitDevice = ({ view, known }: NewCode) =>
    setPairing({ view, known, deadline: pairingDeadline(view.expires_at, Date.now()), expired: false });
  const devices = data?.devices ?? [];
  const unpairedSince = pairing !== null && isUsed(devices, pairing) && !pairedBy(devices, pairing);
  return {
    read,
    devices,
    waiting,
    pairing: unpairedSince ? null : pairing,
    awaitDevice,
    forgetCode: () => setPairing(null),
  };
}

/** What every write of one device needs. */
export function useDeviceCache(ctx: TillSetupContext) {
  const client = useQueryClient();
  const query = devicesQuery(ctx);
  return {
    touches: [query.queryKey],
    put: (device: TillDevice) =>
      changeCached(client, query, ({ devices }) => ({ devices: withRecord(devices, device) })),
    refresh: () => client.invalidateQueries({ queryKey: query.queryKey }),
  };
}
