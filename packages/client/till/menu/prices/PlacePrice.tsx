/*
 * Lets the user choose between the menu price and this place's own price for a dish, with a field
 * for the amount when it is the place's own. The component keeps no state: each press or keystroke
 * hands a whole new draft to onChange, and the parent passes it back in.
 */
import { View } from "react-native";
import type { TillMenuItem } from "../../../core/api/ownTill/tillCatalogue";
import type { TabProps } from "../../kit/context";
import { FieldNote, Group, kit, RadioRow, TextField } from "../../kit/kit";
import { priceText } from "../../kit/tillFormats";
import { draftPrice, type PriceDraft } from "./priceDraft";
import { tillSetupPricesCopy } from "./tillSetupPricesCopy";

type PlacePriceProps = TabProps & {
  item: TillMenuItem;
  /** while own prices are off, one can only be given up */
  enabled: boolean;
  /**
   * Switching to the menu price leaves the text in the draft, so switching back brings the typed
   * amount up again.
   */
  draft: PriceDraft;
  locked: boolean;
  onChange: (draft: PriceDraft) => void;
};

export function PlacePrice({ ctx, item, enabled, draft, locked, onChange }: PlacePriceProps) {
  const t = tillSetupPricesCopy[ctx.locale];
  // Null when the menu has no price, which picks a label of its own below.
  const menuPrice = priceText(item.menu_price_minor, ctx.locale);
  return (
    <View style={kit.group}>
      <Group kind="radio" label={t.title}>
        <RadioRow
          label={menuPrice === null ? t.asMenuNone : t.asMenu(menuPrice)}
          checked={!draft.own}
          disabled={locked}
          onPress={() => onChange({ ...draft, own: false })}
        />
        <RadioRow
          label={t.own}
          checked={draft.own}
          disabled={locked || !enabled}
          onPress={() => onChange({ ...draft, own: true })}
        />
      </Group>
      {draft.own ? (
        <TextField
          label={t.field}
          value={draft.text}
          onChangeText={(text) => onChange({ ...draft, text })}
          maxLength={9}
          keyboardType="number-pad"
          editable={!locked && enabled}
        />
      ) : null}
      <FieldNote problem={draftPrice(draft) === "invalid" && t.invalid} hint={enabled ? t.hint : t.off} />
    </View>
  );
}
