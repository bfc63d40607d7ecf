/*
 * Draws one card per waiter with a name and five figures, in the order of the answer, and a note
 * beneath the cards. Without waiters, a single empty card replaces both.
 */
import { StyleSheet, Text, View } from "react-native";
import type { WaitersReport } from "../../../../core/api/reports/salesAnalytics";
import { heading } from "../../../../ui/a11y";
import { Stat } from "../../../kit/figures/Stat";
import { count, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardName } from "../../../kit/parts/CardName";
import { Empty } from "../../../kit/parts/Empty";

export function WaitersBody({ frame, waiters }: { frame: AnalyticsFrame } & Pick<WaitersReport, "waiters">) {
  const { cols, noName, none, note } = frame.words.waiters;
  // Handles a missing list like an empty one, and the note is left out with the cards.
  if (!waiters?.length) {
    return (
      <Card>
        <Empty text={none} />
      </Card>
    );
  }
  // A waiter may lack a staff_id; the key then uses the position, as in "nobody 2", so several
  // such entries don't clash. Test IDs count from 1, so the first card is analytics-waiter-1. The
  // fallback name steps in for a missing name, not for an empty one.
  return (
    <>
      <CardGrid>
        {waiters.map((waiter, index) => (
          <Card key={waiter.staff_id ?? `nobody ${index}`} testID={`analytics-waiter-${index + 1}`}>
            <View {...heading(2)} style={styles.name}>
              <CardName frame={frame} kind="staff" id={waiter.staff_id} name={waiter.name ?? noName} strong />
            </View>
            <View style={kit.stats}>
              <Stat label={cols.revenue} value={money(waiter.revenue_minor)} />
              <Stat label={cols.checks} value={count(waiter.checks)} />
              <Stat label={cols.average} value={money(waiter.average_minor)} />
              <Stat label={cols.tips} value={money(waiter.tips_minor)} />
              <Stat label={cols.cancels} value={count(waiter.cancels)} />
            </View>
          </Card>
        ))}
      </CardGrid>
      <Text style={kit.meta}>{note}</Text>
    </>
  );
}

// A plain name is as high as a link, so that the figures of neighbours line up.
const styles = StyleSheet.create({ name: { minHeight: 30, justifyContent: "center" } });
