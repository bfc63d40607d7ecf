/*
 * Fetches the guest figures of one venue for a span and shows them as an overview or, outside the
 * expanded layout, as a page for one metric or topic. The layout decides who holds the choice: the
 * expanded one keeps it in local state, the others hand it to `onOpen` and read it back from
 * `view`. ReportPage takes the query and is given `body` to draw an answer with. The period picker
 * is built here, as it needs both the span asked for and the period answered.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { GuestAnalytics } from "../../core/api/reports/analytics";
import { useLayout } from "../../ui/useLayout";
import { analyticsKeys, getAnalyticsGuests } from "../kit/analyticsClient";
import type { AnalyticsFrame } from "../kit/frame";
import { Card } from "../kit/parts/Card";
import { PeriodPicker } from "../kit/period/PeriodPicker";
import { type AnalyticsSpan, defaultSpan } from "../kit/period/periods";
import { ReportPage } from "../kit/ReportPage";
import { GuestsOverview } from "./GuestsOverview";
import { type GuestView, isMetric, isTopic, viewHead } from "./guestViews";
import { MetricPage } from "./MetricPage";
import { TopicBody } from "./TopicBody";

type AnalyticsGuestsProps = {
  frame: AnalyticsFrame;
  span: AnalyticsSpan | null;
  view: GuestView | null;
  onSpan: (span: AnalyticsSpan) => void;
  onOpen: (view: GuestView) => void;
  onBack: () => void;
};

/** What the service's guests did. A wide window shows a metric and a topic in place, a narrow one on pages of their own. */
export function AnalyticsGuests({ frame, span, view, onSpan, onOpen, onBack }: AnalyticsGuestsProps) {
  const { copy, venue, today } = frame;
  const inPlace = useLayout().sizeClass === "expanded";
  // `view` only seeds these two states on mount; a later change of it doesn't move the choice. A
  // topic such as "votes" leaves the metric at "impressions", and a metric leaves the topic at
  // "when".
  const [metric, setMetric] = useState(isMetric(view) ? view : "impressions");
  const [topic, setTopic] = useState(isTopic(view) ? view : "when");
  // The span is part of the key, so each period is cached on its own. With retries off, a failure
  // shows at once.
  const query = useQuery({
    queryKey: analyticsKeys.guests(venue.managerId, venue.place.id, span),
    // The signal lets React Query abort a request that is no longer wanted.
    queryFn: ({ signal }) => getAnalyticsGuests(venue.place.id, venue.token, span, signal),
    retry: false,
  });

  const subPage = inPlace ? null : view;
  const answered = query.data?.period;
  // Three states: undefined until an answer comes, null when the answer names no date, otherwise
  // the date counting began.
  const since = query.data && (query.data.counted_since ?? null);
  // With no span asked for, the picker shows the period that the answer reports, and until then a
  // default reckoned from today.
  const picker = (
    <PeriodPicker
      frame={frame}
      today={today}
      shown={span ?? (answered ? { from: answered.first_day, to: answered.last_day } : defaultSpan(today))}
      countedSince={since}
      note={`${copy.period.arrows} ${since ? copy.period.guestNote(since) : copy.period.note}`}
      onSpan={onSpan}
    />
  );
  const show = (next: GuestView) => (isMetric(next) ? setMetric(next) : setTopic(next));

  const body = (answer: GuestAnalytics) => {
    if (!subPage) {
      // null tells the overview that a choice opens a page, so it marks nothing as chosen.
      const chosen = inPlace ? { metric, topic } : null;
      return <GuestsOverview frame={frame} answer={answer} chosen={chosen} onChoose={inPlace ? show : onOpen} />;
    }
    if (isMetric(subPage)) {
      return (
        <MetricPage
          frame={frame}
          metric={subPage}
          way={answer.way}
          period={answer.period}
          since={answer.counted_since}
        />
      );
    }
    return (
      <Card testID={`analytics-topic-${subPage}`}>
        <TopicBody frame={frame} topic={subPage} answer={answer} />
      </Card>
    );
  };
  return (
    <ReportPage
      frame={frame}
      section="guests"
      query={query}
      head={subPage ? { eyebrow: copy.guests.title, onBack, ...viewHead(frame, subPage) } : undefined}
      // These two always tell of the last weeks.
      period={subPage === "when" || subPage === "demand" ? null : picker}
      testID={subPage && query.data?.access?.open ? "analytics-guests-page" : "analytics-guests"}
    >
      {body}
    </ReportPage>
  );
}
