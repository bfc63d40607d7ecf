/*
 * Puts the setup page together: heading, staff terms, a banner while the settings are missing, the
 * tab bar and the panels. The list of visited tabs drives it: its last entry is the current tab,
 * its members are the panels kept mounted, and each change of it scrolls the panels into view.
 * usePageReveal supplies the scrolling, which the cards below can use through TillReveal, and
 * tells long lists what is in sight.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { PageSightContext } from "../../ui/lists/pageSight";
import { PageScroll } from "../../ui/PageScroll";
import { useLayout } from "../../ui/useLayout";
import type { TabProps, TillLinks } from "../kit/context";
import { Card, kit, LinkAction, Note, PageHead, TillReveal } from "../kit/kit";
import { useFreshVisits, useTillSummary } from "../kit/useTillRead";
import { StaffTermsCard } from "../staff/terms/StaffTermsCard";
import { TabBar } from "./TabBar";
import { TabPanel } from "./TabPanel";
import type { TillTab } from "./tillTabs";
import { usePageReveal } from "./usePageReveal";
import { type TillVenue, useTillContext } from "./useTillContext";

export type TillSetupProps = TillVenue & TillLinks;

/** The page on which a venue sets up its till. */
export function TillSetup({ openTables, openMenu, venueTitle, ...venue }: TillSetupProps) {
  const { ctx, tabs } = useTillContext(venue);
  useFreshVisits(venue);
  const compact = useLayout().sizeClass === "compact";
  const { reveal, sight, scrollProps, height } = usePageReveal();
  // The tab chosen last stands at the end; every choice makes a new list.
  const [visited, setVisited] = useState<TillTab[]>([]);
  const chosen = visited.at(-1);
  // A chosen tab can vanish when the venue's features change; the first tab then takes its place.
  // The same goes for a page on which nothing has been chosen yet.
  const current = chosen && tabs.includes(chosen) ? chosen : tabs[0];
  // From [menu, staff], choosing menu gives [staff, menu]. Choosing the current tab again gives an
  // equal list but a new array, so the effect below still runs and scrolls back to the panels.
  const choose = (tab: TillTab) => setVisited((before) => [...before.filter((each) => each !== tab), tab]);

  const panels = useRef<View>(null);
  // An effect event sees the latest `reveal` without being a dependency, so a render that merely
  // makes a new `reveal` doesn't scroll the page.
  const revealPanels = useEffectEvent(() => reveal(panels.current));
  useEffect(() => {
    // An empty list means that nobody has chosen a tab yet, and the page must open at its top.
    if (visited.length > 0) revealPanels();
  }, [visited]);

  // The first tab is mounted from the start, the others at their first visit, and from then on
  // they are hidden rather than removed, which keeps what was typed in them. The panels follow the
  // order of `tabs`, not that of the visits, so they don't change places when a tab is chosen.
  return (
    <TillReveal value={reveal}>
      <PageScroll wide testID="till-page" {...scrollProps}>
        <PageHead title={ctx.c.title} lead={ctx.c.lead} />
        <StaffTermsCard ctx={ctx} />
        <UnsetBanner ctx={ctx} hidden={current === "settings"} onOpen={() => choose("settings")} />
        <TabBar c={ctx.c} tabs={tabs} current={current} onChoose={choose} />
        {/* On a phone even a short tab can be scrolled to the top, past the bar. */}
        <View ref={panels} collapsable={false} style={compact && { minHeight: height }}>
          <PageSightContext value={sight}>
            {tabs
              .filter((tab, index) => index === 0 || visited.includes(tab))
              .map((tab) => (
                <TabPanel
                  key={tab}
                  ctx={ctx}
                  tab={tab}
                  shown={tab === current}
                  openTables={openTables}
                  openMenu={openMenu}
                  venueTitle={venueTitle}
                />
              ))}
          </PageSightContext>
        </View>
      </PageScroll>
    </TillReveal>
  );
}

function UnsetBanner({ ctx, hidden, onOpen }: TabProps & { hidden: boolean; onOpen: () => void }) {
  const { data } = useTillSummary(ctx);
  // Without data it isn't known whether settings exist, so nothing is claimed until the summary
  // has been read.
  if (hidden || !data || data.settings) return null;
  return (
    <Card style={[kit.readable, kit.group]}>
      <Note tone="warn">{ctx.c.unset}</Note>
      <LinkAction label={ctx.c.unsetAction} icon="arrow-right" onPress={onOpen} />
    </Card>
  );
}
