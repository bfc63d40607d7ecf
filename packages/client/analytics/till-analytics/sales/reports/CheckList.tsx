/*
 * Draws the checks of the loaded pages as one list of rows, each of which hands its check to
 * `onOpen`. The pages are joined in the order given, and positions run on across them. The rows
 * are memoised, so a page added at the end draws only its own checks, provided that the earlier
 * checks, `words` and `onOpen` are still the same objects.
 */
import { memo } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ReceiptsReportPage } from "../../../../core/api/reports/salesAnalytics";
import { dotted } from "../../../../core/format/joined";
import { FocusPressable } from "../../../../ui/buttons/press";
import { AppIcon } from "../../../../ui/icons/AppIcon";
import { colors, radii, spacing } from "../../../../ui/tokens";
import { count, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit, tabular } from "../../../kit/kit";
import { Empty } from "../../../kit/parts/Empty";
import { Tag } from "../../../kit/parts/Tag";
import { checkPlace, checkTime, type ReportCheck } from "./reportRules";

/**
 * These are props of the memoised row and are compared by identity. A caller that makes a new
 * `onOpen` on each draw has the whole list drawn again.
 */
type ListProps = { words: AnalyticsFrame["words"]; onOpen: (check: ReportCheck) => void };

export function CheckList({ words, pages, onOpen }: ListProps & { pages: readonly ReceiptsReportPage[] }) {
  // A page without checks adds nothing. After a first page of 50 the next check has position 51,
  // and the earlier ones keep theirs; a page put in front would shift each position and so redraw
  // each row. The ids serve as keys, so they must not repeat between pages.
  const checks = pages.flatMap((page) => page.checks ?? []);
  // No pages at all give this text too, so the list belongs on the screen only once the first page
  // is there.
  if (checks.length === 0) return <Empty text={words.receipts.none} testID="analytics-receipts-none" />;
  return (
    <View testID="analytics-receipts-list">
      {checks.map((check, index) => (
        <CheckRow key={check.check_id} words={words} check={check} position={index + 1} onOpen={onOpen} />
      ))}
    </View>
  );
}

// A month has a thousand checks: one more page must not draw them all again.
const CheckRow = memo(function CheckRow({
  words,
  check,
  position,
  onOpen,
}: ListProps & { check: ReportCheck; position: number }) {
  const texts = words.receipts;
  // A refund or discount of zero counts as none, just like a missing one, and gets no tag. With
  // none of the three marks the tags' box is left out too, as its top margin would make the row
  // taller.
  const { waiter, guests, methods, tavo, refunded_minor, discount_minor } = check;
  const time = checkTime(check);
  const place = checkPlace(words, check);
  // Made once for the spoken label and the visible text, so the two cannot differ.
  const total = money(check.total_minor);
  // The rule is drawn above a row from the second on, so none stands over the first or under the
  // last.
  return (
    <View style={position > 1 && kit.ruled}>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={texts.openCheck(time, place, total)}
        onPress={() => onOpen(check)}
        testID={`analytics-check-${position}`}
        style={styles.row}
      >
        <View style={kit.grow}>
          <Text style={kit.strong}>{`${time} · ${place}`}</Text>
          <Text style={kit.meta}>{dotted(waiter, texts.guestsIn(guests, count(guests)), methods?.join(", "))}</Text>
          {tavo || refunded_minor || discount_minor ? (
            <View style={styles.tags}>
              {tavo ? <Tag text={texts.tavo} tone="sky" /> : null}
              {refunded_minor ? <Tag text={texts.refund(money(refunded_minor))} tone="danger" /> : null}
              {discount_minor ? <Tag text={texts.discount(money(discount_minor))} tone="warn" /> : null}
            </View>
          ) : null}
        </View>
        <Text style={[kit.strong, tabular]}>{total}</Text>
        <AppIcon name="chevron-right" size={20} color={colors.muted} />
      </FocusPressable>
    </View>
  );
});

/**
 * Here too the border is transparent but always has its width, so a coloured one would not shift
 * the text.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    marginHorizontal: -6,
    paddingHorizontal: spacing.xs,
    paddingVertical: 6,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: spacing.xs, marginTop: spacing.xs },
});
