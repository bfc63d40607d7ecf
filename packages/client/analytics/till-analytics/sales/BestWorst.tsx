/*
 * Ranks dishes in one card: the best by portions and, where the answer opens that part, the slow
 * ones with a button to stop each. BestWorst hands the second part to WorstList, which shows a
 * text while the list is not ready, another when it is empty, and rows otherwise. Nothing is
 * stopped here: a press passes the dish to `onStop`, and the button gives way to a tag once the
 * answer or `stopped` says so.
 */
import { View } from "react-native";
import type { ResolvedPeriod, SalesAnswer } from "../../../core/api/reports/salesAnalytics";
import { count } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { LinkAction, QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { CardName } from "../../kit/parts/CardName";
import { Empty } from "../../kit/parts/Empty";
import { Line } from "../../kit/parts/Line";
import { Tag } from "../../kit/parts/Tag";
import { spanDays } from "../../kit/period/periods";
import type { SalesReportName } from "../../kit/reportNames";
import { useRememberOpener } from "../../kit/useOpener";
import { reportRowID } from "./ReportRows";
import { slowText, type Worst, worstSpan } from "./salesWording";

type WorstListProps = {
  frame: AnalyticsFrame;
  worst: Worst;
  period: ResolvedPeriod | undefined;
  /** from this tab: the answer may not know yet */
  stopped: readonly string[];
  onStop: (dish: Worst["dishes"][number]) => void;
};

/**
 * `worst` is taken out and put back with the answer's own type, because it may be absent here,
 * while WorstList is drawn only after that has been checked.
 */
type BestWorstProps = Omit<WorstListProps, "worst"> &
  Pick<SalesAnswer, "best" | "worst"> & { onOpen: (report: SalesReportName) => void };

export function BestWorst({ frame, best, worst, period, stopped, onStop, onOpen }: BestWorstProps) {
  const { sales, portions } = frame.words;
  const rememberOpener = useRememberOpener();
  // The id remembered is that of the dishes row in ReportRows, not of this link, so it has to come
  // from the same function that names the row. It is set before `onOpen`, which may take this tab
  // off the screen.
  const openDishes = () => {
    rememberOpener(reportRowID("dishes"));
    onOpen("dishes");
  };
  return (
    <Card testID="analytics-sales-ranks">
      <CardHead icon="trophy" title={sales.best} />
      {best.length ? (
        <View>
          {best.map(({ item_id, name, quantity }, index) => (
            <Line
              key={item_id}
              first={index === 0}
              rank={index + 1}
              name={<CardName frame={frame} kind="dish" id={item_id} name={name} />}
              value={portions(quantity, count(quantity))}
              testID={`analytics-sales-best-${index + 1}`}
            />
          ))}
        </View>
      ) : (
        <Empty text={sales.bestNone} testID="analytics-sales-best-none" />
      )}
      {worst?.access?.open ? (
        <WorstList frame={frame} worst={worst} period={period} stopped={stopped} onStop={onStop} />
      ) : null}
      <LinkAction label={sales.allDishes} onPress={openDishes} testID="analytics-sales-all-dishes" />
    </Card>
  );
}

function WorstList({ frame, worst, period, stopped, onStop }: WorstListProps) {
  const { venue, copy } = frame;
  const { sales } = frame.words;
  // May be missing. The title then names no number of days, and the same value goes to each dish's
  // CardName, so the heading and the names speak of one span.
  const span = worstSpan(worst, period);

  // The order of the tests matters. The tag comes first, so that someone who may not stop dishes
  // still sees which are stopped. A dish whose id is in `stopped` gets the tag even if its own
  // `stopped` is still false.
  const actionFor = (dish: Worst["dishes"][number]) => {
    const { item_id, name } = dish;
    if (dish.stopped || stopped.includes(item_id))
      return <Tag text={sales.stopped} tone="warn" testID={`analytics-stopped-${item_id}`} />;
    // Both are needed: the editor must be on for the venue, and the user must have the right to
    // it. Otherwise the row stays, without an action.
    if (!venue.editorEnabled || !venue.can("venue")) return null;
    return (
      <QuietButton
        small
        label={sales.stop}
        said={sales.stopOf(name)}
        onPress={() => onStop(dish)}
        testID={`analytics-stop-${item_id}`}
      />
    );
  };
  const list = () => {
    // Readiness is tested before emptiness, so a list that is still being gathered is not told as
    // "no slow dishes". With a `since` the text is made from that date; without one it says only
    // that there are no data.
    if (!worst.ready)
      return (
        <Empty text={worst.since ? sales.worstSoon(worst.since) : copy.noData} testID="analytics-sales-worst-soon" />
      );
    if (!worst.dishes?.length) return <Empty text={sales.worstNone} testID="analytics-sales-worst-none" />;
    return (
      <View testID="analytics-sales-worst">
        {worst.dishes.map((dish, index) => (
          <Line
            key={dish.item_id}
            first={index === 0}
            name={<CardName frame={frame} kind="dish" id={dish.item_id} name={dish.name} span={span} />}
            sub={slowText(frame, dish)}
            right={actionFor(dish)}
          />
        ))}
      </View>
    );
  };
  return (
    <>
      <View style={kit.line} />
      <CardHead icon="skip" title={span ? sales.worstDays(spanDays(span)) : sales.worst} />
      {list()}
    </>
  );
}
