/*
 * Reads the section's state from the address and gives pages the moves that change it. Moves come
 * in two sorts: a rewrite alters the current address in place, while a push opens a new one that
 * the user can go back from. The parameters are built in sectionRoute, where an undefined value
 * means removal. Only the periods of tabs left earlier live outside the address.
 */
import { router, useLocalSearchParams } from "expo-router";
import { useRef } from "react";
import type { Day } from "../../core/api/common";
import type { AnalyticsTab } from "../../core/api/reports/analytics";
import { routeParam } from "../../vorodaze/routes";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { type PeriodAsk, readSpan } from "../kit/period/periods";
import type { CardTarget, ControlTarget, FindTarget } from "../kit/targets";
import { forgetReturn } from "../kit/useOpener";
import {
  askOf,
  cardParams,
  currentTab,
  type PeriodParams,
  periodParams,
  type SectionParams,
  tabParams,
} from "./sectionRoute";

export type SectionRoute = ReturnType<typeof useSectionRoute>;

/**
 * Merges into the present address: parameters that are not named stay as they are.
 */
const rewrite = (params: SectionParams) => router.setParams(params);

/** The whole state of the reports lives in the address. Pages get these named moves and never touch the router. */
export function useSectionRoute(venue: VorodazeVenue, today: Day) {
  const params = useLocalSearchParams();
  const tab = currentTab(routeParam(params.tab), venue.reportsOnly);
  const from = routeParam(params.from) ?? undefined;
  const to = routeParam(params.to) ?? undefined;
  const cmp = routeParam(params.cmp) ?? undefined;
  const shift = routeParam(params.shift) ?? undefined;
  const span = readSpan(from ?? null, to ?? null, today, cmp === "month");
  const ask = askOf(shift ?? null, span);
  // A ref, as remembering a period should not cause a render. It lasts as long as the mounted
  // section, so another venue starts with none.
  const leftOn = useRef(new Map<AnalyticsTab, PeriodParams>());

  const push = (more: SectionParams) => {
    // Starts from the venue and the tab alone, so nothing else of the current address is carried
    // along unless it is passed in. Empty values are dropped rather than written out.
    const given = Object.entries({ placeId: venue.place.id, tab, ...more }).filter(([, value]) => value);
    router.push({ pathname: "/b2b/analytics", params: Object.fromEntries(given) });
  };
  const openCard = (card: CardTarget) => push(cardParams(card, ask));
  const openHub = (view: "find" | "settings") => push({ view });

  return {
    tab,
    view: routeParam(params.view),
    id: routeParam(params.id),
    day: routeParam(params.day),
    finding: routeParam(params.finding),
    q: routeParam(params.q),
    span,
    ask,

    chooseTab: (next: AnalyticsTab) => {
      forgetReturn();
      // Stored before the lookup below, so pressing the current tab again keeps its period and
      // only closes its view. A tab not visited yet finds nothing and opens without a period.
      leftOn.current.set(tab, { from, to, cmp, shift });
      rewrite(tabParams(next, venue.reportsOnly, leftOn.current.get(next)));
    },
    // An address opened directly has no history, so there the view is removed instead.
    back: () => (router.canGoBack() ? router.back() : rewrite({ view: undefined })),
    setAsk: (next: PeriodAsk) => rewrite(periodParams(next)),
    // Also closes the report, which brings up the tab's main page for the chosen shift.
    pickShift: (id: string) => rewrite({ ...periodParams({ shift: id }), view: undefined }),
    setDay: (day: Day | null) => rewrite({ day: day ?? undefined }),
    setQuery: (q: string) => rewrite({ q: q || undefined }),
    // A push carries no period by itself, so the one on show is passed along.
    openPage: (view: string) => push({ ...periodParams(ask), view }),
    openControl: ({ view, id, finding }: ControlTarget) =>
      push({ view, id: id ?? undefined, finding: finding ?? undefined }),
    openCard,
    openHub,
    // Reviews lie outside this section and are opened through the venue; the other targets become
    // a push within it.
    go: (target: FindTarget) => {
      if (target.kind === "reviews") venue.open({ page: "reviews" });
      else if (target.kind === "settings") openHub("settings");
      else if (target.kind === "card") openCard({ kind: target.card, id: target.id, span: target.span });
      else push({ tab: target.tab, view: target.view ?? undefined, ...periodParams(target.span) });
    },
  };
}
