import type { ProductStock } from "../../../core/api/stockAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { Tag } from "../../kit/parts/Tag";
import { CardName } from "../cards/CardName";
import { Lines } from "../sales/reports/Lines";
import { lasts, quantity } from "./stockWording";

type ProductLinesProps = { frame: AnalyticsFrame; products: readonly ProductStock[]; none: string; noneID?: string };

export function ProductLines({ frame, products, none, noneID }: ProductLinesProps) {
  const { line, lineIdle } = frame.words.stock;
  return (
    <Lines
      rows={products}
      none={none}
      noneID={noneID}
      line={(product) => {
        const { item_id, name, unit, left_milli, per_day_milli } = product;
        const left = quantity(frame, left_milli, unit);
        return {
          name: <CardName frame={frame} kind="product" id={item_id} name={name} />,
          sub: per_day_milli ? line(left, quantity(frame, per_day_milli, unit)) : lineIdle(left),
          right: <Tag {...lasts(frame, product)} />,
          testID: `analytics-product-${item_id}`,
        };
      }}
    />
  );
}
