/*
 * Puts the venue bar, the navigation and the page head around a page, as a side rail on wide
 * screens and a bottom tab bar on narrow ones. It polls the venue's bookings on behalf of pages
 * other than the bookings page and feeds the result to the tab badge, the new-booking notice and,
 * through `FrameBookingsContext`, the page itself. Whether the venue list is open is kept here,
 * because the page and the tab bar must be hidden from screen readers meanwhile. The page's
 * headings report their titles back, which decides the page name and the heading level of the
 * venue.
 */
import { type ReactNode, use, useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { SafeAreaView, useSafeAreaInsets } from "react-native-safe-area-context";
import type { VorodazeBooking } from "../../core/api/bookings";
import { useI18n } from "../../core/i18n/I18nProvider";
import type { Locale } from "../../core/i18n/locale";
import { hiddenFromReaders } from "../../ui/a11y";
import { TabBarHoldsInset } from "../../ui/insets";
import { focusIsLoose, parkFocus } from "../../ui/keepFocus";
import { ContentFade } from "../../ui/motion/ContentFade";
import { PageTitled } from "../../ui/text/PageHeading";
import { colors } from "../../ui/tokens";
import { useKeyboardOpen } from "../../ui/useKeyboardOpen";
import { useLayout } from "../../ui/useLayout";
import { vorodazeShellCopy } from "../shellCopy";
import { almatyBookingDate } from "../signal/bookingDates";
import { newBookingText } from "../signal/bookingSummary";
import { type Announcement, NewBookingAnnouncer } from "../signal/NewBookingAnnouncer";
import { type ArrivalBatch, useNewBookings } from "../signal/newBookings";
import { FrameBookingsContext, NO_BOOKINGS } from "../signal/useFrameBookings";
import type { VorodazeVenue } from "../vorodazeVenue";
import { ConsoleEntry } from "./ConsoleEntry";
import { useBookingSignal, useConsoleEntry, useUnansweredReviews } from "./frameReads";
import { type FrameSection, frameTabs } from "./frameTabs";
import { NavTabs } from "./NavTabs";
import { type FrameHead, PageHeadBar } from "./PageHeadBar";
import { SideRail } from "./SideRail";
import { TopBar } from "./TopBar";
import { useFreshReturn } from "./useFreshReturn";
import { useOpenPage } from "./useOpenPage";
import { usePageName } from "./usePageName";

type VorodazeFrameProps = {
  venue: VorodazeVenue;
  section: FrameSection;
  head?: FrameHead;
  /** The page's own count, when it reads the bookings itself. */
  pendingBookings?: number;
  children: ReactNode;
};

/** What stands around every page of the cabinet: the venue, the navigation with its badges, and the page's head. */
export function VorodazeFrame({ venue, section, head, pendingBookings, children }: VorodazeFrameProps) {
  const { locale } = useI18n();
  const copy = vorodazeShellCopy[locale];
  const { sideNav } = useLayout();
  // Added below the narrow tab bar, whose `SafeAreaView` leaves out the bottom edge so that the
  // inset is not counted twice.
  const barInset = useSafeAreaInsets().bottom;
  // Passed on unchanged beside the rail. In the narrow layout the value becomes true, since the
  // tab bar there takes up the bottom inset itself.
  const holdsInset = use(TabBarHoldsInset);
  const typing = useKeyboardOpen();
  const openPage = useOpenPage(venue);
  useFreshReturn();

  const [choosingVenue, setChoosingVenue] = useState(false);
  // The label of the section's tab is the fallback name. A section without a tab, such as
  // "manage", gives undefined and relies on the page's own heading.
  const { titled, hasTitle } = usePageName(frameTabs(venue, copy).find(({ key }) => key === section)?.label);
  const page = useRef<View>(null);
  // Runs once on mount: when the focus is loose after a page change it is parked on the main area.
  // Later renders must not move it.
  useEffect(() => {
    if (focusIsLoose()) parkFocus(page.current);
  }, []);

  // The bookings section gets neither polling nor notices from the frame.
  const inBookings = section === "bookings";
  const { data: signal, isError: failed } = useBookingSignal(venue, !inBookings && venue.can("bookings"));
  // Until the first answer arrives this is the shared empty list; `ready` in the context tells the
  // page that case from a venue without bookings.
  const items = signal?.items ?? NO_BOOKINGS;
  // Undefined input stands for "nothing to compare yet". Passing an empty list instead would look
  // like an answer that holds no bookings.
  const { notice } = useNewBookings(signal && !inBookings ? [signal] : undefined, venue.place.id);
  const unansweredReviews = useUnansweredReviews(venue);
  const seesConsole = useConsoleEntry(venue, section);

  // Built once and placed in either the rail or the bottom bar. The page's own count wins even
  // when it is 0, because `??` falls through for null and undefined alone; otherwise the pending
  // bookings among the polled items are counted, so 3 pending out of 20 show 3.
  const tabs = (
    <NavTabs
      venue={venue}
      section={section}
      copy={copy}
      pendingBookings={pendingBookings ?? items.filter((booking) => booking.status === "pending").length}
      unansweredReviews={unansweredReviews}
      place={sideNav ? "rail" : "bar"}
    />
  );
  // `TopBar` gets this in the narrow layout and `SideRail` in the wide one, so it appears once.
  const consoleEntry = seesConsole ? (
    <ConsoleEntry copy={copy} selected={section === "manage"} inRail={sideNav} onPress={() => openPage("manage")} />
  ) : null;
  // A head given by the page wins. With analytics on, reviews have no tab and sit below the
  // restaurant hub, so they get a way back to it.
  const pageHead = head ?? (section === "reviews" && venue.analyticsOn ? HUB_ABOVE : null);

  // The page keeps its place in both layouts: turning the phone must not empty a form.
  return (
    <SafeAreaView edges={sideNav ? undefined : ["top", "left", "right"]} style={styles.screen}>
      {sideNav ? <SideRail copy={copy} tabs={tabs} consoleEntry={consoleEntry} venue={venue} /> : null}
      <View style={styles.main}>
        <TopBar
          venue={venue}
          copy={copy}
          locale={locale}
          consoleEntry={sideNav ? null : consoleEntry}
          titled={hasTitle}
          open={choosingVenue}
          setOpen={setChoosingVenue}
        />
        <View ref={page} role="main" {...hiddenFromReaders(choosingVenue)} style={styles.page}>
          <PageTitled value={titled}>
            {pageHead ? (
              <PageHeadBar
                head={pageHead}
                copy={copy}
                onBack={() => venue.back(pageHead.parent ?? { page: "bookings" })}
              />
            ) : null}
            <TabBarHoldsInset value={!sideNav || holdsInset}>
              <FrameBookingsContext value={{ items, ready: signal !== undefined, failed }}>
                <ContentFade mode={section} style={styles.page} testID="vorodaze-page">
                  {children}
                </ContentFade>
              </FrameBookingsContext>
            </TabBarHoldsInset>
          </PageTitled>
        </View>
        {sideNav ? (
          <NewBookingAnnouncer notice={inBookings ? null : announcement(items, notice, locale)} />
        ) : (
          <View
            role="navigation"
            {...hiddenFromReaders(choosingVenue)}
            style={[styles.tabBar, { paddingBottom: barInset }, typing && styles.gone]}
          >
            {tabs}
          </View>
        )}
      </View>
    </SafeAreaView>
  );
}

/**
 * Kept outside the component, as it depends on nothing and can be the same object on every render.
 */
const HUB_ABOVE: FrameHead = { parent: { page: "restaurant" } };

/**
 * Gives null when there is no new batch or no text for it. The batch goes along as `serial`, so
 * two batches with the same wording can still be told apart.
 */
function announcement(
  items: readonly VorodazeBooking[],
  notice: ArrivalBatch | null,
  locale: Locale,
): Announcement | null {
  const text = newBookingText(items, notice, almatyBookingDate(), locale);
  return notice && text ? { serial: notice.batch, text } : null;
}

/**
 * `minWidth: 0` lets the main column shrink beside the rail instead of being held open by long
 * content.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: "row", backgroundColor: colors.background },
  main: { flex: 1, minWidth: 0 },
  page: { flex: 1 },
  tabBar: {
    backgroundColor: colors.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
  // The keyboard leaves little room; it covers the system's bottom edge as well.
  gone: { display: "none" },
});
