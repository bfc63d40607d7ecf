/*
 * Draws the lists that stand beside a dish's figures: what it is made of, who sells it and what is
 * bought with it. Each takes a block that the page has already picked out of the answer and
 * checked for access, and the names in the rows can lead on to other cards.
 */
import { Text } from "react-native";
import type { DishCard } from "../../../../core/api/reports/itemCards";
import { money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardHead } from "../../../kit/parts/CardHead";
import { CardName } from "../../../kit/parts/CardName";
import { Empty } from "../../../kit/parts/Empty";
import { Lines } from "../../../kit/parts/Lines";
import { Tag } from "../../../kit/parts/Tag";
import { lasts, quantity } from "../../stock/stockWording";
import { portionsText } from "../cardWording";
import { cardsWords } from "../copy/cardsCopy";

/**
 * Below this many counted days the pairs card tells how many there are: 27 shows the note, 28 or a
 * missing count doesn't.
 */
const PAIR_DAYS = 28;

/**
 * Takes null and undefined off a field of the answer, so the caller has to check the block before
 * passing it.
 */
type Part<K extends keyof DishCard> = NonNullable<DishCard[K]>;

/**
 * An ingredient without a state counts as switched off: its id is withheld so that the name opens
 * no card, and a fixed tag replaces the one that tells how long the stock lasts.
 */
export function Recipe({ frame, lines }: { frame: AnalyticsFrame; lines: Part<"recipe">["lines"] }) {
  const texts = cardsWords(frame).dish;
  return (
    <Card testID="analytics-dish-recipe">
      <CardHead icon="leaf" title={texts.recipe} />
      <Lines
        rows={lines}
        none={texts.noRecipe}
        noneID="analytics-dish-no-recipe"
        line={({ item_id, name, unit, per_portion_milli, state, days_left }, position) => ({
          name: <CardName frame={frame} kind="product" id={state ? item_id : null} name={name} />,
          sub: texts.perPortion(quantity(frame, per_portion_milli, unit)),
          right: state ? <Tag {...lasts(frame, { state, days_left })} /> : <Tag text={texts.switchedOff} />,
          testID: `analytics-recipe-${position}`,
        })}
      />
    </Card>
  );
}

/**
 * Sales without a staff name are listed under the noWaiter text. The row's quantity is renamed to
 * portions because quantity is already the imported formatter.
 */
export function Sellers({ frame, lines }: { frame: AnalyticsFrame; lines: Part<"sellers">["lines"] }) {
  const texts = cardsWords(frame).dish;
  return (
    <Card testID="analytics-dish-sellers">
      <CardHead icon="profile" title={texts.sellers} />
      <Lines
        rows={lines}
        none={frame.words.dishes.none}
        line={({ staff_id, name, revenue_minor, quantity: portions }, position) => ({
          name: <CardName frame={frame} kind="staff" id={staff_id} name={name ?? texts.noWaiter} />,
          sub: money(revenue_minor),
          value: portionsText(frame, portions),
          testID: `analytics-seller-${position}`,
        })}
      />
    </Card>
  );
}

/**
 * Until ready is true the pairs are ignored, even if present, and the number of checks so far is
 * told instead, 0 if missing. The note on counted days doesn't depend on ready, so it can stand
 * under a list of pairs too.
 */
export function Together({ frame, together }: { frame: AnalyticsFrame; together: Part<"together"> }) {
  const texts = cardsWords(frame).dish;
  const { ready, pairs, checks, counted_days: days } = together;
  return (
    <Card testID="analytics-dish-together">
      <CardHead icon="restaurant" title={texts.together} />
      {ready ? (
        <Lines
          rows={pairs}
          none={texts.togetherNone}
          line={({ item_id, name, of_ten }, position) => ({
            name: <CardName frame={frame} kind="dish" id={item_id} name={name} />,
            value: texts.ofTen(of_ten),
            testID: `analytics-pair-${position}`,
          })}
        />
      ) : (
        <Empty text={texts.togetherSoon(checks ?? 0)} testID="analytics-dish-together-soon" />
      )}
      {days != null && days < PAIR_DAYS ? <Text style={kit.meta}>{texts.togetherDays(days)}</Text> : null}
      <Text style={kit.meta}>{texts.togetherNote}</Text>
    </Card>
  );
}
