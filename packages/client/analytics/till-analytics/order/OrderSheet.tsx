/*
 * Shows the supplier order for a chosen number of days and swaps its whole content for one of two
 * inner views, the message text or the delivery form. One state value holds the open view, and
 * null means the list. Sending and arrival live in hooks here, above the views, so their notices
 * and failure counts outlast a switch. Closing an inner view leads back to the list, not out of
 * the sheet.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { Text, View } from "react-native";
import type { OrderDays, StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Chips } from "../../kit/parts/Chips";
import { Sheet } from "../../kit/parts/Sheet";
import { ReportPage } from "../../kit/ReportPage";
import { ORDER_DAYS } from "../../kit/reportNames";
import { Band } from "../../kit/states/Band";
import { ReceiveForm } from "../quick/ReceiveForm";
import { OrderText } from "./OrderText";
import { orderQuery, readOrderNow } from "./orderQuery";
import { SupplierBlock, type SupplierBlockProps } from "./SupplierBlock";
import { type Arrived, useArrival } from "./useArrival";
import { useOrderSending } from "./useOrderSending";

const USUAL_DAYS = 7;

/** A copy: after its delivery the group has left the order, while the success still stands in the sheet. */
type Opened = { view: "text"; group: SupplierOrder } | ({ view: "delivery" } & Arrived);

type OrderSheetProps = { frame: AnalyticsFrame; onClose: () => void };

export function OrderSheet({ frame: given, onClose }: OrderSheetProps) {
  const frame = closingBeforeCards(given, onClose);
  const { words, copy } = frame;
  // The chips work with string ids, so a choice is looked up in ORDER_DAYS again; an id that
  // matches nothing keeps the present days.
  const [days, setDays] = useState<OrderDays>(USUAL_DAYS);
  const [opened, setOpened] = useState<Opened | null>(null);
  const sending = useOrderSending(frame, days);
  const client = useQueryClient();
  const query = useQuery(orderQuery(frame, days));
  // Takes the days as an argument, so the delivery form can read the order for the span it was
  // opened with, whatever is chosen here.
  const readOrder = (ofDays: OrderDays) => readOrderNow(client, orderQuery(frame, ofDays));

  // Each press that changes the view goes through here, so a notice about one group is not left
  // standing over another.
  const show = (next: Opened | null) => {
    sending.clearNotice();
    setOpened(next);
  };
  const back = () => show(null);
  // The order is read before the delivery view opens, and the user may have opened a text
  // meanwhile. The current view then wins and the arrival is dropped.
  const { arrive, reading, failures } = useArrival(frame, days, readOrder, (arrived) =>
    setOpened((current) => current ?? { view: "delivery", ...arrived }),
  );
  const name = opened?.group.supplier?.name ?? words.order.noSupplier;

  if (opened?.view === "delivery") {
    // Takes the view tag off, leaving just the props that the form expects.
    const { view, ...arrived } = opened;
    return (
      <Sheet
        title={words.receive.title(name)}
        close={copy.close}
        onClose={back}
        page="delivery"
        testID="analytics-receive"
      >
        <ReceiveForm frame={frame} {...arrived} readOrder={readOrder} onClose={back} />
      </Sheet>
    );
  }
  if (opened) {
    return (
      <Sheet
        title={words.order.textTitle(name)}
        close={copy.close}
        onClose={back}
        page="text"
        testID="analytics-order-text"
      >
        <OrderText frame={frame} group={opened.group} sending={sending} onBack={back} />
      </Sheet>
    );
  }
  // Handed down unchanged to each supplier block through OrderList.
  const listed = {
    frame,
    sending,
    arriving: reading,
    onText: (group: SupplierOrder) => show({ view: "text", group }),
    onArrived: (supplierId: string) => {
      sending.clearNotice();
      arrive(supplierId);
    },
  };
  return (
    <Sheet
      title={words.order.title}
      close={copy.close}
      onClose={onClose}
      // A failure is told at the top, and the press may have been far below.
      page={`order ${failures + sending.failures}`}
      testID="analytics-order-sheet"
    >
      <View style={kit.wrapRow}>
        <Text aria-hidden style={kit.subhead}>
          {words.order.supplyLabel}
        </Text>
        <Chips
          label={words.order.supplyLabel}
          items={ORDER_DAYS.map((each) => ({ id: String(each), label: words.order.supply(each) }))}
          chosen={String(days)}
          onChoose={(id) => setDays(ORDER_DAYS.find((each) => String(each) === id) ?? days)}
          testID="analytics-order-days"
        />
      </View>
      <ReportPage<StockOrder> frame={frame} section="stock" query={query}>
        {(answer) => <OrderList order={answer} days={days} {...listed} />}
      </ReportPage>
    </Sheet>
  );
}

/**
 * Closes the sheet before a card opens, so that the card does not come up while the sheet is still
 * open. A frame without openCard is returned as it is, which keeps its absence visible to the
 * parts below.
 */
function closingBeforeCards(frame: AnalyticsFrame, close: () => void): AnalyticsFrame {
  const { openCard } = frame;
  if (!openCard) return frame;
  return {
    ...frame,
    openCard: (card) => {
      close();
      openCard(card);
    },
  };
}

/**
 * The three fields left out are worked out for each group in the list; the rest passes straight
 * through.
 */
type OrderListProps = Omit<SupplierBlockProps, "group" | "number" | "hasWarehouse"> & {
  order: StockOrder;
  days: OrderDays;
};

function OrderList({ order, days, ...block }: OrderListProps) {
  const { frame, sending } = block;
  const texts = frame.words.order;
  if (!order.suppliers.length) {
    return (
      <Text testID="analytics-order-empty" style={kit.few}>
        {texts.none}
      </Text>
    );
  }
  // The total falls back to wording without money when the sum is null or 0. Blocks are numbered
  // from 1, and that number ends up in their test ids. The group without a supplier takes the key
  // "none", so there can be only one such group.
  const products = order.products ?? 0;
  return (
    <>
      <View>
        <Text testID="analytics-order-total" style={kit.strong}>
          {order.amount_minor ? texts.total(money(order.amount_minor), products) : texts.totalPlain(products)}
        </Text>
        <Text style={kit.meta}>{texts.note(days)}</Text>
      </View>
      {sending.notice ? <Band text={sending.notice} testID="analytics-order-notice" /> : null}
      {order.suppliers.map((group, index) => (
        <SupplierBlock
          key={group.supplier?.id ?? "none"}
          {...block}
          group={group}
          number={index + 1}
          hasWarehouse={order.warehouse_id != null}
        />
      ))}
    </>
  );
}
