/*
 * Draws the body of the products report: one card with the value of the stock, a second with the
 * product lines and the usage note under them. A missing value is shown as money of 0, whereas a
 * missing number of usage days is handed on, and UsageNote then draws nothing.
 */
import { Text, View } from "react-native";
import type { ProductsReport } from "../../../core/api/reports/stockAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { ProductLines } from "./ProductLines";
import { UsageNote } from "./UsageNote";

export function ProductsBody({ frame, data }: { frame: AnalyticsFrame; data: ProductsReport }) {
  const texts = frame.words.products;
  return (
    <View style={kit.stack}>
      <Card testID="analytics-products-value">
        <View>
          <Text style={kit.answer}>{texts.value(money(data.value_minor ?? 0))}</Text>
          <Text style={kit.meta}>{texts.valueNote}</Text>
        </View>
      </Card>
      <Card testID="analytics-products">
        <Text style={kit.meta}>{texts.lead}</Text>
        <ProductLines frame={frame} products={data.products} none={texts.none} />
        <UsageNote frame={frame} days={data.usage_days} />
      </Card>
    </View>
  );
}
