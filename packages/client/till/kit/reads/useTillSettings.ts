/*
 * Gives an editor the current settings and a way to save changes to them, both by way of the
 * cached summary. A successful save writes its answer back there.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillSettingsUpdate, TillSummary } from "../../../core/api/ownTill/till";
import { saveTillSettings } from "../client";
import type { TillSetupContext } from "../context";
import { useFrozenSubmit } from "../kit";
import { changeCached, keysOf, useTillSummary } from "../useTillRead";
import { type SettingsChanges, settingsFields, settingsPayload } from "./settingsPayload";

/** The settings have two editors. Each lays its changes over the record as it is cached at the press. */
export function useTillSettings(ctx: TillSetupContext, onSaved: () => void) {
  const client = useQueryClient();
  const key = keysOf(ctx).summary;
  const summary = useTillSummary(ctx);
  const save = useFrozenSubmit({
    call: (body: TillSettingsUpdate) => saveTillSettings(ctx.placeId, ctx.token, body),
    touches: [key],
    onSuccess: (settings) => {
      // The cache comes first, so that `onSaved` already finds the new settings in it.
      changeCached<TillSummary>(client, key, (cached) => ({ ...cached, settings }));
      onSaved();
    },
  });
  return {
    summary,
    save,
    current: settingsFields(summary.data?.settings),
    unset: summary.data !== undefined && !summary.data.settings,
    // Reads the cache inside the callback and not `summary` from the last render: with version 4
    // cached, `expected_version` is 4.
    submit: (changes: SettingsChanges) =>
      save.submit(() => settingsPayload(client.getQueryData<TillSummary>(key)?.settings, changes)),
  };
}
