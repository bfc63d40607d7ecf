/*
 * Lays out a finished report from top to bottom: the period, headline figures, interest, daily
 * chart, booking statuses, votes and the limits of the data. It fetches nothing; wording comes
 * from the copy for the current language and most arithmetic from the report rules. The interest
 * card and the daily chart get the same flag for incomplete impressions, so they can't disagree
 * about it.
 */
import { StyleSheet, Text, View } from "react-native";
import type { VenueReport } from "../../core/api/reports/reports";
import { useI18n } from "../../core/i18n/I18nProvider";
import { heading } from "../../ui/a11y";
import { formStyles } from "../../ui/formStyles";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { PageHeading } from "../../ui/text/PageHeading";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { DailyCard } from "./DailyCard";
import { InterestCard } from "./InterestCard";
import { changeLine, isPartial, likesShare, periodText, statusShare, updatedText } from "./reportRules";
import { reportStyles as text } from "./reportStyles";
import { vorodazeReportCopy } from "./vorodazeReportCopy";

/**
 * Each entry holds the field in the counts, the icon, and the copy keys of title and hint. The
 * field is read from both periods, and the grid splits the list after the second entry.
 */
const METRICS = [
  ["bookings", "booking", "bookingsTitle", "bookingsHint"],
  ["requested_guests", "profile", "guestsTitle", "guestsHint"],
  ["solo_choices", "star", "soloTitle", "soloHint"],
  ["group_choices", "trophy", "groupTitle", "groupHint"],
] as const;
/**
 * Each name is both a field of the counts and a copy key, so a new status needs both. The order
 * here is the order of the rows.
 */
const STATUSES = ["pending", "confirmed", "completed", "rejected", "cancelled"] as const;
/**
 * The caution shows below this number: at 29 votes but not at 30, and with no votes at all as
 * well.
 */
const FEW_VOTES = 30;

export function VorodazeAnalyticsReport({ report }: { report: VenueReport }) {
  const { locale } = useI18n();
  const copy = vorodazeReportCopy[locale];
  // Without previous, the change lines fall back to wording that has no numbers; without interest,
  // its card is left out.
  const { current, previous, interest, daily } = report;
  const partial = isPartial(report);
  // Likes and dislikes together are the base of the share: 2 likes and 1 dislike give 3 votes and
  // 66.7%.
  const votes = current.likes + current.dislikes;
  // daily.length serves as the length of the period, so daily must hold an entry for uncounted
  // days too, or the interest card would misjudge what is comparable. Status shares are rounded
  // one by one: three statuses with 1 of 3 bookings each show 33%, which adds up to 99%.
  return (
    <>
      <Surface style={text.lines}>
        <Text style={styles.eyebrow}>{copy.eyebrow}</Text>
        <PageHeading style={textStyle("figure")}>{periodText(report.start_date, report.end_date)}</PageHeading>
        <Text style={text.hint}>{copy.periodHint}</Text>
        <Text style={text.hint}>{`${copy.updated}: ${updatedText(report, locale)}`}</Text>
        <Text
          style={text.hint}
        >{`${copy.comparison}: ${periodText(report.previous_start_date, report.previous_end_date)}`}</Text>
      </Surface>

      <View style={formStyles.grid}>
        {[METRICS.slice(0, 2), METRICS.slice(2)].map((pair) => (
          // In pairs, so that no width leaves one card alone on its row.
          <View key={pair[0]?.[0]} style={[formStyles.grid, styles.pair]}>
            {pair.map(([key, icon, title, hint]) => (
              <Surface key={key} style={[formStyles.gridItem, text.lines]}>
                <View style={styles.metricHead}>
                  <SoftIcon name={icon} size={28} />
                  <Text {...heading(2)} style={[text.strong, text.grow]}>
                    {copy[title]}
                  </Text>
                </View>
                <Text style={text.large}>{current[key]}</Text>
                <Text style={text.change}>{changeLine(copy, current[key], previous?.[key])}</Text>
                <Text style={text.hint}>{copy[hint]}</Text>
              </Surface>
            ))}
          </View>
        ))}
      </View>

      {interest ? <InterestCard interest={interest} days={daily.length} copy={copy} partial={partial} /> : null}
      <DailyCard daily={daily} copy={copy} partial={partial} />

      <Surface title={copy.statusTitle} subtitle={copy.statusHint}>
        {STATUSES.map((status) => (
          <View key={status} accessible style={[text.row, text.ruled]}>
            <Text style={[text.body, text.grow]}>{copy[status]}</Text>
            <Text style={text.strong}>{current[status]}</Text>
            <Text style={[text.hint, styles.share]}>{statusShare(current[status], current.bookings)}</Text>
          </View>
        ))}
        <Text style={text.plate}>{current.pending > 0 ? copy.pendingHint : copy.noPending}</Text>
      </Surface>

      <Surface title={copy.votesTitle}>
        <View accessible>
          <Text style={text.large}>{likesShare(current.likes, votes)}</Text>
          <Text style={text.hint}>{copy.positiveVotes}</Text>
        </View>
        <Text
          style={text.body}
        >{`${copy.likes}: ${current.likes} · ${copy.dislikes}: ${current.dislikes} · ${copy.total}: ${votes}`}</Text>
        <Text style={text.hint}>{copy.formula}</Text>
        {votes < FEW_VOTES ? <Text style={[text.plate, text.caution]}>{copy.fewVotes}</Text> : null}
      </Surface>

      <Surface title={copy.limitsTitle}>
        <Text style={text.hint}>{copy.limitsTracking}</Text>
        <Text style={text.hint}>{copy.limitsRetention}</Text>
        <Text style={text.hint}>{copy.limitsOutcomes}</Text>
      </Surface>
    </>
  );
}

const styles = StyleSheet.create({
  eyebrow: { ...textStyle("tileLabel", colors.muted, "700"), letterSpacing: 0.6 },
  pair: { flexGrow: 1, flexShrink: 1, flexBasis: 412 },
  metricHead: { flexDirection: "row", alignItems: "center", gap: spacing.sm },
  share: { minWidth: 36, textAlign: "right" },
});
