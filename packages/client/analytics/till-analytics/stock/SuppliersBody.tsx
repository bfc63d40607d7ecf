/*
 * Lists the suppliers in one card, each with a name, a few lines of facts and, where a phone is
 * known, a button that calls it. The test ids count by position in the list, not by supplier id,
 * so they move when the order changes.
 */
import type { SuppliersReport } from "../../../core/api/reports/stockAnalytics";
import { callPhone } from "../../../core/files/callPhone";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardName } from "../../kit/parts/CardName";
import { Lines } from "../../kit/parts/Lines";

export function SuppliersBody({ frame, data }: { frame: AnalyticsFrame; data: SuppliersReport }) {
  const { order, suppliers } = frame.words;
  return (
    <Card testID="analytics-suppliers">
      <Lines
        rows={data.suppliers}
        none={suppliers.none}
        noneID="analytics-suppliers-none"
        line={(supplier, position) => {
          const { id, name, phone } = supplier;
          return {
            name: <CardName frame={frame} kind="supplier" id={id} name={name} />,
            sub: factsOf(frame, supplier),
            right: phone ? (
              <QuietButton
                small
                label={order.call}
                said={order.callOf(name)}
                onPress={() => callPhone(phone)}
                testID={`analytics-supplier-call-${position}`}
              />
            ) : null,
            testID: `analytics-supplier-${position}`,
          };
        }}
      />
    </Card>
  );
}

/**
 * Builds the text under the name, one fact a line, and drops the empty ones. An inactive supplier
 * with 3 products, no receipt, no phone and 0 to order gets two lines: products(3) joined with
 * noLine, then the inactive text.
 */
function factsOf({ words }: AnalyticsFrame, supplier: SuppliersReport["suppliers"][number]): string {
  const { products, phone, active, last_receipt_day, last_receipt_minor, to_order_minor } = supplier;
  const texts = words.suppliers;
  // A receipt day without a sum still counts as a receipt and reads as money of 0.
  const last = last_receipt_day ? texts.line(last_receipt_day, money(last_receipt_minor ?? 0)) : texts.noLine;
  const toOrder = to_order_minor ? texts.toOrder(money(to_order_minor)) : null;
  return [`${texts.products(products)} · ${last}`, phone, active ? null : texts.inactive, toOrder]
    .filter(Boolean)
    .join("\n");
}
