/*
 * Provides the form that adds or corrects a work period and the one that removes it. Each keeps
 * its draft in `useSheetForm` and builds `send` from it on every render: null while the input is
 * incomplete, otherwise a function that calls the server. `SheetForm` gets that function together
 * with the state of the write. Corrections and removals carry the version that the period had when
 * the form opened, so the server can tell if it has changed since.
 */
import type { Day } from "../../core/api/common";
import type { TillWorkPeriod } from "../../core/api/ownTill/tillStaff";
import { createRequestId } from "../../core/http/requestIdentity";
import type { TabProps, TillSetupContext } from "../kit/context";
import { ChipChoice } from "../kit/kit";
import { almatyToday, dayOptions, todayOrFirst, wholeWeek } from "../kit/sheet/days";
import { ClockField, FieldRow, ReasonField } from "../kit/sheet/fields";
import { readReason } from "../kit/sheet/readReason";
import { SheetForm } from "../kit/sheet/SheetForm";
import { sheetCopy } from "../kit/sheet/sheetCopy";
import { type FormPlace, useSheetForm } from "../kit/sheet/useSheetForms";
import { useWeekEffects } from "../kit/sheet/useWeekEffects";
import { addTillWork, deleteTillWork, editTillWork } from "../kit/sheet/workClient";
import { keysOf } from "../kit/useTillRead";
import { draftOf, periodLine, workTimes } from "./periodDraft";
import { tillSetupWorkCopy } from "./tillSetupWorkCopy";

/**
 * Both forms use the same key that `TillSetupWork` reads the week by, so their effects concern the
 * list on screen.
 */
const useWorkEffects = (ctx: TillSetupContext) => useWeekEffects(ctx, keysOf(ctx).work);

type PeriodFormProps = TabProps & FormPlace & { staffId: string; monday: Day; period?: TillWorkPeriod };

/** Corrects `period`; without one it adds a missing one. */
export function PeriodForm({ ctx, forms, name, staffId, monday, period: listed }: PeriodFormProps) {
  const { placeId, token, locale } = ctx;
  const t = tillSetupWorkCopy[locale];
  const words = sheetCopy[locale];
  const effects = useWorkEffects(ctx);
  // The id of a new period is made with the draft and not on sending, so another attempt with the
  // same draft repeats the id instead of making a second one.
  const opening = () => {
    const blank = { period: null, day: todayOrFirst(wholeWeek(monday), almatyToday()), start: "", end: "" };
    return { id: listed?.id ?? createRequestId(), reason: "", ...(listed ? draftOf(listed) : blank) };
  };
  const { draft, change, write } = useSheetForm({ forms, name }, opening, effects);
  // `period` comes from the draft, not from the `listed` prop: if the list is reloaded meanwhile,
  // the title, the version and the typed times still belong together.
  const { id, period, day, start, end } = draft;
  const times = workTimes(draft);
  const reason = readReason(draft.reason);
  // Both parts are required. The text about invalid input is passed on only once the reason isn't
  // empty, so a form that has just been opened doesn't complain.
  const fields = times && reason ? { ...times, reason } : null;
  // A corrected period is found by its id and keeps its employee; only a new one sends `staff_id`.
  const send =
    fields &&
    (() =>
      period
        ? editTillWork(placeId, token, id, { expected_version: period.version, ...fields })
        : addTillWork(placeId, token, { id, staff_id: staffId, ...fields }));
  // The fields are locked while a write is under way, so the draft on screen stays the one that
  // was sent.
  const editable = !write.pending;

  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={period ? ctx.c.editOf(periodLine(period, locale)) : t.add}
      write={write}
      send={send}
      invalid={draft.reason !== "" && t.invalid}
      ownTexts={{ failed: t.failed, stale: t.failed }}
      onRefresh={effects.refresh}
    >
      {period ? null : (
        <ChipChoice
          radio
          unlabelled
          label={t.day}
          options={dayOptions(monday, locale)}
          value={day}
          onChange={(day) => change({ day })}
          disabled={!editable}
        />
      )}
      <FieldRow>
        <ClockField label={words.start} value={start} onChangeText={(start) => change({ start })} editable={editable} />
        <ClockField
          label={period && !period.ended_at ? t.endOpen : words.end}
          value={end}
          onChangeText={(end) => change({ end })}
          editable={editable}
        />
      </FieldRow>
      <ReasonField
        label={t.reason}
        value={draft.reason}
        onChangeText={(reason) => change({ reason })}
        editable={editable}
      />
    </SheetForm>
  );
}

/**
 * The draft holds just the version and the reason, as no times are entered here. The version is
 * taken at opening; reading it from the prop on sending would let a reloaded list slip in a newer
 * one that the user hadn't seen when opening the form.
 */
export function RemovePeriodForm({ ctx, forms, name, period }: TabProps & FormPlace & { period: TillWorkPeriod }) {
  const t = tillSetupWorkCopy[ctx.locale];
  const effects = useWorkEffects(ctx);
  const { draft, change, write } = useSheetForm(
    { forms, name },
    () => ({ version: period.version, reason: "" }),
    effects,
  );
  const reason = readReason(draft.reason);
  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={`${t.remove}: ${periodLine(period, ctx.locale)}`}
      write={write}
      send={
        reason
          ? () => deleteTillWork(ctx.placeId, ctx.token, period.id, { expected_version: draft.version, reason })
          : null
      }
      label={t.confirmRemove}
      danger
      invalid={draft.reason !== "" && t.invalid}
      ownTexts={{ failed: t.failed, stale: t.failed }}
      onRefresh={effects.refresh}
    >
      <ReasonField
        label={t.reason}
        value={draft.reason}
        onChangeText={(reason) => change({ reason })}
        editable={!write.pending}
      />
    </SheetForm>
  );
}
