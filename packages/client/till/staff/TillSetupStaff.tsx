import type { TillStaffList } from "../../core/api/ownTill/tillStaff";
import { getTillStaff } from "../kit/client";
import type { EditingTabProps, TabProps } from "../kit/context";
import { Card, kit, Loaded, Note, OpenLink } from "../kit/kit";
import { keysOf, useTillRead } from "../kit/useTillRead";
import { ConsentsCard } from "./ConsentsCard";
import { StaffForm } from "./StaffForm";
import { StaffRow } from "./StaffRow";
import { lacksConsent } from "./staffRules";
import { type StaffTab, useStaffTab } from "./useStaffTab";

/** The people who sign in at the till with a PIN. */
export function TillSetupStaff({ ctx, report }: EditingTabProps) {
  const read = useTillRead(ctx, keysOf(ctx).staff, getTillStaff);
  const tab = useStaffTab(ctx, report);
  return (
    <Loaded card c={ctx.c} read={read}>
      {(list) => <StaffCards ctx={ctx} tab={tab} list={list} />}
    </Loaded>
  );
}

function StaffCards({ ctx, tab, list }: TabProps & { tab: StaffTab; list: TillStaffList }) {
  const { forms, setPinNote } = tab;
  const staff = list.staff ?? [];
  return (
    <>
      <ConsentsCard ctx={ctx} tab={tab} missing={staff.filter(lacksConsent).length} />
      <Card title={ctx.c.tabs.staff} style={[kit.readable, kit.form]}>
        {staff.length === 0 ? <Note>{ctx.c.staff.empty}</Note> : null}
        {staff.map((person) => (
          <StaffRow key={person.id} ctx={ctx} tab={tab} person={person} ownPin={list.own_pin === true} />
        ))}
        <OpenLink
          forms={forms}
          name="add"
          icon="account-plus"
          label={ctx.c.staff.add}
          onOpen={() => setPinNote(null)}
        />
        {forms.open === "add" ? <StaffForm ctx={ctx} forms={forms} name="add" /> : null}
      </Card>
    </>
  );
}
