/*
 * Lists products that became dearer, and under each the dishes it affects with their food cost
 * before and after. For someone who may set prices a dish has a button with the suggested price,
 * which hands the dish to the parent; the parent opens the sheet and later returns the id in
 * `priced`. Nothing is saved here.
 */
import { Text, View } from "react-native";
import type { PriceRise } from "../../../core/api/reports/stockAnalytics";
import { labelOf } from "../../../core/format/labelOf";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { CardName } from "../../kit/parts/CardName";
import { Lines } from "../../kit/parts/Lines";
import { Tag } from "../../kit/parts/Tag";
import { helpOf } from "../../kit/states/help";
import type { DearerDish } from "../quick/PriceSheet";

type Pricing = {
  frame: AnalyticsFrame;
  /** the dishes whose price was set from here */
  priced: readonly string[];
  /** null for who may not set prices */
  onPrice: ((dish: DearerDish) => void) | null;
};

/**
 * The rest object keeps `frame`, `priced` and `onPrice` together, so they pass unchanged to each
 * `Rise`.
 */
export function PricesCard({ rises, ...pricing }: Pricing & { rises: readonly PriceRise[] }) {
  const { frame } = pricing;
  return (
    <Card testID="analytics-prices">
      <CardHead icon="undo" title={frame.words.stock.prices} help={helpOf(frame, "prices")} />
      {rises.map((rise) => (
        <Rise key={rise.item_id} rise={rise} {...pricing} />
      ))}
    </Card>
  );
}

function Rise({ frame, rise, priced, onPrice }: Pricing & { rise: PriceRise }) {
  const { stock, units } = frame.words;
  const { item_id, name, from_minor, to_minor, unit, percent, day } = rise;
  // The priced test comes before the permission test, so a dish that was just priced shows its tag
  // in place of the button. Ids are compared across products: a dish listed under two rises is
  // marked in both.
  const action = (dish: DearerDish) => {
    const price = money(dish.suggested_minor);
    if (priced.includes(dish.item_id)) {
      return <Tag tone="done" text={stock.priced} testID={`analytics-priced-${dish.item_id}`} />;
    }
    if (!onPrice) return null;
    return (
      <QuietButton
        small
        label={stock.priceAct(price)}
        said={stock.priceActOf(price, dish.name)}
        onPress={() => onPrice(dish)}
        testID={`analytics-price-${dish.item_id}`}
      />
    );
  };
  // The suggested price is already on the button, so it is added as a second line only for those
  // who get no button.
  const sub = (dish: DearerDish) => {
    const shares = stock.priceDish(dish.before_percent, dish.after_percent);
    return onPrice ? shares : `${shares}\n${stock.priceBack(money(dish.suggested_minor))}`;
  };
  return (
    <View testID={`analytics-price-rise-${item_id}`}>
      <CardName strong frame={frame} kind="product" id={item_id} name={name} />
      <Text style={kit.meta}>
        {stock.priceLine(money(from_minor), money(to_minor), labelOf(units, unit), percent, day)}
      </Text>
      <Lines
        rows={rise.dishes}
        line={(dish) => ({
          name: <CardName frame={frame} kind="dish" id={dish.item_id} name={dish.name} />,
          sub: sub(dish),
          right: action(dish),
        })}
      />
    </View>
  );
}
