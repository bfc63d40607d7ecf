/*
 * Shows the add-on groups in a card, one row each, and lets a row or the link at the end open a
 * GroupForm. useOpenForms tracks the open form by name, and the links, the open checks and the
 * form itself work together by using the same name. The groups come from useGroups and reach the
 * rows through Loaded.
 */
import { View } from "react-native";
import type { TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import { joined } from "../../core/format/joined";
import type { EditingTabProps, TabProps } from "../kit/context";
import { Card, EditLink, kit, ListItem, Loaded, Note, type OpenForms, OpenLink, Tag, useOpenForms } from "../kit/kit";
import { useGroups } from "../kit/reads/useGroups";
import { GroupForm } from "./GroupForm";
import { optionsText } from "./groupDraft";

/**
 * Has the same prefix as the names of the rows, so it stays apart from them as long as no group
 * has the id "new".
 */
const NEW = "group:new";

export function TillSetupAddons({ ctx, report }: EditingTabProps) {
  const t = ctx.c.addons;
  const read = useGroups(ctx);
  const forms = useOpenForms(report);
  return (
    <Loaded c={ctx.c} read={read} card>
      {(groups) => (
        <View style={kit.readable}>
          <Note>{t.lead}</Note>
          <Card title={ctx.c.tabs.addons} testID="till-groups">
            {groups.length === 0 ? <Note>{t.empty}</Note> : null}
            {groups.map((group) => (
              <GroupRow key={group.id} ctx={ctx} forms={forms} group={group} />
            ))}
            {forms.open === NEW ? <GroupForm ctx={ctx} forms={forms} name={NEW} group={null} /> : null}
            <OpenLink forms={forms} name={NEW} icon="plus" label={t.add} />
          </Card>
        </View>
      )}
    </Loaded>
  );
}

function GroupRow({ ctx, forms, group }: TabProps & { forms: OpenForms; group: TillModifierGroup }) {
  const { c } = ctx;
  const t = c.addons;
  // EditLink opens the form under this name and GroupForm closes it by the same one after a save,
  // so they must not differ.
  const name = `group:${group.id}`;
  return (
    <ListItem
      title={group.name}
      tags={group.active ? null : <Tag label={t.off} plate="neutral" />}
      lines={[
        joined([t.choose(group.min_select, group.max_select), group.min_select > 0 && t.required]),
        optionsText(group.options, ctx.locale),
        !group.active && t.offLine,
      ]}
      active={forms.open === name}
      actions={<EditLink c={c} forms={forms} name={name} of={group.name} />}
    >
      {forms.open === name ? <GroupForm ctx={ctx} forms={forms} name={name} group={group} /> : null}
    </ListItem>
  );
}
