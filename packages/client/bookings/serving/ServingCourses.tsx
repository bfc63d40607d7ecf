import { StyleSheet, Text, View } from "react-native";
import type { CompositionItem, ServingProposal } from "../../core/api/preorders";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/NoteText";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { preorderCopy } from "../preorderCopy";
import { servingMoment } from "./servingMoment";

const courseWord: Record<Locale, string> = { ru: "Подача", kk: "Ұсыну", en: "Course" };

type ServingCoursesProps = { proposal: ServingProposal; items: CompositionItem[]; locale: Locale };

/** Which dishes come when. The numbers are those of the whole list, so that the kitchen finds them there. */
export function ServingCourses({ proposal, items, locale }: ServingCoursesProps) {
  const { perPortion } = preorderCopy[locale];
  return proposal.courses?.map((course, position) => {
    const number = position + 1;
    return (
      <View key={number} style={styles.course}>
        <Text style={textStyle("meta", colors.ink, "600")}>
          {`${courseWord[locale]} ${number}: ${servingMoment(course.serving_at, locale)}`}
        </Text>
        {course.item_indices.map((index, place) => {
          const item = items[index];
          const portions = course.item_quantities?.[place] ?? item?.quantity ?? "";
          return (
            <View key={index}>
              <Text style={textStyle("meta")}>{`${index + 1}. ${item?.name ?? ""} × ${portions}`}</Text>
              {item?.modifiers.map((modifier) => (
                <NoteText key={modifier} style={styles.modifier}>{`${modifier} ${perPortion}`}</NoteText>
              ))}
            </View>
          );
        })}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  course: { gap: spacing.xs / 2, paddingLeft: spacing.md, borderLeftWidth: 2, borderLeftColor: colors.subtle },
  modifier: { paddingLeft: spacing.lg },
});
