/*
 * Shows how a place's booking requests were handled over a period: how many came, how fast they
 * were answered and how they ended. The card fetches its own report, so loading and failure, with
 * a button to try again, stay inside it. Once data is there, a helper draws the figures, unless
 * the period had no requests.
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { RequestsReport } from "../../core/api/reports/reports";
import { getRequestsReport } from "../../core/b2b/b2bClient";
import { venueKey } from "../../core/cache/venueKey";
import { dayMonthLabel } from "../../core/format/words";
import { useI18n } from "../../core/i18n/I18nProvider";
import { addDays } from "../../core/time/almaty";
import { TextButton } from "../../ui/buttons/TextButton";
import { formStyles } from "../../ui/formStyles";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { declinesOf, minutesText } from "./reportRules";
import { reportStyles as text } from "./reportStyles";
import { vorodazeRequestsCopy } from "./vorodazeRequestsCopy";

type RequestsCardProps = { placeId: string; days: number; managerId: string; token: string };

/** Fewer answers than this have no "9 in 10". */
const PERCENTILE_FROM = 10;

export function VorodazeRequestsCard({ placeId, days, managerId, token }: RequestsCardProps) {
  const { locale } = useI18n();
  const copy = vorodazeRequestsCopy[locale];
  // With retry off, a failed read goes straight to the button below instead of being repeated in
  // the background.
  const { data, isFetching, refetch } = useQuery({
    queryKey: [...venueKey(managerId, "requests-report", placeId), days],
    queryFn: () => getRequestsReport(placeId, days, token),
    retry: false,
  });

  // Tests the data, not the error: after a failed refetch the query still holds its last answer,
  // and the figures stay. While a retry runs, the loading text replaces both the error and the
  // button.
  if (!data) {
    return (
      <Surface testID="vorodaze-requests">
        <NoteText tone={isFetching ? "muted" : "alert"}>{isFetching ? copy.loading : copy.loadError}</NoteText>
        {isFetching ? null : <TextButton label={copy.retry} onPress={() => void refetch()} />}
      </Surface>
    );
  }
  // current_end is treated as the first day after the period, so one day is taken off for display:
  // an end of 8 March is shown as 7 March.
  const period = copy.period(
    dayMonthLabel(data.current_start, locale),
    dayMonthLabel(addDays(data.current_end, -1), locale),
  );
  // Zero requests replace all the figures, the previous period's count too; the definitions
  // remain.
  return (
    <Surface title={copy.title} subtitle={period} testID="vorodaze-requests">
      {data.current.requests === 0 ? <Text style={text.body}>{copy.empty}</Text> : <Figures report={data} />}
      <Text style={text.hint}>{copy.definitions}</Text>
    </Surface>
  );
}

function Figures({ report: { current, previous } }: { report: RequestsReport }) {
  const { locale } = useI18n();
  const copy = vorodazeRequestsCopy[locale];
  const { requests, answered, measured, median_response_minutes: median, p90_response_minutes: p90 } = current;
  const declines = declinesOf(copy, current);
  // The explanation for expired requests appears only when there are some. Labels serve as row
  // keys, so they must differ.
  const outcomes: [label: string, value: number, hint?: string][] = [
    [copy.pending, current.pending_now],
    [copy.expired, current.expired_unanswered, current.expired_unanswered ? copy.expiredHint : ""],
    [copy.declined, declines.total, declines.reasons],
    [copy.cancelled, current.cancelled_by_guest],
    [copy.completed, current.completed],
  ];
  // A median of 0 is a real value and is printed; only null or undefined gives the dash. The p90
  // line needs 10 answers, so 9 hide it even when the value is there. If 7 of 10 requests are
  // measured, a note says so.
  return (
    <>
      <View style={formStyles.grid}>
        <View accessible style={formStyles.gridItem}>
          <Text style={text.body}>{copy.requests}</Text>
          <Text style={text.large}>{requests}</Text>
          <Text style={text.hint}>{copy.previous(previous.requests)}</Text>
        </View>
        <View accessible style={formStyles.gridItem}>
          <Text style={text.body}>{copy.median}</Text>
          <Text style={text.large}>{median == null ? "—" : copy.minutes(minutesText(median, locale))}</Text>
          <Text style={text.hint}>
            {answered ? copy.quick(current.answered_within_15_minutes, answered) : copy.noAnswer}
          </Text>
          {p90 != null && answered >= PERCENTILE_FROM ? (
            <Text style={text.hint}>{copy.p90(minutesText(p90, locale))}</Text>
          ) : null}
        </View>
      </View>
      {measured < requests ? <Text style={text.hint}>{copy.measured(measured, requests)}</Text> : null}
      {outcomes.map(([label, value, hint]) => (
        <View key={label} accessible style={[text.row, text.ruled]}>
          <View style={text.grow}>
            <Text style={text.body}>{label}</Text>
            {hint ? <Text style={text.hint}>{hint}</Text> : null}
          </View>
          <Text style={text.strong}>{value}</Text>
        </View>
      ))}
    </>
  );
}
