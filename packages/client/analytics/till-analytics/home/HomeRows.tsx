/*
 * Lists the sections that take a single row each, followed by the tasks, in one group. A section
 * without wording drops out, and with no rows at all the group is not drawn. The stock row has two
 * faces: while an order is due it offers to place it, and once the tasks hold a sent one it shows
 * that order's wording and the means to take it back. Taking it back and changing a task both get
 * `refetchTasks`, so the rows can follow the new state.
 */
import { type ComponentProps, Fragment } from "react";
import { View } from "react-native";
import type { AnalyticsToday } from "../../../core/api/reports/analytics";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import type { PageTarget } from "../../../vorodaze/routes";
import { controlWordsOf } from "../../control/copy/controlCopy";
import { TaskRow } from "../../hub/tasks/TaskRow";
import { sentOrder, taskTexts } from "../../hub/tasks/taskWording";
import { useOrderUnsend } from "../../hub/tasks/useOrderUnsend";
import type { AnalyticsFrame } from "../../kit/frame";
import { MainButton } from "../../kit/parts/buttons";
import { Row, RowGroup } from "../../kit/parts/Row";
import type { HomeTexts } from "./homeCopy";
import { controlRow, orderRow, type RowTexts, reviewsRow, stopRow } from "./rowWording";
import { spokenLabel } from "./spokenLabel";
import { useRowReads } from "./useRowReads";

type HomeRowsProps = Pick<AnalyticsToday, "control" | "stop"> & {
  frame: AnalyticsFrame;
  text: HomeTexts;
  tillOpen: boolean;
  onOrder: () => void;
};

/**
 * `texts` decides whether the row exists: null or undefined leaves it out. `opens` is only spoken,
 * at the end of the label.
 */
type SectionRow = Pick<ComponentProps<typeof Row>, "icon" | "action"> & {
  id: string;
  texts: RowTexts | null | undefined;
  opens: string;
  target: PageTarget;
};

export function HomeRows({ frame, text, control, stop, tillOpen, onOrder }: HomeRowsProps) {
  const { venue, locale } = frame;
  // Each of these reads may still be empty on a given render, hence the guards on `order`,
  // `reviews` and `tasks` below.
  const { order, reviews, tasks, canMark, refetchTasks } = useRowReads(frame, tillOpen);
  const unsend = useOrderUnsend(frame, refetchTasks);
  // Found among the tasks. It replaces the wording of the stock row, picks its button and lets the
  // alert of `unsend` appear beneath it, so these three change together.
  const sent = sentOrder(frame, tasks);
  const { home } = controlWordsOf(locale);

  const orderButton = (
    <MainButton small label={text.stock.act} said={text.stock.actSaid} onPress={onOrder} testID="home-order" />
  );
  // Sent and allowed to mark gives the button that takes the order back; sent without that right
  // gives no button. Not sent gives the order button, but only when the order has a truthy
  // `products`.
  const stockButton = sent ? canMark && unsend.button : Boolean(order?.products) && orderButton;
  // The order here is the order on screen. Rights are checked in `texts`, so a row that the user
  // may not see ends up without wording. The stock row needs `order` even when a sent one supplies
  // its words.
  const sections: SectionRow[] = [
    {
      id: "control",
      icon: "bolt",
      texts: venue.controlOn ? controlRow(home, control, venue.can("owner")) : null,
      opens: home.opens,
      target: { page: "analytics", tab: "control" },
    },
    {
      id: "stop",
      icon: "menu",
      texts: venue.editor ? stopRow(text, stop) : null,
      opens: text.opens(text.sections.menu),
      target: { page: "menu" },
    },
    {
      id: "stock",
      icon: "catalogue",
      texts: order && (sent ?? orderRow(text, order)),
      action: stockButton && (
        <SteadyView since={sent ? "sent" : "due"} aimed={Boolean(sent)}>
          {stockButton}
        </SteadyView>
      ),
      opens: text.opens(text.sections.stock),
      target: { page: "analytics", tab: "stock" },
    },
    {
      id: "reviews",
      icon: "star",
      texts: reviews && reviewsRow(text, reviews, locale),
      opens: text.opens(text.sections.reviews),
      target: { page: "reviews" },
    },
  ];
  // Drops the sections without wording and merges the words of the others into the row. With
  // control at null and the other three worded, three rows remain and the stop list becomes the
  // first.
  const rows = sections.flatMap(({ texts, ...row }) => (texts ? { ...row, ...texts } : []));
  // Tasks without wording go before anything is counted, so that the empty check and the `first`
  // mark agree with what is drawn. After two section rows the first task reckons 2 + 0 and is not
  // first; with no section rows it is.
  const taskRows = (tasks ?? []).filter((task) => taskTexts(frame, task) !== null);
  if (rows.length + taskRows.length === 0) return null;

  return (
    <View role="group" accessibilityLabel={text.rowsLabel} testID="home-rows">
      <RowGroup>
        {rows.map(({ id, opens, target, ...row }, index) => (
          <Fragment key={id}>
            <Row
              {...row}
              said={spokenLabel(row.title, row.sub, opens)}
              onPress={() => venue.open(target)}
              first={index === 0}
              testID={`home-${id}`}
            />
            {id === "stock" && sent ? unsend.alert : null}
          </Fragment>
        ))}
        {taskRows.map((task, index) => (
          <TaskRow
            key={task.id}
            frame={frame}
            task={task}
            first={rows.length + index === 0}
            canMark={canMark}
            onOpen={() => venue.open({ page: "analytics", tab: task.kind === "price" ? "stock" : "sales" })}
            onChanged={refetchTasks}
          />
        ))}
      </RowGroup>
    </View>
  );
}
