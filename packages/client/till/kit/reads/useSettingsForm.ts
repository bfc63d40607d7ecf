/*
 * Ties the general record form to the till's settings, which are cached as one part of the summary
 * and not as a list. `find` takes them out of it, and `put` lays the saved ones back beside the
 * rest.
 */
import type { TillSettings } from "../../../core/api/ownTill/till";
import { saveTillSettings } from "../client";
import type { TillSetupContext } from "../context";
import { type RecordDraft, useRecordForm } from "../form/useRecordForm";
import { summaryQuery, useTillSummary } from "../useTillRead";
import { type SettingsChanges, settingsPayload } from "./settingsPayload";

/** The settings have two editors. Each sends what the other has saved on, with its own changes. */
export function useSettingsForm<D>(ctx: TillSetupContext, draft: RecordDraft<TillSettings, D, SettingsChanges>) {
  const summary = useTillSummary(ctx);
  const form = useRecordForm({
    ...draft,
    list: summaryQuery(ctx),
    find: ({ settings }) => settings,
    stored: summary.data?.settings ?? null,
    // The payload carries the version of `from`, or 0 when nothing was saved yet.
    save: ({ from, fields }) => saveTillSettings(ctx.placeId, ctx.token, settingsPayload(from, fields)),
    put: (cached, settings) => ({ ...cached, settings }),
  });
  // False while the summary is still loading. Where no settings exist, a valid form can be sent
  // even if `submit` itself isn't ready.
  const unset = summary.data !== undefined && !summary.data.settings;
  const { submit, valid } = form;
  return { ...form, summary, unset, submit: { ...submit, ready: submit.ready || (unset && valid) } };
}
