import { useState } from "react";
import type { StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { slotOf, type Unsettled, unsettledIn } from "../quick/unsettled";

export type Arrived = { group: SupplierOrder; warehouseId: string | null; unsettled: Unsettled | null };

export const isPriced = ({ lines }: SupplierOrder): boolean => lines.some(({ price_minor }) => price_minor != null);

/** A supplier has come: somebody else may have taken the goods in since the list was read, so it is read again first. */
export function useArrival(
  { venue: { managerId, place } }: AnalyticsFrame,
  readOrder: () => Promise<StockOrder>,
  onArrived: (arrived: Arrived) => void,
) {
  const [reading, setReading] = useState(false);
  const [failures, setFailures] = useState(0);

  const arrive = async (supplierId: string) => {
    setReading(true);
    try {
      const [order, unsettled] = await Promise.all([readOrder(), unsettledIn(slotOf(managerId, place.id, supplierId))]);
      const group = order.suppliers?.find(({ supplier }) => supplier?.id === supplierId);
      if (group && isPriced(group)) onArrived({ group, warehouseId: order.warehouse_id ?? null, unsettled });
    } catch {
      setFailures((count) => count + 1); // the list tells of it
    }
    setReading(false);
  };
  return { arrive, reading, failures };
}
