/*
 * Draws the lines of a supplier order: product card link, quantity, and an approximate sum where
 * one is known.
 */
import type { SupplierOrderLine } from "../../../core/api/reports/stockAnalytics";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { CardName } from "../../kit/parts/CardName";
import { Lines } from "../../kit/parts/Lines";
import { quantity } from "../stock/stockWording";

type OrderLinesProps = {
  frame: AnalyticsFrame;
  /**
   * Leaving price_minor out of the type lets callers pass lines that carry no price.
   */
  lines: readonly Omit<SupplierOrderLine, "price_minor">[];
  /** followed by "-" and the line's position */
  idPrefix?: string;
};

/**
 * Only a null or absent sum hides the amount; 0 is still shown. Positions count from 0, so a
 * prefix "x" gives "x-0" first.
 */
export function OrderLines({ frame, lines, idPrefix }: OrderLinesProps) {
  return (
    <Lines
      rows={lines}
      line={({ item_id, name, unit, quantity_milli, amount_minor }, position) => ({
        name: <CardName frame={frame} kind="product" id={item_id} name={name} />,
        sub: amount_minor == null ? null : frame.words.about(money(amount_minor)),
        value: quantity(frame, quantity_milli, unit),
        testID: idPrefix && `${idPrefix}-${position}`,
      })}
    />
  );
}
