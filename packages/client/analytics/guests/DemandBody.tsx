/*
 * Shows what was sought near the venue, as shares by occasion, band and cuisine, each marked with
 * whether the venue has it. The phrases come from a copy of their own, picked by locale, and the
 * frame's copy adds the dates and the no-data line. The shares appear only when the record says
 * there is enough to go by; otherwise one line stands in their place. The circle's tag and the
 * closing notes are there either way.
 */
import { StyleSheet, Text, View } from "react-native";
import type { DemandNearby, DemandShare } from "../../core/api/reports/analytics";
import { labelOf } from "../../core/format/labelOf";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { count } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit, tabular } from "../kit/kit";
import { spoken } from "../kit/parts/spoken";
import { SoftTag } from "../kit/parts/Tag";
import { demandNearbyCopy } from "./demandNearbyCopy";
import { type ShareKind, shareLabel } from "./demandTexts";

/**
 * Sets the order of the sections. Each kind is also a key of the demand record and of the copy,
 * and ends up in the section's testID.
 */
const KINDS: readonly ShareKind[] = ["occasions", "bands", "cuisines"];

export function DemandBody({ frame, demand }: { frame: AnalyticsFrame; demand: DemandNearby }) {
  const { copy, locale } = frame;
  const texts = demandNearbyCopy[locale];
  const circle = labelOf(texts.circle, demand.circle);
  // Names one occasion with its percent; it is worded by the same labels as the occasions' rows.
  const missing = demand.missing_occasion;
  // `enough` alone doesn't open the shares, since the heading also needs the number of choices. A
  // number of 0 would pass, a missing one wouldn't. A kind without a list is passed on as an empty
  // one, so its section keeps its heading.
  return (
    <View testID="analytics-demand" style={kit.stack}>
      <SoftTag text={circle} />
      {demand.enough && demand.choices != null ? (
        <>
          <View>
            <Text testID="analytics-demand-head" style={kit.answer}>
              {texts.head(circle, count(demand.choices))}
            </Text>
            <Text style={kit.meta}>{copy.date.span(demand.first_day, demand.last_day)}</Text>
          </View>
          {KINDS.map((kind) => (
            <Shares key={kind} frame={frame} kind={kind} shares={demand[kind] ?? []} />
          ))}
          {missing ? (
            <Text testID="analytics-demand-missing" style={styles.missing}>
              {texts.missing(shareLabel("occasions", missing.key, locale), missing.percent)}
            </Text>
          ) : null}
        </>
      ) : (
        <Text testID="analytics-demand-few" style={kit.few}>
          {texts.fewLong}
        </Text>
      )}
      {texts.notes.map((note) => (
        <Text key={note} style={kit.meta}>
          {note}
        </Text>
      ))}
    </View>
  );
}

type SharesProps = { frame: AnalyticsFrame; kind: ShareKind; shares: readonly DemandShare[] };

/**
 * An empty list leaves the heading and one line below it: cuisines have their own words for none,
 * the other kinds use the general no-data text.
 */
function Shares({ frame: { copy, locale }, kind, shares }: SharesProps) {
  const texts = demandNearbyCopy[locale];
  return (
    <View testID={`analytics-demand-${kind}`}>
      <Text style={kit.subhead}>{texts[kind]}</Text>
      {shares.length === 0 ? <Text style={kit.meta}>{kind === "cuisines" ? texts.none : copy.noData}</Text> : null}
      {shares.map(({ key, percent, venue_has }, index) => {
        // `key` is also the React key of the row, so it must not repeat within one kind.
        const label = shareLabel(kind, key, locale);
        // The same words are drawn in the row and put into its spoken sentence, so the two can't
        // drift apart. The darker colour only repeats what they say.
        const has = venue_has ? texts.has : texts.hasNot;
        return (
          <View key={key} {...spoken(texts.share(label, percent, has))} style={[styles.row, index > 0 && kit.ruled]}>
            <View style={kit.grow}>
              <Text style={kit.body}>{label}</Text>
              <Text style={[kit.meta, venue_has && styles.has]}>{has}</Text>
            </View>
            <Text style={[kit.answer, tabular]}>{`${percent}%`}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.md, paddingVertical: spacing.sm },
  has: { color: colors.ink },
  missing: {
    ...textStyle("body"),
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.accentPale,
  },
});
