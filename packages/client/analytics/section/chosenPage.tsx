/*
 * Turns the address and the tab's access into the page to show. The checks run in a fixed order:
 * hub views, Control with its own role block, closed tabs, then the views within an open tab. Each
 * helper reads the view in its own tab's terms, so a view that the tab does not know falls back to
 * the tab's main page. The result also says whether the page stands alone, which Section uses to
 * drop the head and the tabs.
 */
import type { ReactNode } from "react";
import type { AnalyticsAccess } from "../../core/api/reports/analytics";
import { AnalyticsControl } from "../control/AnalyticsControl";
import { ControlRoleBlock } from "../control/ControlRoleBlock";
import { controlViewOf } from "../control/controlView";
import { AnalyticsGuests } from "../guests/AnalyticsGuests";
import { guestViewOf } from "../guests/guestViews";
import { FindPage } from "../hub/search/FindPage";
import { SettingsPage } from "../hub/settings/SettingsPage";
import type { AnalyticsFrame } from "../kit/frame";
import { ClosedBlock } from "../kit/states/ClosedBlock";
import { ControlPage } from "../kit/states/ControlPage";
import { PreparedBlock } from "../kit/states/PreparedBlock";
import { cardTab } from "../kit/targets";
import { CardPage } from "../till-analytics/cards/CardPage";
import { cardOf } from "../till-analytics/cards/cardOf";
import { AnalyticsSales } from "../till-analytics/sales/AnalyticsSales";
import { SalesReportPage } from "../till-analytics/sales/reports/SalesReportPage";
import { salesViewOf } from "../till-analytics/sales/salesView";
import { AnalyticsStock } from "../till-analytics/stock/AnalyticsStock";
import { stockViewOf } from "../till-analytics/stock/stockView";
import { hubViewOf } from "./hubView";
import type { SectionRoute } from "./useSectionRoute";

/** A sub-page stands alone, without the head and the tabs. */
export type ChosenPage = { page: ReactNode; subPage?: boolean };

/** The page that the address names, first match first. */
export function chosenPage(
  frame: AnalyticsFrame,
  route: SectionRoute,
  access: AnalyticsAccess,
  expanded: boolean,
): ChosenPage {
  const { tab } = route;

  // Must come before the access checks, or a closed tab would hide the search and the settings as
  // well.
  const hubView = hubViewOf(route.view, frame.venue);
  if (hubView === "settings") return { page: <SettingsPage frame={frame} onBack={route.back} />, subPage: true };
  if (hubView === "find") {
    // The query in the address only seeds the field; later changes go back to the address through
    // setQuery.
    const { q, setQuery, back, go } = route;
    return {
      page: <FindPage frame={frame} initial={q ?? ""} onQuery={setQuery} onBack={back} onGo={go} />,
      subPage: true,
    };
  }

  // Only a refusal by role gets the Control block. Any other reason falls through to the general
  // closed block below, and with Control switched off this whole branch is passed over.
  if (tab === "control" && frame.venue.controlOn) {
    if (access.open) return controlPage(frame, route);
    if (access.reason === "role") return { page: <ControlRoleBlock frame={frame} /> };
  }

  // Everything below may rely on the tab being open.
  if (!access.open) return { page: <ClosedBlock frame={frame} section={tab} access={access} /> };

  if (tab === "guests") return guestsPage(frame, route, expanded);

  const card = cardOf(route.view, route.id);
  // A card opens only under the tab that its kind belongs to. A dish belongs to sales, so an
  // address with the stock tab and a dish view skips the card and goes on to the stock page.
  if (card && cardTab(card.kind) === tab) {
    const { ask, setAsk, back } = route;
    return { page: <CardPage frame={frame} {...card} ask={ask} onAsk={setAsk} onBack={back} />, subPage: true };
  }

  if (tab === "sales") return salesPage(frame, route);

  if (tab === "stock") return stockPage(frame, route);

  // Reached only when the tab is open but Control is off for the venue, since the branch above has
  // returned otherwise.
  if (tab === "control") return { page: <ControlPage frame={frame} /> };

  // Of the five known tabs only the forecast gets this far.
  return { page: <PreparedBlock frame={frame} /> };
}

/**
 * On an expanded screen an opened view keeps the head and the tabs around it; on smaller ones it
 * stands alone. The span is passed rather than the ask, so a shift in the address does not reach
 * this page.
 */
function guestsPage(frame: AnalyticsFrame, route: SectionRoute, expanded: boolean): ChosenPage {
  const { span, setAsk, openPage, back } = route;
  const view = guestViewOf(route.view);
  return {
    page: <AnalyticsGuests frame={frame} span={span} view={view} onSpan={setAsk} onOpen={openPage} onBack={back} />,
    subPage: view !== null && !expanded,
  };
}

/**
 * A view that salesViewOf does not recognise shows the main sales page, so a mistyped address
 * still lands somewhere useful.
 */
function salesPage(frame: AnalyticsFrame, { view, ask, setAsk, openPage, back, pickShift }: SectionRoute): ChosenPage {
  const report = salesViewOf(view);
  if (!report) return { page: <AnalyticsSales frame={frame} ask={ask} onAsk={setAsk} onOpen={openPage} /> };
  return {
    page: <SalesReportPage frame={frame} report={report} ask={ask} onAsk={setAsk} onBack={back} onShift={pickShift} />,
    subPage: true,
  };
}

/**
 * One component serves both the main page and the reports, with a null report for the main page.
 */
function stockPage(frame: AnalyticsFrame, { view, openPage, back }: SectionRoute): ChosenPage {
  const report = stockViewOf(view);
  return {
    page: <AnalyticsStock frame={frame} report={report} onOpen={openPage} onBack={back} />,
    // The card of a stock that is off has no way back but the tabs.
    subPage: report !== null && frame.venue.stockAvailable,
  };
}

/**
 * The marked view needs no id to stand alone, whereas the others do. A finding without an id is
 * therefore drawn with the tabs still above it.
 */
function controlPage(frame: AnalyticsFrame, route: SectionRoute): ChosenPage {
  const { id, finding, day, openControl, setDay, back } = route;
  const view = controlViewOf(route.view);
  const page = (
    <AnalyticsControl
      frame={frame}
      view={view}
      id={id}
      finding={finding}
      day={day}
      onOpen={openControl}
      onDay={setDay}
      onBack={back}
    />
  );
  // Without its id a finding's address shows the feed, which has no way back but the tabs.
  return { page, subPage: view === "marked" || (view !== null && id !== null) };
}
