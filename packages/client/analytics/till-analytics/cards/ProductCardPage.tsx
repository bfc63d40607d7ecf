/*
 * Shows one stock product: its price, what is left, daily use, a suggested order, a chart of use
 * by day, the dishes it goes into and its supplier. The page component runs the query and owns the
 * order window, the shell frames the answer, and the body is drawn only when that answer holds a
 * product. The order button in the figures reaches the window through the onOrder callback handed
 * down.
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { ProductCard } from "../../../core/api/reports/itemCards";
import { labelOf } from "../../../core/format/labelOf";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import { type BarPoint, dayAxis } from "../../kit/figures/barLayout";
import { Stat } from "../../kit/figures/Stat";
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
import { weekdayOf } from "../../kit/period/periods";
import { getProductCard } from "../analyticsTillClient";
import { useOrderWindow } from "../order/useOrderWindow";
import { lasts, quantity } from "../stock/stockWording";
import { CallButton } from "./CallButton";
import { ChosenBars } from "./ChosenBars";
import { Columns } from "./Columns";
import { cardsWords } from "./copy/cardsCopy";
import { type StockCardProps, StockCardShell } from "./StockCardShell";

/**
 * product travels apart from data because the field in the answer may be null; the page checks it
 * once and the parts below need no check of their own.
 */
type BodyProps = { frame: AnalyticsFrame; data: ProductCard; product: NonNullable<ProductCard["product"]> };

export function ProductCardPage(card: StockCardProps) {
  const { frame, id } = card;
  const { managerId, place, token, stockAvailable } = frame.venue;
  // Held above the shell, so the order window doesn't depend on the body staying mounted while the
  // query changes.
  const order = useOrderWindow(frame);
  // With stock unavailable the query doesn't start by itself, and the shell shows its stock notice
  // instead of an answer.
  const query = useQuery({
    queryKey: analyticsTillKeys.stockCard(managerId, place.id, "product", id),
    queryFn: ({ signal }) => getProductCard(place.id, token, id, signal),
    enabled: stockAvailable,
    retry: false,
  });
  return (
    <>
      <StockCardShell {...card} kind="product" title={query.data?.product?.name} query={query}>
        {(data) =>
          data.product && <ProductBody frame={frame} data={data} product={data.product} onOrder={order.open} />
        }
      </StockCardShell>
      {order.sheet}
    </>
  );
}

/**
 * Figures and usage go left, dishes and supplier right. Only the figures can start an order, so
 * onOrder is taken off the shared props.
 */
function ProductBody({ onOrder, ...body }: BodyProps & { onOrder: () => void }) {
  return (
    <Columns
      left={
        <>
          <ProductFigures {...body} onOrder={onOrder} />
          <Usage {...body} />
        </>
      }
      right={<ProductLists {...body} />}
    />
  );
}

/**
 * The order text and the order button have separate conditions: a venue with reportsOnly still
 * reads the suggested quantity but gets no button. The "enough" text needs both a missing order
 * and the state ok or idle, so another state without an order adds no line.
 */
function ProductFigures({ frame, data: { order, order_days }, product, onOrder }: BodyProps & { onOrder: () => void }) {
  const { words, venue } = frame;
  const texts = cardsWords(frame).product;
  // A null price gives the no-price text, while a price of 0 is still printed as money. For daily
  // use, null and 0 both give the no-use text.
  const { unit, price_minor, left_milli, per_day_milli, state } = product;
  return (
    <Card testID="analytics-product-card">
      <Text style={kit.meta}>
        {price_minor == null ? texts.noPrice : texts.price(money(price_minor), labelOf(words.units, unit))}
      </Text>
      <View style={kit.stats}>
        <Stat roomy label={texts.left} value={quantity(frame, left_milli, unit)} testID="analytics-product-left" />
        <Stat roomy label={texts.perDay} value={per_day_milli ? quantity(frame, per_day_milli, unit) : texts.noUse} />
      </View>
      <View style={kit.wrapRow}>
        <Tag {...lasts(frame, product)} testID="analytics-product-lasts" />
      </View>
      {order ? (
        <View>
          <Text testID="analytics-product-order" style={kit.strong}>
            {texts.order(
              quantity(frame, order.quantity_milli, order.unit),
              order.amount_minor == null ? null : money(order.amount_minor),
            )}
          </Text>
          {order_days ? <Text style={kit.meta}>{texts.byAverage(order_days)}</Text> : null}
        </View>
      ) : null}
      {order && !venue.reportsOnly ? (
        <MainButton label={texts.orderAct} onPress={onOrder} testID="analytics-product-order-open" />
      ) : null}
      {!order && (state === "ok" || state === "idle") ? <Text style={kit.body}>{texts.enough}</Text> : null}
    </Card>
  );
}

/**
 * A day with used_milli of 0 keeps the value 0 and is worded as a quantity, while a missing one
 * becomes a null value worded as no data, so an uncounted day can't pass for a day without use.
 */
function Usage({ frame, data, product }: BodyProps) {
  const { copy, words } = frame;
  const texts = cardsWords(frame).product;
  const { usage } = data;
  // The day doubles as the bar's key, and ChosenBars takes the first point that matches, so each
  // day must occur once in usage.
  const points = usage.map(
    ({ day, used_milli }, index): BarPoint => ({
      key: day,
      value: used_milli ?? null,
      missing: "uncounted",
      said: texts.usagePoint(day, used_milli == null ? copy.noData : quantity(frame, used_milli, product.unit)),
      axis: dayAxis(day, index, usage.length, copy.date.short(weekdayOf(day))),
    }),
  );
  // One uncounted day is enough to show the legend; an empty usage list shows none.
  return (
    <Card testID="analytics-product-usage">
      <CardHead title={texts.usage} />
      <ChosenBars points={points} label={texts.usage} hint={texts.usageLead} testID="analytics-product-usage-bars" />
      {usage.some(({ counted }) => !counted) ? <Text style={kit.meta}>{words.sales.chart.legendPlain}</Text> : null}
    </Card>
  );
}

/**
 * The dish rows are worded in the product's unit, because per_portion_milli is an amount of this
 * product. A supplier with a null or empty phone gets the no-phone text.
 */
function ProductLists({ frame, data, product: { unit, supplier } }: BodyProps) {
  const { product: texts, dish, supplier: contact } = cardsWords(frame);
  return (
    <>
      <Card testID="analytics-product-dishes">
        <CardHead icon="menu" title={texts.usedIn} />
        <Lines
          rows={data.dishes}
          none={texts.noDishes}
          line={({ item_id, name, per_portion_milli }, position) => ({
            name: <CardName frame={frame} kind="dish" id={item_id} name={name} />,
            value: dish.perPortion(quantity(frame, per_portion_milli, unit)),
            testID: `analytics-product-dish-${position}`,
          })}
        />
      </Card>
      <Card testID="analytics-product-supplier">
        <CardHead icon="taxi" title={texts.supplier} />
        {supplier ? (
          <Line
            first
            name={<CardName frame={frame} kind="supplier" id={supplier.id} name={supplier.name} />}
            sub={supplier.phone || contact.noPhone}
            right={<CallButton frame={frame} name={supplier.name} phone={supplier.phone} />}
          />
        ) : (
          <Empty text={texts.noSupplier} />
        )}
      </Card>
    </>
  );
}
