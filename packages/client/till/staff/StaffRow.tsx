/*
 * Shows one staff member with the links that open the edit form, the PIN form and the consent
 * document, and a box for the received consent. Open forms, the PIN note and the consent request
 * belong to the tab and are shared by the rows, so each row compares names or ids to find what
 * concerns it. The forms appear inside the row, while the document opens elsewhere through
 * openDocument.
 */
import { View } from "react-native";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import type { TabProps } from "../kit/context";
import { CheckRow, EditLink, kit, LinkAction, ListItem, Note, OpenLink, ProblemNote, Tag } from "../kit/kit";
import { PinForm } from "./PinForm";
import { StaffForm } from "./StaffForm";
import { staffDataCopy } from "./staffDataCopy";
import { staffLines } from "./staffLines";
import type { StaffTab } from "./useStaffTab";

export function StaffRow({
  ctx,
  tab,
  person,
  ownPin,
}: TabProps & { tab: StaffTab; person: TillStaffMember; ownPin: boolean }) {
  const { c, locale } = ctx;
  // consent.pending disables the box in each row that shares this tab, not just the one pressed. A
  // failure, in contrast, shows only in the row whose id is failedFor.
  const { forms, consent, pinNote, setPinNote, openDocument } = tab;
  const { id, name } = person;
  const own = staffDataCopy[locale];
  const lines = staffLines(person, ownPin, locale);
  // The id keeps the name unique among rows, and the prefix keeps the forms of one row apart. The
  // same string opens the form, marks the row as active and closes the form again.
  const edit = `edit:${id}`;
  const pin = `pin:${id}`;
  // Used both for the focus ref of the link and for the document it opens, so the two must stay
  // equal for focus to find its way back to this row.
  const link = `consent:${id}`;
  // Opening either form clears the note about a saved PIN, whichever row it belongs to. PinForm
  // sets a new one through onSet before it closes, and hadPin then selects the wording: changed if
  // there was a PIN, saved if not.
  const forgetPin = () => setPinNote(null);

  return (
    <ListItem
      testID="till-staff-row"
      title={name}
      tags={lines.tags.map((tag) => <Tag key={tag} label={tag} />)}
      lines={[lines.role, lines.training]}
      active={forms.open === edit || forms.open === pin}
    >
      <View>
        <View style={kit.actions}>
          <EditLink c={c} forms={forms} name={edit} of={name} onOpen={forgetPin} />
          <OpenLink forms={forms} name={pin} icon="key" {...lines.pinLink} onOpen={forgetPin} style={kit.selfStart} />
          <LinkAction
            ref={forms.focus.ref(link)}
            icon="receipt"
            label={own.consentLink}
            accessibilityLabel={own.consentOf(name)}
            onPress={() => openDocument({ link, kind: "consent", employee: name })}
          />
        </View>
        <CheckRow
          label={own.consentReceivedOf(name)}
          hint={lines.consent}
          checked={Boolean(person.consent)}
          disabled={consent.pending}
          onPress={() => consent.toggle(person)}
        />
      </View>
      {consent.failedFor === id ? <ProblemNote problem={consent.problem} c={c} onRefresh={consent.refresh} /> : null}
      {pinNote?.id === id ? (
        <Note live tone="success">
          {ownPin ? own.codeSaved : pinNote.hadPin ? c.staff.pinChanged : c.staff.pinSaved}
        </Note>
      ) : null}
      {forms.open === edit ? <StaffForm ctx={ctx} forms={forms} name={edit} person={person} /> : null}
      {forms.open === pin ? (
        <PinForm
          ctx={ctx}
          forms={forms}
          name={pin}
          person={person}
          ownPin={ownPin}
          onSet={(hadPin) => setPinNote({ id, hadPin })}
        />
      ) : null}
    </ListItem>
  );
}
