/*
 * Splits the dishes among four tinted boxes by their menu_class and lists the dishes with falling
 * sales in a card beneath. MenuView filters the dish list once per class and hands each part to a
 * Quadrant, which keeps the order of the answer. The boxes wait for menu_ready; the falling card
 * doesn't depend on it.
 */
import { StyleSheet, Text, View } from "react-native";
import type { DishesReport, MenuClass } from "../../../../core/api/reports/salesAnalytics";
import { heading } from "../../../../ui/a11y";
import { colors, radii, spacing } from "../../../../ui/tokens";
import { count } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardHead } from "../../../kit/parts/CardHead";
import { CardName } from "../../../kit/parts/CardName";
import { Empty } from "../../../kit/parts/Empty";
import { Lines } from "../../../kit/parts/Lines";
import { Tag } from "../../../kit/parts/Tag";
import type { ReportDish } from "./reportRules";

/**
 * The order here is the order on screen: with two boxes to a line, star and plow stand above
 * puzzle and dog. The compiler doesn't ask for completeness here, so a new class has to be added
 * by hand, or its dishes appear in no box.
 */
const CLASSES = ["star", "plow", "puzzle", "dog"] as const;
/**
 * The Record type makes the compiler demand a fill for each MenuClass.
 */
const FILLS: Record<MenuClass, string> = {
  star: colors.accentPale,
  plow: colors.warningSoft,
  puzzle: colors.sky,
  dog: colors.background,
};

export function MenuView({
  frame,
  answer: { dishes, menu_ready, falling },
}: {
  frame: AnalyticsFrame;
  answer: DishesReport;
}) {
  const { dishes: texts, portions } = frame.words;
  // A missing falling list and an empty one are different news: the first takes the text
  // fallingNone, the second noFalling. A missing dish list counts as empty, so the boxes are still
  // drawn.
  return (
    <>
      <Card testID="analytics-dishes-menu">
        <Text style={kit.meta}>{texts.matrixLead}</Text>
        {menu_ready ? (
          <View style={styles.quadrants}>
            {CLASSES.map((menuClass) => (
              <Quadrant
                key={menuClass}
                frame={frame}
                menuClass={menuClass}
                dishes={(dishes ?? []).filter((dish) => dish.menu_class === menuClass)}
              />
            ))}
          </View>
        ) : (
          <Empty text={texts.few} testID="analytics-menu-few" />
        )}
      </Card>
      <Card testID="analytics-dishes-falling">
        <CardHead title={texts.falling} />
        <Lines
          rows={falling}
          none={falling ? texts.noFalling : texts.fallingNone}
          line={({ item_id, name, quantity, previous }) => ({
            name: <CardName frame={frame} kind="dish" id={item_id} name={name} />,
            value: texts.fallingLine(portions(quantity, count(quantity)), count(previous)),
          })}
        />
      </Card>
    </>
  );
}

/**
 * A class without dishes keeps its box, with a 0 in the tag and a text in place of the names, so
 * the square stays whole.
 */
function Quadrant({ frame, menuClass, dishes }: { frame: AnalyticsFrame; menuClass: MenuClass; dishes: ReportDish[] }) {
  const { classes, classNone } = frame.words.dishes;
  return (
    <View testID={`analytics-menu-${menuClass}`} style={[styles.quadrant, { backgroundColor: FILLS[menuClass] }]}>
      <View style={styles.head}>
        <Text {...heading(2)} style={[kit.strong, kit.grow]}>
          {classes[menuClass].title}
        </Text>
        <Tag text={String(dishes.length)} />
      </View>
      <Text style={kit.meta}>{classes[menuClass].advice}</Text>
      <View style={styles.names}>
        {dishes.map(({ item_id, name }) => (
          <CardName key={item_id} frame={frame} kind="dish" id={item_id} name={name} />
        ))}
        {dishes.length === 0 ? <Text style={kit.meta}>{classNone}</Text> : null}
      </View>
    </View>
  );
}

/**
 * The minimum of 40% stops a third box, since three would need 120% of the line. The basis of 260
 * decides between one and two: a width of 500 can't hold 260 + 260, so the boxes stack, while 1000
 * holds two, which then grow to fill the line.
 */
const styles = StyleSheet.create({
  quadrants: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  // Never three to a line: the four make a square.
  quadrant: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 260,
    minWidth: "40%",
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: radii.control,
  },
  head: { flexDirection: "row", alignItems: "flex-start", gap: spacing.sm },
  names: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.lg },
});
