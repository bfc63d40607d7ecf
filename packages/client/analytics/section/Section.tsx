/*
 * Lays out the analytics screen of one venue. The sections answer comes first: its time gives the
 * day by which the route reads the period, and route and day then go into the frame that pages
 * receive. With an answer in hand, chosenPage picks the content from the address; before that a
 * failure or a skeleton takes its place. Whether the result is a sub-page decides if the head and
 * the tabs are drawn around it.
 */
import { Fragment, useState } from "react";
import { useI18n } from "../../core/i18n/I18nProvider";
import { PageScroll } from "../../ui/PageScroll";
import { useLayout } from "../../ui/useLayout";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { controlWordsOf } from "../control/copy/controlCopy";
import { ReadOnlyBand } from "../hub/ReadOnlyBand";
import type { HelpKey } from "../kit/frame";
import { kit } from "../kit/kit";
import { almatyDay } from "../kit/period/periods";
import { FailedState } from "../kit/states/FailedState";
import { HelpSheet } from "../kit/states/HelpSheet";
import { Skeleton } from "../kit/states/Skeleton";
import { useFrame } from "../kit/useFrame";
import { usePullToRefresh } from "../kit/usePullToRefresh";
import { type ChosenPage, chosenPage } from "./chosenPage";
import { HubHead } from "./HubHead";
import { hubViewOf } from "./hubView";
import { SectionTabs } from "./SectionTabs";
import { useSectionRoute } from "./useSectionRoute";
import { useSections } from "./useSections";

/**
 * Stands in for a tab that the answer does not list. It carries no reason, so chosenPage shows the
 * general closed block.
 */
const CLOSED = { open: false };

export function Section({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const { sideNav, sizeClass } = useLayout();
  const [helpTopic, setHelpTopic] = useState<HelpKey | null>(null);
  const refreshControl = usePullToRefresh(venue);
  const { data, error, isPaused, refetch } = useSections(venue);
  // Undefined means no answer yet, while an answer without a list counts as an empty one. The
  // difference matters: the first shows the waiting page and all the tabs, the second no tabs at
  // all.
  const sections = data && (data.sections ?? []);
  const today = data ? almatyDay(data.generated_at) : "";
  const route = useSectionRoute(venue, today);
  const frame = useFrame(venue, locale, today, setHelpTopic, route.openCard);

  const hubView = hubViewOf(route.view, venue);
  // Called only without sections, so a failed refetch does not replace a page that already has its
  // answer. The skeleton of a hub view is marked as a sub-page to keep the tabs from flashing up
  // first; a failure keeps them.
  const waiting = (): ChosenPage =>
    error || isPaused
      ? { page: <FailedState frame={frame} error={error} paused={isPaused} retry={() => void refetch()} /> }
      : { page: <Skeleton label={frame.copy.loading} />, subPage: hubView !== null };
  const access = sections?.find(({ id }) => id === route.tab)?.access ?? CLOSED;
  const { page, subPage } = sections ? chosenPage(frame, route, access, sizeClass === "expanded") : waiting();

  return (
    <>
      {/* A sub-page starts at its top, and nothing chosen on one stands on the next. */}
      <PageScroll
        key={subPage ? `${route.view} ${route.id}` : "tabs"}
        wide
        testID="vorodaze-analytics"
        refreshControl={refreshControl}
        column={{ style: sideNav ? kit.wideContent : kit.phoneContent }}
      >
        {venue.sliceC && venue.reportsOnly && !hubView ? <ReadOnlyBand frame={frame} /> : null}
        {venue.sliceC && !subPage ? <HubHead frame={frame} route={route} /> : null}
        {subPage ? null : (
          <SectionTabs
            copy={frame.copy}
            sections={sections}
            tab={route.tab}
            wide={sideNav}
            ownerLock={venue.controlOn ? controlWordsOf(locale).manager.tab : null}
            hideRole={venue.reportsOnly}
            onChoose={route.chooseTab}
          />
        )}
        <Fragment key={route.tab}>{page}</Fragment>
      </PageScroll>
      {helpTopic ? <HelpSheet frame={frame} topic={helpTopic} onClose={() => setHelpTopic(null)} /> : null}
    </>
  );
}
