/*
 * Lists the courses of a proposal with their times and dishes, looking the dishes up by index in
 * the full list.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ServingProposal } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { DishLine } from "./DishLine";
import { servingCopy } from "./servingCopy";
import type { ServingItem } from "./servingItems";
import { servingMoment } from "./servingMoment";

type ServingCoursesProps = { proposal: ServingProposal; items: ServingItem[]; locale: Locale };

/** Which dishes come when. The numbers are those of the whole list, so that the kitchen finds them there. */
export function ServingCourses({ proposal, items, locale }: ServingCoursesProps) {
  // Without courses the result is undefined, and React draws nothing.
  return proposal.courses?.map((course, position) => {
    const number = position + 1;
    return (
      <View key={number} style={styles.course}>
        <Text style={textStyle("meta", colors.ink, "600")}>
          {`${servingCopy[locale].course} ${number}: ${servingMoment(course.serving_at, locale)}`}
        </Text>
        {course.item_indices.map((index, place) => {
          // index points into items, place into the course's own arrays. With item_indices [0, 2]
          // and item_quantities [2, 4], the lines are numbered 1 and 3 and show 2 and 4 portions.
          // A missing quantity falls back to the dish's whole one, and a missing dish gives an
          // empty name.
          const item = items[index];
          return (
            <DishLine
              key={index}
              number={index + 1}
              name={item?.name ?? ""}
              portions={course.item_quantities?.[place] ?? item?.quantity ?? ""}
              modifiers={item?.modifiers ?? []}
              locale={locale}
            />
          );
        })}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  course: { gap: spacing.xs / 2, paddingLeft: spacing.md, borderLeftWidth: 2, borderLeftColor: colors.subtle },
});
