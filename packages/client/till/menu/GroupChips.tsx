/*
 * Offers the add-on groups of a dish as chips to switch on and off. It keeps no state: a press
 * hands the toggled list to `onChange`, and the choice comes back as `ids`.
 */
import { Text, View } from "react-native";
import { Chip, Group, kit, Loaded, Note } from "../kit/kit";
import { GROUP_LIMITS } from "../kit/tillConstants";
import { groupChoices, groupLabel, offGroups, toggleGroup } from "./dishGroups";
import type { DishListProps } from "./dishList";

type GroupChipsProps = Pick<DishListProps, "ctx" | "groups"> & {
  /** the groups stored with the dish */
  initial: string[];
  /**
   * The groups chosen in the draft, which may differ from the stored ones until the dish is saved.
   */
  ids: string[];
  locked: boolean;
  onChange: (ids: string[]) => void;
};

export function GroupChips({ ctx, groups, initial, ids, locked, onChange }: GroupChipsProps) {
  const { c } = ctx;
  const t = c.menu;
  // At the limit the chips not yet chosen are disabled, while chosen ones stay open to a press:
  // otherwise a full dish could never swap one group for another.
  const full = ids.length >= GROUP_LIMITS.dishGroups;
  // A chosen group keeps its chip when it is switched off in the other tab meanwhile.
  const choices = groupChoices(groups.data ?? [], [...initial, ...ids]);
  return (
    <View style={kit.group}>
      <Text style={kit.fieldLabel}>{t.groups}</Text>
      <Loaded c={c} read={groups}>
        {(all) => (
          <>
            {choices.length === 0 ? (
              <Note>{t.groupsNone}</Note>
            ) : (
              <Group kind="chips" label={t.groups} unlabelled>
                {choices.map((group) => (
                  <Chip
                    key={group.id}
                    label={groupLabel(c, group)}
                    selected={ids.includes(group.id)}
                    disabled={locked || (full && !ids.includes(group.id))}
                    onPress={() => onChange(toggleGroup(ids, group.id))}
                  />
                ))}
              </Group>
            )}
            {full ? <Note>{t.groupsMax}</Note> : null}
            {offGroups(ids, all).length > 0 ? <Note>{t.groupOffNote}</Note> : null}
          </>
        )}
      </Loaded>
    </View>
  );
}
