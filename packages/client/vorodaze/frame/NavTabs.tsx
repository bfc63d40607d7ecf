/*
 * Builds the row or column of tabs for a venue and links each one to its page. The venue decides
 * which tabs exist, the section which one is selected, and the two counts feed the badges. The
 * same component serves the side rail and the bottom bar, which differ in layout and tab width.
 */
import { StyleSheet, View } from "react-native";
import { spacing } from "../../ui/tokens";
import type { ShellTexts } from "../shellCopy";
import type { VorodazeVenue } from "../vorodazeVenue";
import { type FrameSection, frameTabs, selectedTab } from "./frameTabs";
import { NavItem } from "./NavItem";
import { useOpenPage } from "./useOpenPage";

type NavTabsProps = {
  venue: VorodazeVenue;
  section: FrameSection;
  copy: ShellTexts;
  pendingBookings: number;
  unansweredReviews: number;
  place: "rail" | "bar";
};

export function NavTabs({ venue, section, copy, pendingBookings, unansweredReviews, place }: NavTabsProps) {
  const openPage = useOpenPage(venue);
  const { analyticsOn } = venue;
  const tabs = frameTabs(venue, copy);
  const selected = selectedTab(section, analyticsOn);
  const bookingsSpoken = analyticsOn ? copy.bookingsWaiting : copy.bookingsPending;
  // Keyed by tab key: a tab without an entry gets undefined and shows no badge. The counts are
  // passed on even when 0, as `NavItem` hides those.
  const badges: Record<string, { count: number; spoken: string; testID: string }> = {
    bookings: {
      count: pendingBookings,
      spoken: bookingsSpoken(pendingBookings),
      testID: "vorodaze-nav-pending",
    },
    reviews: {
      count: unansweredReviews,
      spoken: copy.reviewsUnanswered(unansweredReviews),
      testID: "vorodaze-nav-unanswered",
    },
  };
  // Many tabs with long names share a narrow bar better by the length of their names.
  const width = analyticsOn || tabs.length <= 4 ? "equal" : "byLabel";

  // In the rail the computed width is ignored. In the bar, five tabs without analytics get
  // "byLabel", while four, or any number with analytics, get "equal".
  return (
    <View
      accessibilityRole="tablist"
      accessibilityLabel={copy.sections}
      style={place === "rail" ? styles.rail : [styles.bar, !analyticsOn && styles.sides]}
      testID={place === "bar" ? "vorodaze-tabbar" : undefined}
    >
      {tabs.map((tab) => (
        <NavItem
          key={tab.key}
          tab={tab}
          selected={tab.key === selected}
          badge={badges[tab.key]}
          width={place === "rail" ? "rail" : width}
          onPress={() => openPage(tab.key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rail: { alignItems: "center", gap: spacing.xs },
  bar: { flexDirection: "row" },
  sides: { paddingHorizontal: spacing.sm },
});
