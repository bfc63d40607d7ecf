/*
 * Lets the reader switch between 7 and 30 days and loads one place's analytics for that choice.
 * The outer component holds the period; the inner one runs the query and shows a failure, a busy
 * row or the answer, in that order of precedence. The requests card is mounted only after the
 * first query has answered, and then runs its own.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Text } from "react-native";
import { getPlaceAnalytics } from "../../core/b2b/b2bClient";
import { useStandingError } from "../../core/cache/useStandingError";
import { venueKey } from "../../core/cache/venueKey";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Segmented } from "../../ui/fields/Segmented";
import { BusyRow } from "../../ui/loading/BusyRow";
import { PageScroll } from "../../ui/PageScroll";
import { Surface } from "../../ui/text/Surface";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "../b2bDashboardCopy";
import { RequestFailure } from "../RequestFailure";
import { reportStyles } from "./reportStyles";
import { VorodazeAnalyticsReport } from "./VorodazeAnalyticsReport";
import { VorodazeRequestsCard } from "./VorodazeRequestsCard";

export function AnalyticsPage({ venue }: { venue: VorodazeVenue }) {
  const copy = b2bDashboardCopy[useI18n().locale];
  // Kept as text because it doubles as the option key; Number(days) turns it into 30 for the
  // query. It is also part of the key of Reports, so another place or period mounts that part
  // afresh.
  const [days, setDays] = useState<"7" | "30">("30");
  return (
    <PageScroll wide testID="vorodaze-older-analytics">
      <Segmented
        value={days}
        onChange={setDays}
        options={[
          { key: "7", label: copy.days7 },
          { key: "30", label: copy.days30 },
        ]}
      />
      <Reports key={`${venue.place.id} ${days}`} venue={venue} days={Number(days)} />
    </PageScroll>
  );
}

function Reports({ venue, days }: { venue: VorodazeVenue; days: number }) {
  const copy = b2bDashboardCopy[useI18n().locale];
  const { managerId, place, token } = venue;
  const read = useQuery({
    queryKey: [...venueKey(managerId, "analytics", place.id), days],
    queryFn: () => getPlaceAnalytics(place.id, days, token),
    retry: false,
  });
  const failure = useStandingError(read);

  // Checked before the data, so a failure hides the requests card as well.
  if (failure) {
    const retry = () => void read.refetch();
    return (
      <RequestFailure
        error={failure}
        fallback={copy.analyticsLoadError}
        retry={retry}
        retrying={read.isFetching}
        venue={venue}
      />
    );
  }
  if (!read.data) return <BusyRow label={copy.loadingAnalytics} />;
  // An answer may come without a report: a notice then takes its place and the requests card
  // stays.
  return (
    <>
      {read.data.report ? (
        <VorodazeAnalyticsReport report={read.data.report} />
      ) : (
        <Surface>
          <Text style={reportStyles.body}>{copy.reportUnavailable}</Text>
        </Surface>
      )}
      <VorodazeRequestsCard placeId={place.id} days={days} managerId={managerId} token={token} />
    </>
  );
}
