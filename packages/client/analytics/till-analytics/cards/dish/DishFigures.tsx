/*
 * Shows a dish's key figures: price and status tags, portions sold, revenue and, where the answer
 * has them, profit, food cost and place in the menu. It holds no state; the stop button just calls
 * onStop, and the page above opens the sheet.
 */
import { Text, View } from "react-native";
import type { DishCard } from "../../../../core/api/reports/itemCards";
import { Stat } from "../../../kit/figures/Stat";
import { decimal, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { QuietButton } from "../../../kit/parts/buttons";
import { Card } from "../../../kit/parts/Card";
import { Tag } from "../../../kit/parts/Tag";
import { classText, portionsText } from "../cardWording";
import { cardsWords } from "../copy/cardsCopy";

export function DishFigures({ frame, data, onStop }: { frame: AnalyticsFrame; data: DishCard; onStop: () => void }) {
  const { venue, locale } = frame;
  const texts = cardsWords(frame).dish;
  const { name, category, price_minor, stopped, in_menu, profit_minor, food_cost_percent, refunded } = data;
  // Testing for null rather than truthiness keeps a price of 0 on the card.
  const price = price_minor == null ? null : money(price_minor);
  // What counts is whether menu_ready is present, not its value: false still shows profit, food
  // cost and menu place, while null or undefined hides all three.
  const costed = data.menu_ready != null;
  // in_menu is compared with false so that an answer without the field isn't tagged as off the
  // menu. The stop button needs it to be true, so an unknown value gives neither tag nor button.
  // The button also needs an enabled editor, the "venue" permission and a dish that isn't stopped
  // already.
  return (
    <Card testID="analytics-dish-card">
      {price || stopped || in_menu === false ? (
        <View style={kit.wrapRow}>
          {price ? <Text style={kit.meta}>{category ? texts.sub(category, price) : price}</Text> : null}
          {stopped ? <Tag tone="warn" text={texts.stopped} testID="analytics-dish-stopped" /> : null}
          {in_menu === false ? <Tag text={texts.noMenu} testID="analytics-dish-no-menu" /> : null}
        </View>
      ) : null}
      <View style={kit.stats}>
        <Stat roomy label={texts.sold} value={portionsText(frame, data.quantity)} testID="analytics-dish-sold" />
        <Stat roomy label={texts.revenue} value={money(data.revenue_minor ?? 0)} testID="analytics-dish-revenue" />
        {costed ? (
          <>
            <Stat
              roomy
              label={texts.profit}
              value={profit_minor == null ? texts.noCard : money(profit_minor)}
              testID="analytics-dish-profit"
            />
            <Stat
              roomy
              label={texts.foodCost}
              value={food_cost_percent == null ? texts.noCard : `${decimal(food_cost_percent, locale)}%`}
              testID="analytics-dish-food-cost"
            />
          </>
        ) : null}
      </View>
      {refunded ? <Text style={kit.meta}>{texts.refunded(refunded)}</Text> : null}
      {costed ? (
        <Text testID="analytics-dish-class" style={kit.body}>
          <Text style={kit.strong}>{`${texts.inMenu}: `}</Text>
          {classText(frame, data)}
        </Text>
      ) : null}
      {venue.editorEnabled && venue.can("venue") && in_menu && !stopped ? (
        <View style={kit.wrapRow}>
          <QuietButton
            small
            label={texts.stop}
            said={texts.stopOf(name ?? "")}
            onPress={onStop}
            testID="analytics-dish-stop"
          />
        </View>
      ) : null}
    </Card>
  );
}
