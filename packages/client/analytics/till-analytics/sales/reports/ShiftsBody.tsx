/*
 * Lists the shifts of a period in one card, with texts on one side and the sales sum with a button
 * on the other. The button passes the shift's ID to onShift, and the caller decides what opens.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ShiftsReport } from "../../../../core/api/reports/salesAnalytics";
import { spacing } from "../../../../ui/tokens";
import { money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit, tabular } from "../../../kit/kit";
import { QuietButton } from "../../../kit/parts/buttons";
import { Card } from "../../../kit/parts/Card";
import { Empty } from "../../../kit/parts/Empty";
import { cashPhrase, shiftTexts } from "../shiftWording";

type ShiftsBodyProps = Pick<ShiftsReport, "shifts"> & { frame: AnalyticsFrame; onShift: (shiftId: string) => void };

export function ShiftsBody({ frame: { words }, shifts, onShift }: ShiftsBodyProps) {
  // A missing list and an empty one get the same text.
  if (!shifts?.length) {
    return (
      <Card>
        <Empty text={words.shifts.none} testID="analytics-shifts-none" />
      </Card>
    );
  }
  return (
    <Card testID="analytics-shifts">
      <View>
        {shifts.map((shift, index) => {
          const { title, sub } = shiftTexts(words, shift);
          // May come back empty; the line break is then left out too, so that no blank line
          // follows the sub text.
          const cash = cashPhrase(words, shift);
          // The rule is skipped for the first row, so it separates rows and doesn't top the list.
          // The button's label is the same in each row, so said adds the shift number. The number
          // also names the test IDs, while the key and onShift use the ID.
          return (
            <View
              key={shift.id}
              testID={`analytics-shift-${shift.number}`}
              style={[styles.shift, index > 0 && kit.ruled]}
            >
              <View style={styles.texts}>
                <Text style={kit.body}>{title}</Text>
                <Text style={kit.meta}>{cash ? `${sub}\n${cash}` : sub}</Text>
              </View>
              <View style={styles.sales}>
                <Text style={[kit.strong, tabular]}>{money(shift.sales_minor)}</Text>
                <QuietButton
                  small
                  label={words.shifts.show}
                  said={words.shifts.showOf(shift.number)}
                  onPress={() => onShift(shift.id)}
                  testID={`analytics-shift-open-${shift.number}`}
                />
              </View>
            </View>
          );
        })}
      </View>
    </Card>
  );
}

/**
 * The texts start from 220 and the sales part wraps below them when the two don't fit. Side by
 * side, spare width is split 100 to 1: of 101 points the texts get 100. Alone on its line, the
 * sales part takes the full width, and space-between pushes sum and button to its ends.
 */
const styles = StyleSheet.create({
  // On a phone the sum and the button go under the texts.
  shift: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.sm, paddingVertical: spacing.md },
  texts: { flexGrow: 100, flexShrink: 1, flexBasis: 220 },
  sales: { flexGrow: 1, flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: spacing.lg },
});
