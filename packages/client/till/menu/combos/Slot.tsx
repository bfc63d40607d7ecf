/*
 * Draws one slot of a combo: the chosen dishes with links to put one first or take it out, then a
 * search with dishes to add. The order of `slot` carries meaning, as its first id is the default,
 * so each action builds a new list and hands it to `onChange`. The search text is the only state
 * here.
 */
import { type Ref, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TillMenuItem } from "../../../core/api/ownTill/tillCatalogue";
import { joined } from "../../../core/format/joined";
import { heading } from "../../../ui/a11y";
import { colors, radii, spacing } from "../../../ui/tokens";
import type { TabProps } from "../../kit/context";
import { tillSetupComboCopy } from "../../kit/copy/tillSetupComboCopy";
import { kit, LinkAction, Note, TextField } from "../../kit/kit";
import { nameMatches } from "../dishList";
import { COMBO_LIMITS, dishName } from "./comboDraft";

type SlotProps = TabProps & {
  titleRef: Ref<Text>;
  number: number;
  /**
   * Ids in order of choice. It may be empty, as a newly added slot is.
   */
  slot: string[];
  items: TillMenuItem[];
  candidates: TillMenuItem[];
  locked: boolean;
  /**
   * When false, the search and the offers are gone, while the chosen dishes keep their links.
   */
  enabled: boolean;
  onChange: (ids: string[]) => void;
  onRemove: () => void;
};

/** One place of a combo. With several dishes it is a choice, and the first is the default. */
export function Slot(props: SlotProps) {
  const { ctx, titleRef, number, slot, items, candidates, locked, enabled, onChange, onRemove } = props;
  const t = tillSetupComboCopy[ctx.locale];
  // Lives as long as the slot's key stays the same, and is not cleared by adding a dish, so
  // several matches can be added one after another.
  const [search, setSearch] = useState("");
  // One dish is no choice, so it gets no mark as the default; the mark appears on the first from
  // two dishes on.
  const choice = slot.length > 1;
  const title = t.slot(number, choice);
  // Matches first and cuts afterwards: a dish beyond the limit in the full list can still be
  // reached by typing its name.
  const offered = candidates.filter((item) => nameMatches(item, search)).slice(0, COMBO_LIMITS.offered);

  return (
    <View role="group" aria-label={title} style={kit.item}>
      <View style={kit.itemRow}>
        <Text ref={titleRef} {...heading(3)} style={[kit.subTitle, styles.grows]}>
          {title}
        </Text>
        <LinkAction danger label={t.removeSlot(number)} disabled={locked} onPress={onRemove} />
      </View>
      {slot.map((id, index) => {
        // Looked up among all the dishes of the menu, not the candidates, which serve just for
        // adding.
        const name = dishName(items, id);
        // Serves both links. From a, b, c, putting c first gives c, a, b, and removing it gives a,
        // b; the others keep their order.
        const others = slot.filter((each) => each !== id);
        return (
          <View key={id} style={[kit.itemRow, styles.chosen]}>
            <Text style={[kit.itemTitle, styles.grows]}>{joined([name, choice && index === 0 && t.byDefault])}</Text>
            <View style={kit.actions}>
              {index > 0 ? (
                <LinkAction
                  label={t.first}
                  accessibilityLabel={t.firstOf(name, number)}
                  disabled={locked}
                  onPress={() => onChange([id, ...others])}
                />
              ) : null}
              <LinkAction
                danger
                label={t.remove}
                accessibilityLabel={t.removeOf(name, number)}
                disabled={locked}
                onPress={() => onChange(others)}
              />
            </View>
          </View>
        );
      })}
      {!enabled ? null : slot.length >= COMBO_LIMITS.dishes ? (
        <Note>{t.full}</Note>
      ) : (
        <>
          <TextField
            label={t.search(number)}
            value={search}
            onChangeText={setSearch}
            autoCorrect={false}
            editable={!locked}
          />
          {offered.length === 0 ? <Note>{t.noMatch}</Note> : null}
          <View style={kit.actions}>
            {offered.map(({ item_id, name }) => (
              <LinkAction
                key={item_id}
                icon="plus"
                label={t.addTo(name)}
                accessibilityLabel={t.addToOf(name, number)}
                disabled={locked}
                onPress={() => onChange([...slot, item_id])}
                style={kit.selfStart}
              />
            ))}
          </View>
        </>
      )}
    </View>
  );
}

/**
 * `grows` lets a name take the free width beside its links and give way when there is little.
 */
const styles = StyleSheet.create({
  grows: { flexGrow: 1, flexShrink: 1, flexBasis: 110 },
  chosen: {
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: radii.control,
    backgroundColor: colors.accentPale,
  },
});
