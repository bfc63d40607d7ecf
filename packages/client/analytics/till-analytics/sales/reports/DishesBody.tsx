/*
 * Shows the dishes report in up to four views over one answer, so a change of view or order needs
 * no request. The state holds what the user chose, while the view and the order in use are worked
 * out at each draw from what the answer can offer. The ranking and the wording of a dish come from
 * reportRules, and CostCard stands beside the list in the dishes view.
 */
import { useState } from "react";
import { Text } from "react-native";
import type { DishesReport } from "../../../../core/api/reports/salesAnalytics";
import { dotted } from "../../../../core/format/joined";
import { count, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { QuietButton } from "../../../kit/parts/buttons";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardName } from "../../../kit/parts/CardName";
import { Chips } from "../../../kit/parts/Chips";
import { Lines } from "../../../kit/parts/Lines";
import { MenuView } from "./MenuView";
import { type DishSort, dishLines, soldLine, sortedDishes } from "./reportRules";

/**
 * The order here is the order of the chips, and the ids are also the keys of their labels.
 */
const VIEWS = ["dishes", "categories", "menu", "options"] as const;
const SORTS = ["sold", "revenue", "profit"] as const;
const FIRST_DISHES = 10;

type Props = { frame: AnalyticsFrame; answer: DishesReport };

export function DishesBody({ frame, answer }: Props) {
  const { words } = frame;
  const texts = words.dishes;
  const [chosenView, setView] = useState<(typeof VIEWS)[number]>("dishes");
  const [chosenSort, setSort] = useState<DishSort>("sold");
  // Stays true once pressed, through changes of view, order and answer, until the body unmounts.
  const [all, setAll] = useState(false);

  const dishes = answer.dishes ?? [];
  // One dish with a profit is enough, and a profit of zero counts, since only null and undefined
  // are passed over. It decides three things: whether profit can be sorted by, what `dishLines`
  // writes, and whether the note on uncosted dishes may show.
  const costed = dishes.some(({ profit_minor }) => profit_minor != null);
  // A `menu_ready` of false still offers the view; only a missing value hides it.
  const views = VIEWS.filter((id) => id !== "menu" || answer.menu_ready != null);
  const sorts = SORTS.filter((id) => id !== "profit" || costed);
  // The state is not corrected when a choice falls away. If "profit" is chosen and the next answer
  // has no costs, the list goes by "sold", and it returns to "profit" once costs are there again.
  // The same holds for the menu view.
  const view = views.includes(chosenView) ? chosenView : "dishes";
  const sort = sorts.includes(chosenSort) ? chosenSort : "sold";

  // Sorting comes before the cut, so the first ten are the top of the chosen order and not ten
  // dishes sorted among themselves. With 12 dishes the button shows and names 12; with exactly 10
  // there is none. An undefined end makes `slice` give the whole list.
  return (
    <>
      <Chips
        label={texts.viewLabel}
        items={views.map((id) => ({ id, label: texts.views[id] }))}
        chosen={view}
        onChoose={setView}
        testID="analytics-dishes-view"
      />
      {view === "dishes" ? (
        <CardGrid>
          <Card testID="analytics-dishes-list">
            {dishes.length > 0 ? (
              <Chips
                label={texts.sortLabel}
                items={sorts.map((id) => ({ id, label: texts.sorts[id] }))}
                chosen={sort}
                onChoose={setSort}
                testID="analytics-dishes-sort"
              />
            ) : null}
            <Lines
              rows={sortedDishes(dishes, sort).slice(0, all ? undefined : FIRST_DISHES)}
              none={texts.none}
              line={(dish, position) => ({
                rank: position,
                name: <CardName frame={frame} kind="dish" id={dish.item_id} name={dish.name} />,
                sub: dishLines(words, dish, costed).join("\n"),
                testID: `analytics-dish-${position}`,
              })}
            />
            {dishes.length > FIRST_DISHES && !all ? (
              <QuietButton
                label={words.showAll(dishes.length)}
                onPress={() => setAll(true)}
                testID="analytics-dishes-all"
              />
            ) : null}
            {costed && answer.uncosted ? (
              <Text style={kit.meta} testID="analytics-dishes-uncosted">
                {texts.noCardNote(answer.uncosted)}
              </Text>
            ) : null}
          </Card>
          <CostCard frame={frame} answer={answer} />
        </CardGrid>
      ) : null}
      {view === "categories" ? (
        <Card testID="analytics-dishes-categories">
          <Lines
            rows={answer.categories}
            none={texts.none}
            line={(category) => ({
              title: category.name ?? texts.noCategory,
              value: texts.share(category.share_percent),
              sub: dotted(
                soldLine(words, category),
                category.profit_minor != null && texts.categoryProfit(money(category.profit_minor)),
              ),
            })}
          />
        </Card>
      ) : null}
      {view === "menu" ? <MenuView frame={frame} answer={answer} /> : null}
      {view === "options" ? (
        <Card testID="analytics-dishes-options">
          <Lines
            rows={answer.options}
            none={texts.optionsNone}
            line={({ name, quantity, revenue_minor }) => ({
              title: name,
              value: texts.optionLine(words.times(quantity, count(quantity)), money(revenue_minor)),
            })}
          />
        </Card>
      ) : null}
    </>
  );
}

/**
 * Without a cost there are two cases: a venue that has no stock available gets a note about it,
 * and one that has it gets nothing.
 */
function CostCard({ frame: { venue, words }, answer: { cost } }: Props) {
  const texts = words.dishes;
  if (!cost) {
    return venue.stockAvailable ? null : (
      <Text style={kit.meta} testID="analytics-dishes-stock-off">
        {texts.stockOff}
      </Text>
    );
  }
  // The percent may be missing although both sums are there, and the text then leaves the share
  // out. A margin of 0 percent is still told, as the test is for null and not for zero.
  const spent = money(cost.cost_minor);
  const left = money(cost.margin_minor);
  return (
    <Card testID="analytics-dishes-cost">
      <Text style={kit.body}>
        {cost.margin_percent == null ? texts.cost(spent, left) : texts.costShare(spent, left, cost.margin_percent)}
      </Text>
      <Text style={kit.meta}>{texts.costNote}</Text>
    </Card>
  );
}
