/*
 * Sums up the suggested order: how many products, from how many suppliers, for about how much,
 * with a button that opens the order. The wording narrows to what is known, and the note on usage
 * days stands below in either case.
 */
import { Text, View } from "react-native";
import type { StockAnswer } from "../../../core/api/reports/stockAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { Empty } from "../../kit/parts/Empty";
import { helpOf } from "../../kit/states/help";
import { UsageNote } from "./UsageNote";

type OrderCardProps = {
  frame: AnalyticsFrame;
  order: StockAnswer["order"];
  usageDays: number | undefined;
  onOrder: () => void;
};

/**
 * A missing order and one with 0 products both end in the empty text, without a button. With no
 * suppliers the line names the products alone, and an amount of 0 or null is dropped together with
 * the space that parts it from the next sentence.
 */
export function OrderCard({ frame, order, usageDays, onOrder }: OrderCardProps) {
  const { stock } = frame.words;
  return (
    <Card testID="analytics-order">
      <CardHead icon="leaf" title={stock.order} help={helpOf(frame, "stock")} />
      {order?.products ? (
        <>
          <View>
            <Text testID="analytics-order-line" style={kit.answer}>
              {order.suppliers ? stock.orderLine(order.products, order.suppliers) : stock.orderPlain(order.products)}
            </Text>
            <Text style={kit.meta}>
              {order.amount_minor ? `${stock.about(money(order.amount_minor))} ` : null}
              {stock.byAverage(order.days)}
            </Text>
          </View>
          <MainButton label={stock.orderAct} onPress={onOrder} testID="analytics-order-open" />
        </>
      ) : (
        <Empty text={stock.orderNone} testID="analytics-order-none" />
      )}
      <UsageNote frame={frame} days={usageDays} />
    </Card>
  );
}
