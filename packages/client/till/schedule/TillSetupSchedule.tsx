/*
 * Shows one week of planned shifts as a card per employee, with links to add, change and remove
 * them. `useWeek` supplies the Monday, the read, the open form and the chips that step between
 * weeks, and all parts below work from that same Monday. Forms are told apart by name: a link
 * opens a name, and the form whose name matches `forms.open` is drawn under its line.
 */
import type { Day } from "../../core/api/common";
import type { TillShiftWeek } from "../../core/api/ownTill/tillStaff";
import type { TabProps } from "../kit/context";
import { Card, kit, Loaded, Note, type OpenForms, OpenLink } from "../kit/kit";
import { EmployeeCards, formName } from "../kit/sheet/EmployeeCards";
import { RecordLinks } from "../kit/sheet/RecordLinks";
import { SheetLine } from "../kit/sheet/SheetLine";
import { StepChips } from "../kit/sheet/StepChips";
import { useWeek } from "../kit/sheet/useWeek";
import { getTillSchedule } from "../kit/sheet/workClient";
import { hoursOf } from "../kit/tillTime";
import { keysOf } from "../kit/useTillRead";
import { CopyLastWeek } from "./CopyLastWeek";
import { PlanForm, RemovePlanForm } from "./PlanForms";
import { planLine } from "./planDraft";
import { tillSetupScheduleCopy } from "./tillSetupScheduleCopy";

/** Who works when, a week at a time. */
export function TillSetupSchedule({ ctx }: TabProps) {
  // The schedule's key is also the one `usePlanEffects` works on, which ties the forms' writes to
  // this read.
  const { monday, read, forms, chips } = useWeek(ctx, keysOf(ctx).schedule, getTillSchedule);
  // `key={monday}` mounts the employee cards anew for each week, so no state inside them is
  // carried into another week. `Plans` gets the `forms` that `EmployeeCards` hands to its child
  // function, not the outer one.
  return (
    <Loaded card c={ctx.c} read={read}>
      {({ staff }) => (
        <>
          <Card style={!ctx.wide && kit.readable}>
            <Note>{tillSetupScheduleCopy[ctx.locale].lead}</Note>
            <StepChips {...chips} atEnd={false} />
            <CopyLastWeek ctx={ctx} forms={forms} monday={monday} />
          </Card>
          <EmployeeCards key={monday} ctx={ctx} staff={staff} forms={forms}>
            {(person, forms) => <Plans ctx={ctx} forms={forms} monday={monday} person={person} />}
          </EmployeeCards>
        </>
      )}
    </Loaded>
  );
}

type PlansProps = TabProps & { forms: OpenForms; monday: Day; person: TillShiftWeek["staff"][number] };

/**
 * Someone switched off keeps the list, and its shifts can still be changed or removed; only the
 * link for adding goes.
 */
function Plans({ ctx, forms, monday, person }: PlansProps) {
  const t = tillSetupScheduleCopy[ctx.locale];
  // A missing list counts as empty: the total says 0 shifts and the note for an empty week
  // appears.
  const plans = person.plans ?? [];
  const add = formName(person.id, "add");
  // Shared by both uses of `PlanForm` below; only the edit adds a `plan`, and that switches the
  // mode.
  const form = { ctx, forms, staffId: person.id, monday };
  return (
    <>
      {person.active ? null : <Note tone="warn">{t.off}</Note>}
      <Note>{t.total(plans.length, hoursOf(person.minutes, ctx.locale))}</Note>
      {plans.map((plan) => {
        const line = planLine(plan, ctx.locale);
        // The shift's id is part of each name, so opening one of a person's shifts doesn't open
        // the others.
        const names = { edit: formName(person.id, "edit", plan.id), remove: formName(person.id, "remove", plan.id) };
        return (
          <SheetLine
            key={plan.id}
            text={line}
            actions={<RecordLinks forms={forms} names={names} labels={t} line={line} />}
          >
            {forms.open === names.edit ? <PlanForm {...form} name={names.edit} plan={plan} /> : null}
            {forms.open === names.remove ? (
              <RemovePlanForm ctx={ctx} forms={forms} name={names.remove} plan={plan} />
            ) : null}
          </SheetLine>
        );
      })}
      {plans.length === 0 ? <Note>{t.none}</Note> : null}
      {person.active ? (
        <OpenLink forms={forms} name={add} icon="plus" label={t.add} accessibilityLabel={t.addFor(person.name)} />
      ) : null}
      {forms.open === add ? <PlanForm {...form} name={add} /> : null}
    </>
  );
}
