/*
 * Shows the guest groups with their terms and opens the forms that add, edit or remove one. A
 * single `forms` object is shared by the card and its rows, and each form is drawn when its name
 * is the open one. Before the programme is saved, the card only explains that this has to come
 * first.
 */
import { View } from "react-native";
import type { TillLoyaltyGroup } from "../../core/api/ownTill/tillSalesRules";
import type { TabProps } from "../kit/context";
import { Card, kit, Loaded, Note, type OpenForms, OpenLink, useOpenForms } from "../kit/kit";
import { formatPercent } from "../kit/tillFormats";
import { useTillQuery } from "../kit/useTillRead";
import { GuestGroupForm, GuestGroupRemoval, NEW_GROUP } from "./groupForms";
import { guestGroupsQuery } from "./loyaltyClient";
import { NamedLine } from "./NamedLine";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

/**
 * At 10 groups the add link gives way to a note. The copy's `groupsMax` spells out the same number
 * in each language, so change them together.
 */
const MAX_GROUPS = 10;

/** `saved`: the programme is, so that it can have groups. */
export function TillSetupLoyaltyGroups({ ctx, saved }: TabProps & { saved: boolean }) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  // The hook stands before the check of `saved`, since hooks must run in the same order on each
  // render; the read may therefore run even while the card shows no groups.
  const read = useTillQuery(guestGroupsQuery(ctx));
  const forms = useOpenForms();
  const groups = read.data?.groups ?? [];
  return (
    <Card title={t.groups} testID="till-guest-groups">
      {saved ? (
        <Loaded c={ctx.c} read={read}>
          {() => (
            <>
              <Note>{t.groupsLead}</Note>
              {groups.length === 0 ? <Note>{t.noGroups}</Note> : null}
              {groups.map((group) => (
                <GroupRow key={group.id} ctx={ctx} forms={forms} group={group} />
              ))}
              {groups.length < MAX_GROUPS ? (
                <OpenLink forms={forms} name={NEW_GROUP} icon="plus" label={t.addGroup} />
              ) : (
                <Note>{t.groupsMax}</Note>
              )}
              {forms.open === NEW_GROUP ? (
                <GuestGroupForm ctx={ctx} forms={forms} name={NEW_GROUP} group={null} />
              ) : null}
            </>
          )}
        </Loaded>
      ) : (
        <>
          <Note>{t.groupsLead}</Note>
          <Note tone="warn">{t.groupsFirst}</Note>
        </>
      )}
    </Card>
  );
}

function GroupRow({ ctx, forms, group }: TabProps & { forms: OpenForms; group: TillLoyaltyGroup }) {
  const { locale } = ctx;
  const t = tillSetupLoyaltyCopy[locale];
  const { id, name, discount_bp, accrual_bp, members } = group;
  // The id keeps the names of different rows apart. GuestGroupForm builds the same `edit:` name
  // after a save, so the two spellings must stay equal.
  const [edit, remove] = [`edit:${id}`, `remove:${id}`];
  // The loose comparison takes in undefined as well as null, and both mean the programme's
  // accrual. A stored 0 passes on and is shown as the group's own 0 %.
  const accrual = accrual_bp == null ? null : formatPercent(accrual_bp, locale);
  return (
    <View style={[kit.item, (forms.open === edit || forms.open === remove) && kit.itemActive]}>
      <View>
        <NamedLine name={name} line={t.group(name, formatPercent(discount_bp, locale), accrual, members)} />
        <View style={kit.actions}>
          <OpenLink
            forms={forms}
            name={edit}
            icon="pencil-outline"
            label={t.groupEdit}
            accessibilityLabel={`${t.groupEdit}: ${name}`}
          />
          <OpenLink
            forms={forms}
            name={remove}
            icon="delete"
            danger
            label={t.groupRemove}
            accessibilityLabel={`${t.groupRemove}: ${name}`}
          />
        </View>
      </View>
      {forms.open === edit ? <GuestGroupForm ctx={ctx} forms={forms} name={edit} group={group} /> : null}
      {forms.open === remove ? <GuestGroupRemoval ctx={ctx} forms={forms} name={remove} group={group} /> : null}
    </View>
  );
}
