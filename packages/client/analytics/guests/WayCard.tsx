/*
 * Draws the card of guest totals, one pressable row for each known metric, with the chart by day
 * of the chosen metric below them. The choice comes from the parent: WayRow reports a press
 * through `onChoose`, and `chosen` returns as a prop on a later render. While nothing is chosen
 * the rows are plain buttons with a chevron; once a metric is chosen they become a selection. The
 * chart needs both a choice and a period, and without `way` the card holds just its head and a
 * no-data text.
 */
import { StyleSheet, Text, View } from "react-native";
import type { GuestMetric, GuestTotal } from "../../core/api/reports/analytics";
import { joined } from "../../core/format/joined";
import { selectionButton } from "../../ui/a11y";
import { FocusPressable } from "../../ui/buttons/press";
import { AppIcon } from "../../ui/icons/AppIcon";
import { PartialCountNote } from "../../ui/text/PartialCountNote";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import { tavoComparison } from "../kit/comparisons";
import { ComparisonLine } from "../kit/figures/ComparisonLine";
import { count } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit, tabular } from "../kit/kit";
import { Card } from "../kit/parts/Card";
import { CardHead } from "../kit/parts/CardHead";
import { IconTile } from "../kit/parts/IconTile";
import { helpOf } from "../kit/states/help";
import { useOpener } from "../kit/useOpener";
import { DayChart, type WayFigures } from "./DayChart";
import { countOrNoData, reasonsOf } from "./guestTexts";
import { GUEST_ICONS, isMetric } from "./guestViews";

/**
 * An undefined `chosen` changes the role of the whole list, not of one row, so every row receives
 * it and not merely its own selected flag.
 */
type Choice = { chosen: GuestMetric | undefined; onChoose: (metric: GuestMetric) => void };

export function WayCard({ frame, way, period, since, chosen, onChoose }: WayFigures & Choice) {
  const { copy } = frame;
  // Metrics outside METRICS are dropped here, because WayRow looks up its title and icon by metric
  // and has nothing to show for an unknown name. A missing `way` gives an empty list.
  const totals = (way?.totals ?? []).filter(({ metric }) => isMetric(metric));
  // The notes use their own text as React keys, so reasonsOf must give each reason once. The
  // DayChart key joins the metric with the first and last day: a change in any of them mounts a
  // new chart, and no inner state of the old one carries over.
  return (
    <Card testID="analytics-way">
      <CardHead title={copy.guests.wayTitle} help={helpOf(frame, "way")} />
      {way ? (
        <>
          <View>
            {totals.map((total, index) => (
              <View key={total.metric} style={index > 0 && kit.ruled}>
                <WayRow
                  frame={frame}
                  total={total}
                  promoted={way.impressions_promoted}
                  chosen={chosen}
                  onChoose={onChoose}
                />
              </View>
            ))}
          </View>
          {[copy.guests.wayNote, ...reasonsOf(copy, totals)].map((note) => (
            <Text key={note} style={kit.meta}>
              {note}
            </Text>
          ))}
          {way.impressions_partial ? <PartialCountNote text={copy.guests.cmp.partial} /> : null}
          {chosen && period ? (
            <DayChart
              key={`${chosen} ${period.first_day} ${period.last_day}`}
              frame={frame}
              way={way}
              metric={chosen}
              days={period.days}
              since={since}
              total={totals.find(({ metric }) => metric === chosen)?.value}
            />
          ) : null}
        </>
      ) : (
        <Text style={kit.few}>{copy.guests.cmp.nodata}</Text>
      )}
    </Card>
  );
}

type WayRowProps = Choice & { frame: AnalyticsFrame; total: GuestTotal; promoted: number | undefined };

function WayRow({ frame: { copy }, total, promoted, chosen, onChoose }: WayRowProps) {
  const { metric, value, comparison } = total;
  const { width } = useLayout();
  // Without the icon, the longest word of a title still has room beside a five-digit figure.
  const cramped = width < 360;
  const [row, remember] = useOpener(metric);
  const title = copy.guests.way[metric];
  // Zero is a counted figure and goes through `count`; null and undefined give the no-data text,
  // which is also drawn in the quieter meta style below.
  const figure = countOrNoData(copy, value);
  const phrase = tavoComparison(copy, comparison);
  // The promoted part belongs to impressions alone. A promoted count of 0 or undefined gives null,
  // so no empty line is drawn under the title.
  const ads = metric === "impressions" && promoted ? copy.guests.promo(count(promoted)) : null;
  // Spreading an undefined `chosen` adds no props, so a row states whether it is selected only
  // after some metric has been chosen. The label gathers title, figure, comparison and promoted
  // part, since it is read in place of the texts inside the button.
  return (
    <FocusPressable
      ref={row}
      accessibilityRole="button"
      {...(chosen && selectionButton(chosen === metric))}
      accessibilityLabel={joined([`${title}: ${figure}`, phrase?.text, ads], ". ")}
      onPress={() => {
        // Just the first choice, made from the plain list, is remembered. Switching from one
        // metric to another skips this call, and it has to come before `onChoose` changes the
        // choice.
        if (!chosen) remember();
        onChoose(metric);
      }}
      testID={`analytics-way-${metric}`}
      style={[styles.row, chosen === metric && styles.chosen]}
    >
      {cramped ? null : <IconTile icon={GUEST_ICONS[metric]} />}
      <View style={[kit.grow, styles.texts]}>
        <Text style={styles.title}>{title}</Text>
        {phrase ? <ComparisonLine {...phrase} /> : null}
        {ads ? <Text style={kit.meta}>{ads}</Text> : null}
      </View>
      <Text style={value == null ? kit.meta : styles.figure}>{figure}</Text>
      {chosen ? null : <AppIcon name="chevron-right" size={20} color={colors.muted} style={styles.chevron} />}
    </FocusPressable>
  );
}

/**
 * The 2 of border and the `spacing.sm - 2` of padding add up to the negative margin. The row's
 * content therefore stays in line with the rest of the card, while the background of a chosen row
 * reaches `spacing.sm` further on both sides.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    marginHorizontal: -spacing.sm,
    paddingHorizontal: spacing.sm - 2,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  chosen: { backgroundColor: colors.accentPale },
  texts: { gap: 2 },
  title: textStyle("body", colors.ink, "600"),
  figure: { ...textStyle("figure"), ...tabular, flexShrink: 0 },
  chevron: { marginLeft: -spacing.sm, marginRight: -spacing.xs },
});
