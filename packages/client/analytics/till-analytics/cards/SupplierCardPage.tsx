/*
 * Shows one supplier: the phone with a call button, what to order now, the products it delivers
 * and past deliveries. The page component runs the query and owns the order window, which it
 * renders beside the shell. The shell frames the answer, the body splits it into two columns, and
 * the order card opens the window through the onOrder callback.
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { SupplierCard } from "../../../core/api/reports/itemCards";
import { SentTag } from "../../hub/tasks/SentTag";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { CardName } from "../../kit/parts/CardName";
import { Empty } from "../../kit/parts/Empty";
import { Line } from "../../kit/parts/Line";
import { Lines } from "../../kit/parts/Lines";
import { Tag } from "../../kit/parts/Tag";
import { getSupplierCard } from "../analyticsTillClient";
import { OrderLines } from "../order/OrderLines";
import { useOrderWindow } from "../order/useOrderWindow";
import { lasts, quantity } from "../stock/stockWording";
import { CallButton } from "./CallButton";
import { Columns } from "./Columns";
import { cardsWords } from "./copy/cardsCopy";
import { type StockCardProps, StockCardShell } from "./StockCardShell";

type BodyProps = { frame: AnalyticsFrame; data: SupplierCard };
type OrderProps = BodyProps & { onOrder: () => void };

export function SupplierCardPage(card: StockCardProps) {
  const { frame, id } = card;
  const { venue, locale } = frame;
  const order = useOrderWindow(frame);
  // The locale is part of both the key and the request, which the product card does without, so
  // another language gets its own cache entry instead of the answer fetched for the previous one.
  const query = useQuery({
    queryKey: analyticsTillKeys.stockCard(venue.managerId, venue.place.id, "supplier", id, locale),
    queryFn: ({ signal }) => getSupplierCard(venue.place.id, venue.token, id, locale, signal),
    enabled: venue.stockAvailable,
    retry: false,
  });
  return (
    <>
      <StockCardShell {...card} kind="supplier" title={query.data?.supplier?.name} query={query}>
        {(data) => <SupplierBody frame={frame} data={data} onOrder={order.open} />}
      </StockCardShell>
      {order.sheet}
    </>
  );
}

/**
 * An inactive supplier keeps its phone, order card and lists; the only difference here is a note
 * under the phone.
 */
function SupplierBody({ frame, data, onOrder }: OrderProps) {
  const { supplier } = data;
  // An answer without a supplier leaves the page frame empty, and the title falls back to the
  // wording for the kind.
  if (!supplier) return null;
  // With reportsOnly the whole order card goes, whereas the product card keeps its order text and
  // drops just the button.
  return (
    <Columns
      left={
        <>
          <Card testID="analytics-supplier-card">
            <Line
              first
              title={supplier.phone || cardsWords(frame).supplier.noPhone}
              sub={supplier.active ? null : frame.words.suppliers.inactive}
              right={<CallButton frame={frame} name={supplier.name} phone={supplier.phone} />}
            />
          </Card>
          {frame.venue.reportsOnly ? null : <OrderNow frame={frame} data={data} onOrder={onOrder} />}
        </>
      }
      right={<SupplierLists frame={frame} data={data} />}
    />
  );
}

/**
 * A missing order, missing lines and an empty list all end in the same empty text. The button sits
 * in the filled branch, so the window can't be opened from this card with nothing to order. An
 * order already sent keeps its lines and button and gains a tag with the time.
 */
function OrderNow({ frame, data: { order, order_days }, onOrder }: OrderProps) {
  // The average note and the button label are borrowed from the product texts, so both cards word
  // them alike.
  const { supplier: texts, product } = cardsWords(frame);
  // A total of null or 0 is left out rather than printed, and so is the average note when
  // order_days is missing or 0.
  return (
    <Card testID="analytics-supplier-order">
      <CardHead icon="leaf" title={texts.order} />
      {order?.lines?.length ? (
        <>
          {order.sent_at ? (
            <View style={kit.wrapRow}>
              <SentTag frame={frame} at={order.sent_at} />
            </View>
          ) : null}
          <OrderLines frame={frame} lines={order.lines} idPrefix="analytics-supplier-order" />
          <View>
            {order.amount_minor ? <Text style={kit.strong}>{texts.orderTotal(money(order.amount_minor))}</Text> : null}
            {order_days ? <Text style={kit.meta}>{product.byAverage(order_days)}</Text> : null}
          </View>
          <MainButton label={product.orderAct} onPress={onOrder} testID="analytics-supplier-order-open" />
        </>
      ) : (
        <Empty text={texts.nothing} testID="analytics-supplier-nothing" />
      )}
    </Card>
  );
}

/**
 * The lines of a delivery are joined into one text, so two lines worded A and B read "A, B". A
 * line without a name keeps its quantity beside an empty name, and a delivery without lines gets
 * no sub text.
 */
function SupplierLists({ frame, data }: BodyProps) {
  const texts = cardsWords(frame).supplier;
  return (
    <>
      <Card testID="analytics-supplier-items">
        <CardHead title={texts.items} />
        <Lines
          rows={data.products}
          none={texts.noItems}
          line={(product, position) => ({
            name: <CardName frame={frame} kind="product" id={product.item_id} name={product.name} />,
            right: <Tag {...lasts(frame, product)} />,
            testID: `analytics-supplier-item-${position}`,
          })}
        />
      </Card>
      <Card testID="analytics-supplier-deliveries">
        <CardHead icon="history" title={texts.deliveries} />
        <Lines
          rows={data.receipts}
          none={texts.noDeliveries}
          line={({ day, amount_minor, lines }, position) => ({
            title: texts.delivery(day, money(amount_minor)),
            sub: lines
              ?.map((line) => texts.deliveryLine(line.name ?? "", quantity(frame, line.quantity_milli, line.unit)))
              .join(", "),
            testID: `analytics-supplier-delivery-${position}`,
          })}
        />
      </Card>
    </>
  );
}
