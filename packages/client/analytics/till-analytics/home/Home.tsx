/*
 * Puts together the home page of a venue and picks one of three states for it: the day's blocks, a
 * failure or a skeleton. Data that is not `over` wins over an error, and a band above the blocks
 * then tells that it is stale. `Day` spreads the blocks over one or two columns and leaves out
 * those whose access is not open. The one `generated_at` stamp gives the frame its day, the foot
 * its time and the bookings card the moment it reckons waits from. The order sheet is opened from
 * a row deep inside but drawn next to the scroll.
 */
import { RefreshControl, StyleSheet, Text, View } from "react-native";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { PageScroll } from "../../../ui/PageScroll";
import { colors, spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { useFrameBookings } from "../../../vorodaze/signal/useFrameBookings";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { LinkAction } from "../../kit/parts/buttons";
import { almatyClock, almatyDay } from "../../kit/period/periods";
import { Drawn } from "../../kit/states/Drawn";
import { FailedState } from "../../kit/states/FailedState";
import { staleOf } from "../../kit/states/failures";
import { Skeleton } from "../../kit/states/Skeleton";
import { StaleBand } from "../../kit/states/StaleBand";
import { useFrame } from "../../kit/useFrame";
import { useOrderWindow } from "../order/useOrderWindow";
import { BookingsBlock } from "./BookingsBlock";
import { HomeRows } from "./HomeRows";
import { type HomeTexts, vorodazeHomeCopy } from "./homeCopy";
import { QuietRow } from "./QuietRow";
import { TavoBlock } from "./TavoBlock";
import { TillBlock } from "./TillBlock";
import { TwoFactorCard } from "./TwoFactorCard";
import { useHomeDay } from "./useHomeDay";

/**
 * Inclusive: a window 810 wide gets two columns, one of 809 gets a single stack.
 */
const TWO_COLUMNS_FROM = 810;

/**
 * Kept outside the component, so that `useFrame` is handed the same function on every render.
 */
const noHelp = () => {};

export function Home({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const { sideNav } = useLayout();
  // `pull` and `pulling` belong to the pull gesture and its spinner. `refresh` serves the foot
  // link, the stale band and the retry of the failed state.
  const { query, over, refresh, pull, pulling } = useHomeDay(venue);
  const { data, error, isPaused } = query;
  // Any kind of staleness shows the band and takes away the live mark in the foot, so the two do
  // not stand together.
  const stale = staleOf(query);

  const text = vorodazeHomeCopy[locale];
  // Hooks have to run on every render, with or without data, so the day falls back to an empty
  // string until there is a stamp to take it from.
  const frame = useFrame(venue, locale, data ? almatyDay(data.generated_at) : "", noHelp);
  const { copy } = frame;
  // `open` goes down through `Day` to the stock row, while `sheet` is drawn here, after the page
  // scroll, so that it does not scroll with the rows.
  const order = useOrderWindow(frame);

  return (
    <>
      <PageScroll
        wide
        refreshControl={
          <RefreshControl refreshing={pulling} onRefresh={pull} colors={[colors.accent]} tintColor={colors.accent} />
        }
        column={{ style: sideNav ? kit.wideContent : kit.phoneContent }}
        testID="vorodaze-home"
      >
        <TwoFactorCard venue={venue} text={text} />
        {data && !over ? (
          <View testID="home-blocks" style={kit.stack}>
            {stale ? <StaleBand frame={frame} kind={stale} generatedAt={data.generated_at} retry={refresh} /> : null}
            <Day frame={frame} text={text} query={query} data={data} onOrder={order.open} />
            <View style={[kit.foot, styles.foot]}>
              <Text style={kit.meta} testID="home-updated">
                {copy.updated(almatyClock(data.generated_at))}
              </Text>
              {stale ? null : (
                <View style={kit.liveLine}>
                  <View style={kit.liveDot} />
                  <Text style={kit.meta}>{copy.live}</Text>
                </View>
              )}
              <LinkAction label={copy.refresh} onPress={refresh} testID="home-refresh" />
            </View>
          </View>
        ) : error || isPaused ? (
          <FailedState frame={frame} error={error} paused={isPaused} retry={refresh} />
        ) : (
          <Skeleton label={copy.loading} />
        )}
      </PageScroll>
      {order.sheet}
    </>
  );
}

type DayProps = {
  frame: AnalyticsFrame;
  text: HomeTexts;
  query: ReturnType<typeof useHomeDay>["query"];
  data: AnalyticsToday;
  onOrder: () => void;
};

/**
 * Mounted only once `data` is there, so it needs no loading state of its own. The left column
 * takes the cards and the right one the rows; in a narrow window the same order runs from top to
 * bottom.
 */
function Day({ frame, text, query, data, onOrder }: DayProps) {
  const { bookings, tavo, till, stop, control } = data;
  const columns = useLayout().width >= TWO_COLUMNS_FROM;
  // The requests come from their own hook and not from `data`, which is why the bookings card gets
  // both and words the loading and failure of this one itself.
  const latest = useFrameBookings();
  // Compared with `true` so that a missing till or a missing access becomes a plain false.
  const tillOpen = till?.access?.open === true;
  // Null when the till is closed or has no day yet. It decides two things at once: with a day the
  // sales card is drawn and the bookings card stays short, without one there is no sales card and
  // the bookings card lists its first tables instead.
  const tillDay = tillOpen ? till.day : null;
  return (
    <View testID={columns ? "home-columns" : undefined} style={columns ? kit.columns : kit.stack}>
      <View style={columns ? kit.column : kit.stack}>
        {bookings?.access?.open ? (
          <Drawn frame={frame} query={query}>
            <BookingsBlock
              venue={frame.venue}
              text={text}
              day={bookings}
              latest={latest}
              today={frame.today}
              asOf={Date.parse(data.generated_at)}
              listed={!tillDay}
            />
          </Drawn>
        ) : null}
        {tavo?.access?.open ? (
          <Drawn frame={frame} query={query}>
            <TavoBlock frame={frame} text={text} tavo={tavo} />
          </Drawn>
        ) : null}
        {tillDay ? (
          <Drawn frame={frame} query={query}>
            <TillBlock frame={frame} text={text} day={tillDay} />
          </Drawn>
        ) : null}
      </View>
      <View style={columns ? kit.column : kit.stack}>
        <Drawn frame={frame} query={query}>
          <HomeRows frame={frame} text={text} control={control} stop={stop} tillOpen={tillOpen} onOrder={onOrder} />
        </Drawn>
        <QuietRow frame={frame} access={till?.access} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ foot: { rowGap: 0, paddingHorizontal: spacing.xs } });
