/*
 * Shows the periods one can pick as a radio group in a sheet. The options are worked out from
 * `today`, each press hands its span to the parent, and the parent closes the sheet; nothing is
 * remembered here.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { Day } from "../../../core/api/common";
import { spacing } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../frame";
import { kit } from "../kit";
import { Sheet } from "../parts/Sheet";
import { PeriodOption } from "./PeriodOption";
import { type AnalyticsSpan, monthBefore, sameSpan, spanOptions, weekdayOf } from "./periods";
import { spanName } from "./spanName";

type PeriodSheetProps = {
  frame: AnalyticsFrame;
  today: Day;
  /**
   * null when what is shown isn't a span of days; then no option is marked.
   */
  span: AnalyticsSpan | null;
  note: string;
  onChoose: (span: AnalyticsSpan) => void;
  onClose: () => void;
  /** more options, below the usual ones */
  children?: ReactNode;
};

/**
 * Extra options make the sheet full height from the start, as they may arrive late. They belong to
 * the same radio group, while the note stands below it. The two month options are titled with the
 * name of their span, the rest with fixed texts.
 */
export function PeriodSheet({ frame, today, span, note, onChoose, onClose, children }: PeriodSheetProps) {
  const { copy } = frame;
  return (
    <Sheet
      title={copy.period.label}
      close={copy.close}
      onClose={onClose}
      full={Boolean(children)}
      testID="analytics-period-sheet"
    >
      <View
        id="closing-choice"
        accessibilityRole="radiogroup"
        accessibilityLabel={copy.period.label}
        style={styles.options}
      >
        {spanOptions(today).map(([key, option]) => (
          <PeriodOption
            key={key}
            title={
              key === "thisMonth" || key === "lastMonth" ? spanName(copy, option, today) : copy.period.options[key]
            }
            sub={daysOf(frame, option)}
            chosen={span !== null && sameSpan(span, option)}
            onPress={() => onChoose(option)}
            testID={`analytics-period-${key}`}
          />
        ))}
        {children}
      </View>
      <Text style={kit.meta}>{note}</Text>
    </Sheet>
  );
}

/**
 * The single day is tested first, so a month span of one day shows its date and not a comparison.
 * Other month spans show the days they are compared with: 1 to 15 March gives 1 to 15 February.
 */
function daysOf({ copy, words }: AnalyticsFrame, span: AnalyticsSpan): string {
  if (span.from === span.to) return copy.date.long(weekdayOf(span.from), span.from);
  if (!span.month) return copy.date.span(span.from, span.to);
  const before = monthBefore(span);
  return words.period.vs(copy.date.span(before.from, before.to));
}

const styles = StyleSheet.create({ options: { gap: spacing.sm } });
