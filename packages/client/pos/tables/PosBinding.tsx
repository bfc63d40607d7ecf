/*
 * Offers the POS tables that a table may still be bound to, as one group of radio rows. The choice
 * is not kept here: chosen comes in from the caller, and a press goes out through onChoose. When
 * nothing is left to offer, a warning stands in place of the group.
 */
import { Text, View } from "react-native";
import { restaurantTablesCopy } from "../../bookings/tables/restaurantTablesCopy";
import type { PosTableList } from "../../core/api/pos";
import type { RestaurantTable } from "../../core/api/tables";
import { useI18n } from "../../core/i18n/I18nProvider";
import { heading } from "../../ui/a11y";
import { kit, Note, RadioRow } from "../kit";
import { boundKeys } from "./tableDraft";

type PosBindingProps = {
  pos: PosTableList;
  tables: RestaurantTable[];
  chosen: string | null;
  disabled: boolean;
  /**
   * Shaped like a part of the form's draft, so TableForm can hand over its own setter as it is.
   */
  onChoose: (choice: { posKey: string }) => void;
};

/** The tables of the POS connection that have no table in the directory yet. */
export function PosBinding({ pos, tables, chosen, disabled, onChoose }: PosBindingProps) {
  const copy = restaurantTablesCopy[useI18n().locale];
  // Bound keys are looked up for this provider. With POS keys 1, 2 and 3 and key 2 bound, free
  // holds 1 and 3.
  const bound = boundKeys(tables, pos.provider);
  const free = pos.tables.filter(({ key }) => !bound.has(key));
  return (
    <View style={kit.group}>
      <Text {...heading(3)} style={kit.subTitle}>
        {copy.pos}
      </Text>
      <Note>{copy.posHelp}</Note>
      {free.length === 0 ? (
        <Note tone="warn">{copy.allMapped}</Note>
      ) : (
        <View role="radiogroup" accessibilityLabel={copy.pos}>
          {free.map(({ key, label }) => (
            <RadioRow
              key={key}
              label={label || key}
              accessibilityLabel={`${copy.pos}: ${label || key}`}
              checked={key === chosen}
              disabled={disabled}
              onPress={() => onChoose({ posKey: key })}
            />
          ))}
        </View>
      )}
    </View>
  );
}
