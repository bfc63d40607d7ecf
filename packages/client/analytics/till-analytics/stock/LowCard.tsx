/*
 * Lists the products running low, with a link to the full product report that carries the number
 * of products given.
 */
import type { ProductStock } from "../../../core/api/reports/stockAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { LinkAction } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { useRememberOpener } from "../../kit/useOpener";
import { ProductLines } from "./ProductLines";
import { stockRowID } from "./StockReportRows";

type LowCardProps = {
  frame: AnalyticsFrame;
  low: readonly ProductStock[];
  products: number;
  onOpen: (report: "products") => void;
};

export function LowCard({ frame, low, products, onOpen }: LowCardProps) {
  const { stock } = frame.words;
  const rememberOpener = useRememberOpener();
  // Notes the products row of the report list as the opener, not this link, and does so before
  // `onOpen`, because opening a report takes the home page off the screen.
  const openAll = () => {
    rememberOpener(stockRowID("products"));
    onOpen("products");
  };
  return (
    <Card testID="analytics-low">
      <CardHead title={stock.low} />
      <ProductLines frame={frame} products={low} none={stock.noLow} noneID="analytics-low-none" />
      <LinkAction label={stock.all(products)} onPress={openAll} testID="analytics-stock-all" />
    </Card>
  );
}
