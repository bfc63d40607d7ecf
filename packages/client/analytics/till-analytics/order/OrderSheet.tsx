import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { Text, View } from "react-native";
import type { OrderDays, StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Chips } from "../../kit/parts/Chips";
import { Sheet } from "../../kit/parts/Sheet";
import { ReportPage } from "../../kit/ReportPage";
import { ORDER_DAYS } from "../../kit/reportNames";
import { Band } from "../../kit/states/Band";
import { getStockOrder } from "../analyticsTillClient";
import { ReceiveForm } from "../quick/ReceiveForm";
import { OrderText } from "./OrderText";
import { SupplierBlock } from "./SupplierBlock";
import { type OrderSending, useOrderSending } from "./useOrderSending";

const USUAL_DAYS = 7;

/** A copy: after its delivery the group has left the order, while the success still stands in the sheet. */
type Opened = { view: "text" | "delivery"; group: SupplierOrder; warehouseId: string | null };

type OrderSheetProps = { frame: AnalyticsFrame; onChanged: () => void; onClose: () => void };

export function OrderSheet({ frame: given, onChanged, onClose }: OrderSheetProps) {
  const frame = closingBeforeCards(given, onClose);
  const { venue, words, copy, locale } = frame;
  const [days, setDays] = useState<OrderDays>(USUAL_DAYS);
  const [opened, setOpened] = useState<Opened | null>(null);
  const sending = useOrderSending(frame, days);
  const query = useQuery({
    queryKey: analyticsTillKeys.order(venue.managerId, venue.place.id, days, locale),
    queryFn: ({ signal }) => getStockOrder(venue.place.id, venue.token, days, locale, signal),
    retry: false,
  });

  const show = (next: Opened | null) => {
    sending.clearNotice();
    setOpened(next);
  };
  const back = () => show(null);
  const name = opened?.group.supplier?.name ?? words.order.noSupplier;

  if (opened?.view === "delivery") {
    const { group, warehouseId } = opened;
    return (
      <Sheet
        title={words.receive.title(name)}
        close={copy.close}
        onClose={back}
        page="delivery"
        testID="analytics-receive"
      >
        <ReceiveForm frame={frame} group={group} warehouseId={warehouseId} onDone={onChanged} onClose={back} />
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
  return (
    <Sheet title={words.order.title} close={copy.close} onClose={onClose} testID="analytics-order-sheet">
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
        {(order) => <OrderList frame={frame} order={order} days={days} sending={sending} onOpen={show} />}
      </ReportPage>
    </Sheet>
  );
}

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

type OrderListProps = {
  frame: AnalyticsFrame;
  order: StockOrder;
  days: OrderDays;
  sending: OrderSending;
  onOpen: (opened: Opened) => void;
};

function OrderList({ frame, order, days, sending, onOpen }: OrderListProps) {
  const texts = frame.words.order;
  if (!order.suppliers?.length) {
    return (
      <Text testID="analytics-order-empty" style={kit.few}>
        {texts.none}
      </Text>
    );
  }
  const products = order.products ?? 0;
  const warehouseId = order.warehouse_id ?? null;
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
          frame={frame}
          group={group}
          number={index + 1}
          hasWarehouse={warehouseId !== null}
          sending={sending}
          onOpen={(view) => onOpen({ view, group, warehouseId })}
        />
      ))}
    </>
  );
}
