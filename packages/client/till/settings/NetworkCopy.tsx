/*
 * Lets the user copy chosen kinds of settings from another place of the network into this one. The
 * user picks one source and ticks at least one part, and only then is the submit row ready. After
 * a success the answer's counts are shown, the ticks are cleared and the affected reads are made
 * again. With no other places the card isn't drawn at all.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { TillNetworkCopied, TillNetworkCopy } from "../../core/api/ownTill/till";
import { readAgain } from "../../core/write/useWrite";
import type { TabProps } from "../kit/context";
import { tillSetupNetworkCopy } from "../kit/copy/tillSetupNetworkCopy";
import { Card, CheckRow, Group, Note, RadioRow, SubmitRow, useFrozenSubmit } from "../kit/kit";
import { copyTillSettings, placeLabel, useNetworkPlaces } from "../kit/reads/networkClient";
import { keysOf } from "../kit/useTillRead";

/**
 * Each name serves three times: as a tick, as a field of the request and as the key of its label
 * in the copy.
 */
const PARTS = ["methods", "discounts", "stations", "service"] as const;
/**
 * The starting state, used again after a success. It is shared, so `tick` flips a part in a new
 * object and leaves this one alone.
 */
const NONE = { methods: false, discounts: false, stations: false, service: false };

export function NetworkCopy({ ctx }: TabProps) {
  const t = tillSetupNetworkCopy[ctx.locale];
  const client = useQueryClient();
  const { places, refetch } = useNetworkPlaces(ctx);
  const [chosenId, setChosenId] = useState<string | null>(null);
  const [ticks, setTicks] = useState(NONE);
  const [added, setAdded] = useState<TillNetworkCopied | null>(null);
  const { methods, discounts, stations, summary, journal } = keysOf(ctx);
  const touches = [methods, discounts, stations, summary, journal];
  const write = useFrozenSubmit({
    call: (body: TillNetworkCopy) => copyTillSettings(ctx.placeId, ctx.token, body),
    touches,
    // Clearing the ticks makes the row not ready, so the same copy isn't sent again by another
    // press.
    onSuccess: (answer) => {
      setAdded(answer);
      setTicks(NONE);
      readAgain(client, touches);
    },
  });
  // This return has to stay below the hooks, which must run in the same order on every render.
  if (places.length === 0) return null;

  // Looked up in the current list on each render: if the chosen place is no longer there, `source`
  // is undefined and nothing can be sent.
  const source = places.find(({ id }) => id === chosenId);
  // The counts on show describe the previous copy, so a new choice takes them away.
  const choose = (id: string) => {
    setChosenId(id);
    setAdded(null);
  };
  const tick = (part: (typeof PARTS)[number]) => {
    setTicks({ ...ticks, [part]: !ticks[part] });
    setAdded(null);
    write.reset();
  };
  // The body carries all four parts, with false for those not ticked.
  return (
    <Card title={t.copyTitle} testID="till-network-copy">
      <Note>{t.copyLead}</Note>
      <Group kind="radio" label={t.source}>
        {places.map((place) => (
          <RadioRow
            key={place.id}
            label={placeLabel(place)}
            accessibilityLabel={`${t.source}: ${placeLabel(place)}`}
            checked={place === source}
            disabled={write.locked}
            onPress={() => choose(place.id)}
          />
        ))}
      </Group>
      <Group kind="check" label={t.what}>
        {PARTS.map((part) => (
          <CheckRow
            key={part}
            label={t[part]}
            checked={ticks[part]}
            disabled={write.locked}
            onPress={() => tick(part)}
          />
        ))}
      </Group>
      <Note>{t.notCopied}</Note>
      <SubmitRow
        c={ctx.c}
        write={write}
        label={t.copy}
        busyLabel={t.copy}
        saved={added ? t.copied(added.methods, added.discounts, added.stations, added.service) : undefined}
        ready={source !== undefined && PARTS.some((part) => ticks[part])}
        onSubmit={() => write.submit(() => (source ? { source_place_id: source.id, ...ticks } : null))}
        onRefresh={refetch}
        cancelHeld
      />
    </Card>
  );
}
