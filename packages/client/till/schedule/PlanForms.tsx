/*
 * Holds the forms that add, change and remove planned shifts. Each keeps a draft through
 * `useSheetForm`, and `SheetForm` draws it and sends the request it is given. `planFields` checks
 * the draft on every render, and without valid fields `PlanForm` has nothing to send. Changes and
 * removals carry the version the draft began with, so that the backend can compare it with its
 * own.
 */
import type { Day } from "../../core/api/common";
import type { TillShiftPlan } from "../../core/api/ownTill/tillStaff";
import { createRequestId } from "../../core/http/requestIdentity";
import { toggled } from "../../core/toggled";
import type { TabProps } from "../kit/context";
import { Chip, ChipChoice, Group, Note } from "../kit/kit";
import { almatyToday, dayOptions, todayOrFirst, wholeWeek } from "../kit/sheet/days";
import { ClockField, FieldRow } from "../kit/sheet/fields";
import { SheetForm } from "../kit/sheet/SheetForm";
import { sheetCopy } from "../kit/sheet/sheetCopy";
import { type FormPlace, useSheetForm } from "../kit/sheet/useSheetForms";
import { addTillPlans, deleteTillPlan, editTillPlan } from "../kit/sheet/workClient";
import { draftOf, planFields, planLine } from "./planDraft";
import { tillSetupScheduleCopy } from "./tillSetupScheduleCopy";
import { usePlanEffects } from "./usePlanEffects";

// As wide with its check as without, so that choosing a day moves no other.
const dayChip = { minWidth: 92, paddingHorizontal: 0 };

/**
 * `plan` decides the mode: with it the form edits that shift, without it `staffId` says whose
 * shifts are added.
 */
type PlanFormProps = TabProps & FormPlace & { staffId: string; monday: Day; plan?: TillShiftPlan };

/** Changes `plan`; without one it adds a shift on several days. */
export function PlanForm({ ctx, forms, name, staffId, monday, plan }: PlanFormProps) {
  const { placeId, token, locale } = ctx;
  const t = tillSetupScheduleCopy[locale];
  const words = sheetCopy[locale];
  const effects = usePlanEffects(ctx);
  // The id of a new shift belongs to the draft and not to one sending, so a second try from the
  // same draft carries the same id. The day starts as today when the shown week has it, otherwise
  // as the first day of that week.
  const opening = () =>
    plan
      ? { id: plan.id, version: plan.version, ...draftOf(plan) }
      : {
          id: createRequestId(),
          version: 0,
          days: [todayOrFirst(wholeWeek(monday), almatyToday())],
          start: "",
          end: "",
        };
  const { draft, change, write } = useSheetForm({ forms, name }, opening, effects);
  const { id, version, days, start, end } = draft;
  const fields = planFields(draft);
  // An edit moves one shift and sends the single checked day; adding sends every chosen day with
  // the same hours.
  const send =
    fields &&
    (() =>
      plan
        ? editTillPlan(placeId, token, id, { expected_version: version, day: fields.day, ...fields.hours })
        : addTillPlans(placeId, token, { id, staff_id: staffId, days, ...fields.hours }));
  // In an edit a tap replaces the whole list, so it holds one day. When adding, a tap puts a day
  // in or takes it out, and sorting dates written like 2026-03-21 as text puts them in calendar
  // order. Taking out the last day leaves the draft invalid.
  const options = dayOptions(monday, locale);
  // Days and times are locked while a request is pending, so that the fields keep showing what was
  // sent.
  const busy = write.pending;

  // The text about invalid fields waits until a time has been typed; a new form with both times
  // blank isn't met with an error.
  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={plan ? ctx.c.editOf(planLine(plan, locale)) : t.add}
      write={write}
      send={send}
      invalid={(start !== "" || end !== "") && t.invalid}
      ownTexts={{ failed: t.failed }}
      onRefresh={effects.refresh}
    >
      {plan ? (
        <ChipChoice
          radio
          label={t.day}
          options={options}
          value={days[0] ?? ""}
          onChange={(day) => change({ days: [day] })}
          disabled={busy}
        />
      ) : (
        <Group kind="chips" label={t.days}>
          {options.map(({ value, label }) => (
            <Chip
              key={value}
              label={label}
              selected={days.includes(value)}
              style={dayChip}
              disabled={busy}
              onPress={() => change({ days: toggled(days, value).sort() })}
            />
          ))}
        </Group>
      )}
      <FieldRow>
        <ClockField label={words.start} value={start} onChangeText={(start) => change({ start })} editable={!busy} />
        <ClockField label={words.end} value={end} onChangeText={(end) => change({ end })} editable={!busy} />
      </FieldRow>
      <Note>{t.hint}</Note>
    </SheetForm>
  );
}

export function RemovePlanForm({ ctx, forms, name, plan }: TabProps & FormPlace & { plan: TillShiftPlan }) {
  const t = tillSetupScheduleCopy[ctx.locale];
  const effects = usePlanEffects(ctx);
  // The question, the id and the version all come from this draft and not from the `plan` prop, so
  // the shift named in the title is the one that gets removed.
  const { draft: asked, write } = useSheetForm({ forms, name }, () => plan, effects);
  return (
    <SheetForm
      ctx={ctx}
      forms={forms}
      name={name}
      title={t.removeAsk(planLine(asked, ctx.locale))}
      write={write}
      send={() => deleteTillPlan(ctx.placeId, ctx.token, asked.id, { expected_version: asked.version })}
      label={t.confirmRemove}
      danger
      onRefresh={effects.refresh}
    />
  );
}
