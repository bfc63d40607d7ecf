/*
 * Draws a wrapping group of pills from a list and hands the id of the pressed one to the caller,
 * which keeps the choice and passes it back as `chosen`.
 */
import { StyleSheet, View } from "react-native";
import { Pill } from "../../../ui/fields/Pill";
import { shadows } from "../../../ui/tokens";
import { kit } from "../kit";

export type ChipItem<Id extends string = string> = { id: Id; label: string; disabled?: boolean };

type ChipsProps<Id extends string> = {
  label: string;
  items: readonly ChipItem<Id>[];
  /**
   * null leaves each pill unselected.
   */
  chosen: Id | null;
  onChoose: (id: Id) => void;
  testID?: string;
};

/**
 * Ids serve as React keys, so they must differ within `items`. With testID "sort" the pill of id
 * "name" gets "sort-name".
 */
export function Chips<Id extends string>({ label, items, chosen, onChoose, testID }: ChipsProps<Id>) {
  return (
    <View role="group" accessibilityLabel={label} testID={testID} style={kit.wrapRow}>
      {items.map(({ id, ...chip }) => (
        <Pill
          key={id}
          {...chip}
          selected={id === chosen}
          onPress={() => onChoose(id)}
          testID={testID && `${testID}-${id}`}
          style={styles.chip}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ chip: { maxWidth: "100%", ...shadows.card } });
