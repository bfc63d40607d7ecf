/*
 * Draws a list of products with what is left, the daily usage and a tag on how long the stock
 * lasts. The wording of amounts and of the tag comes from `stockWording`, and the caller supplies
 * the text for an empty list.
 */
import { View } from "react-native";
import type { ProductStock } from "../../../core/api/reports/stockAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { CardName } from "../../kit/parts/CardName";
import { Empty } from "../../kit/parts/Empty";
import { Line } from "../../kit/parts/Line";
import { Tag } from "../../kit/parts/Tag";
import { lasts, quantity } from "./stockWording";

type ProductLinesProps = {
  frame: AnalyticsFrame;
  products: readonly ProductStock[] | undefined;
  none: string;
  noneID?: string;
};

export function ProductLines({ frame, products, none, noneID }: ProductLinesProps) {
  // Undefined and an empty list look the same here, so a caller must deal with loading beforehand.
  if (!products?.length) return <Empty text={none} testID={noneID} />;
  return (
    <View>
      {products.map((product, index) => (
        <ProductLine key={product.item_id} frame={frame} product={product} first={index === 0} />
      ))}
    </View>
  );
}

/**
 * Left and daily amounts are worded in the product's own unit. A usage of 0 or null switches to
 * the idle line, which gives only what is left.
 */
function ProductLine({ frame, product, first }: { frame: AnalyticsFrame; product: ProductStock; first: boolean }) {
  const { line, lineIdle } = frame.words.stock;
  const { item_id, name, unit, left_milli, per_day_milli } = product;
  const left = quantity(frame, left_milli, unit);
  return (
    <Line
      first={first}
      name={<CardName frame={frame} kind="product" id={item_id} name={name} />}
      sub={per_day_milli ? line(left, quantity(frame, per_day_milli, unit)) : lineIdle(left)}
      right={<Tag {...lasts(frame, product)} />}
      testID={`analytics-product-${item_id}`}
    />
  );
}
