import { useState } from "react";
import type { OrderDays, StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { settle, slotOf, type Unsettled, unsettledIn } from "../quick/unsettled";
import { saveReceipt } from "../quickActionsClient";

export type Arrived = {
  group: SupplierOrder;
  days: OrderDays;
  warehouseId: string | null;
  unsettled: Unsettled | null;
};

export const isPriced = ({ lines }: SupplierOrder): boolean => lines.some(({ price_minor }) => price_minor != null);

/** A supplier has come: somebody else may have taken the goods in since the list was read, so it is read again first. */
export function useArrival(
  { venue: { managerId, place, token }, today }: AnalyticsFrame,
  days: OrderDays,
  readOrder: (days: OrderDays) => Promise<StockOrder>,
  onArrived: (arrived: Arrived) => void,
) {
  const [reading, setReading] = useState(false);
  const [failures, setFailures] = useState(0);

  /** One of an earlier day that was never posted is forgotten: its goods may long have come in another way. */
  const stillUnsettled = async (slot: string): Promise<Unsettled | null> => {
    const kept = await unsettledIn(slot);
    if (!kept || kept.receipt.day === today) return kept;
    const saved = await saveReceipt(place.id, token, kept.receipt, kept.holder).catch(() => null);
    if (saved?.status !== "draft") return kept;
    await settle(slot, kept);
    return null;
  };

  const arrive = async (supplierId: string) => {
    setReading(true);
    try {
      const order = await readOrder(days);
      const group = order.suppliers?.find(({ supplier }) => supplier?.id === supplierId);
      if (group && isPriced(group)) {
        const unsettled = await stillUnsettled(slotOf(managerId, place.id, supplierId));
        onArrived({ group, days, warehouseId: order.warehouse_id ?? null, unsettled });
      }
    } catch {
      setFailures((count) => count + 1); // the list tells of it
    }
    setReading(false);
  };
  return { arrive, reading, failures };
}
