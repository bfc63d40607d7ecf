/*
 * Lists counts of guests' interest in three groups, from being seen to intent, each with its
 * change against the previous period where one can be given. Measured days decide whether a count
 * is shown at all, and both periods must be measured in full for a comparison; both questions are
 * settled once, before the rows are drawn. A foldable part at the end explains the counting.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { accessibleState, heading } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { formStyles } from "../../ui/formStyles";
import { AppIcon } from "../../ui/icons/AppIcon";
import { PartialCountNote } from "../../ui/text/PartialCountNote";
import { Surface } from "../../ui/text/Surface";
import { radii, spacing, textStyle } from "../../ui/tokens";
import { changeLine, interestPhrase, isComparable, type VenueInterest } from "./reportRules";
import { reportStyles as text } from "./reportStyles";
import type { ReportCopy } from "./vorodazeReportCopy";

/**
 * Promoted impressions are a part of impressions and not a row of their own, so the type keeps
 * them out; they show as an extra line under impressions.
 */
type Count = Exclude<keyof VenueInterest["current"], "impressions_promoted">;
type InterestRow = [count: Count, label: string, hint?: string];

/**
 * Groups and rows appear in this order. The title serves as a React key, so titles must differ
 * within a language.
 */
const groupsOf = (copy: ReportCopy): [title: string, rows: InterestRow[]][] => [
  [copy.groupSeen, [["impressions", copy.impressions, copy.impressionsHint]]],
  [
    copy.groupInterest,
    [
      ["place_opened", copy.placeOpened, copy.placeOpenedHint],
      ["menu", copy.menu],
      ["saved", copy.saved],
    ],
  ],
  [
    copy.groupIntent,
    [
      ["cart", copy.cart],
      ["booking_form", copy.bookingForm, copy.bookingFormHint],
      ["route", copy.route],
      ["call", copy.call],
    ],
  ],
];

type InterestCardProps = { interest: VenueInterest; days: number; copy: ReportCopy; partial: boolean };

export function InterestCard({ interest, days, copy, partial }: InterestCardProps) {
  const [explains, setExplains] = useState(false);
  const { current, previous } = interest;
  // Without a measured day a count means unknown, not zero, so the rows print a dash.
  const measured = interest.measured_days > 0;
  // For a period of 7 days, both it and the previous one need 7 measured days; 7 against 3 gives
  // no change lines.
  const comparable = isComparable(interest, days);
  // False when nothing was measured; false and 0 both leave the extra line out.
  const promoted = measured && current.impressions_promoted;

  // The note on incomplete impressions takes precedence over the comparison and shows even where
  // the periods can't be compared. Other rows get a change line or nothing.
  const change = (count: Count) => {
    if (count === "impressions" && partial) return <PartialCountNote text={copy.impressionsPartial} />;
    return comparable ? <Text style={text.change}>{changeLine(copy, current[count], previous?.[count])}</Text> : null;
  };
  return (
    <Surface title={copy.interestTitle} testID="vorodaze-interest">
      <Text style={text.plate}>{interestPhrase(copy, interest, days)}</Text>
      <View style={styles.groups}>
        {groupsOf(copy).map(([title, rows]) => (
          <View key={title} style={styles.group}>
            <Text {...heading(3)} style={formStyles.groupLabel}>
              {title}
            </Text>
            {rows.map(([count, label, hint]) => (
              <View key={count} accessible style={[text.lines, text.ruled]}>
                <View style={text.row}>
                  <Text style={[text.body, text.grow]}>{label}</Text>
                  <Text style={text.strong}>{measured ? current[count] : "—"}</Text>
                </View>
                {count === "impressions" && promoted ? (
                  <Text style={text.hint}>{copy.promotedPart(promoted)}</Text>
                ) : null}
                {change(count)}
                {hint ? <Text style={text.hint}>{hint}</Text> : null}
              </View>
            ))}
          </View>
        ))}
      </View>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={copy.howTitle}
        {...accessibleState({ expanded: explains })}
        onPress={() => setExplains(!explains)}
        style={styles.how}
      >
        <Text style={textStyle("button")}>{copy.howTitle}</Text>
        <AppIcon name={explains ? "chevron-up" : "chevron-down"} size={20} />
      </FocusPressable>
      {explains
        ? [copy.howImpressions, copy.howActions, copy.howDays].map((line) => (
            <Text key={line} style={text.hint}>
              {line}
            </Text>
          ))
        : null}
    </Surface>
  );
}

const styles = StyleSheet.create({
  groups: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xxl },
  group: { flexGrow: 1, flexShrink: 1, flexBasis: 240, gap: spacing.md },
  how: {
    minHeight: 44,
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    marginLeft: -2,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
});
