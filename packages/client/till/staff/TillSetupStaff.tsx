/*
 * Reads the staff list and hands it to a card that counts members lacking consent and a card that
 * lists the people. The parent owns the query and the tab state; the cards render from the loaded
 * data. Rows, the consents card and the add form share that one tab object, whose `forms.open`
 * decides whether the add form shows.
 */
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import type { EditingTabProps, TabProps } from "../kit/context";
import { Card, kit, Loaded, Note, OpenLink } from "../kit/kit";
import { useTillQuery } from "../kit/useTillRead";
import { ConsentsCard } from "./ConsentsCard";
import { StaffForm } from "./StaffForm";
import { StaffRow } from "./StaffRow";
import { staffQuery } from "./staffQuery";
import { lacksConsent } from "./staffRules";
import { type StaffTab, useStaffTab } from "./useStaffTab";

/** The people who sign in at the till with a PIN. */
export function TillSetupStaff({ ctx, report }: EditingTabProps) {
  const read = useTillQuery(staffQuery(ctx));
  // Called above `Loaded`, so this state belongs to the parent and outlives a remount of the
  // cards.
  const tab = useStaffTab(ctx, report);
  return (
    <Loaded card c={ctx.c} read={read}>
      {({ staff, ownPin }) => <StaffCards ctx={ctx} tab={tab} staff={staff} ownPin={ownPin} />}
    </Loaded>
  );
}

type StaffCardsProps = TabProps & { tab: StaffTab; staff: TillStaffMember[]; ownPin: boolean };

function StaffCards({ ctx, tab, staff, ownPin }: StaffCardsProps) {
  // Opening the add form sets the PIN note to null, so a message about an earlier PIN does not
  // linger beside it.
  const { forms, setPinNote } = tab;
  return (
    <>
      <ConsentsCard ctx={ctx} tab={tab} missing={staff.filter(lacksConsent).length} />
      <Card title={ctx.c.tabs.staff} style={[kit.readable, kit.form]}>
        {staff.length === 0 ? <Note>{ctx.c.staff.empty}</Note> : null}
        {staff.map((person) => (
          <StaffRow key={person.id} ctx={ctx} tab={tab} person={person} ownPin={ownPin} />
        ))}
        <OpenLink
          forms={forms}
          name="add"
          icon="account-plus"
          label={ctx.c.staff.add}
          onOpen={() => setPinNote(null)}
        />
        {forms.open === "add" ? <StaffForm ctx={ctx} forms={forms} name="add" person={null} /> : null}
      </Card>
    </>
  );
}
