import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { TillStockDoc } from "../../../core/api/ownTill/tillStock";
import type { OrderDays, StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { factReads } from "../../../core/cache/facts";
import { statusOf } from "../../../core/http/failure";
import { createIdempotencyKey } from "../../../core/http/requestIdentity";
import { isRefusal } from "../../../core/write/outcome";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { OvertakenError, type Receipt, receiveGoods } from "../quickActionsClient";
import { type FormLine, lessIsDue } from "./receiptLines";
import { keepUnsettled, settle, slotOf, type Unsettled } from "./unsettled";

export type DeliveryOptions = {
  frame: AnalyticsFrame;
  /** as the order stood when the form opened */
  group: SupplierOrder;
  days: OrderDays;
  warehouseId: string;
  supplierId: string;
  /** of an earlier form */
  unsettled: Unsettled | null;
  readOrder: (days: OrderDays) => Promise<StockOrder>;
};

/** The delivery of one supplier: sent with the same id, version and lines until a success or a refusal settles it. */
export function useDelivery(options: DeliveryOptions) {
  const { frame, warehouseId, supplierId, unsettled, readOrder } = options;
  const { managerId, place, token } = frame.venue;
  const client = useQueryClient();
  const slot = slotOf(managerId, place.id, supplierId);
  const [held, setHeld] = useState(unsettled);
  const [{ docId, holder, ordered, days }] = useState(() => ({
    docId: unsettled?.receipt.docId ?? createIdempotencyKey(),
    holder: unsettled?.holder ?? { version: null },
    // One that an earlier version has kept knows neither.
    ordered: unsettled?.ordered ?? options.group.lines,
    days: unsettled?.days ?? options.days,
  }));
  /** The last try got as far as the document. */
  const sent = useRef(false);
  const [accepted, setAccepted] = useState<TillStockDoc | null>(null);

  const touches = factReads(managerId, place.id, "stock");
  const { send, pending, error } = useWrite<Unsettled, TillStockDoc>({
    offline: "now",
    touches,
    call: async (delivery) => {
      const { receipt } = delivery;
      sent.current = false;
      // Read before the save: if that finds a draft, the goods no longer due have come in with another document.
      const overtaken = lessIsDue(ordered, await readOrder(days), receipt.lines);
      if (overtaken && delivery !== held) throw new OvertakenError();
      sent.current = true;
      await keepUnsettled(slot, delivery);
      return receiveGoods(place.id, token, receipt, delivery.holder, async () => {
        if (overtaken) throw new OvertakenError();
        await keepUnsettled(slot, delivery);
      });
    },
    onSuccess: (doc, delivery) => {
      settle(slot, delivery);
      setAccepted(doc);
      // An order from before would offer the same goods again for as long as its new read takes, or fails.
      client.resetQueries({ queryKey: [...analyticsTillKeys.stock(managerId, place.id), "order"] });
      readAgain(client, touches);
    },
    onError: (failure, delivery) => {
      if (!sent.current) return;
      const repeated = delivery === held;
      // These two come before the backend looks at the document, so they say nothing of an earlier try.
      const unread = statusOf(failure) === 401 || statusOf(failure) === 429;
      const answered = isRefusal(failure) || failure instanceof OvertakenError;
      if (!answered || (repeated && unread)) {
        keepUnsettled(slot, delivery); // the try of a closed form may have settled it meanwhile
        return setHeld(delivery);
      }
      settle(slot, delivery);
      setHeld(null);
      if (repeated) readAgain(client, touches);
    },
  });

  const accept = (lines: Receipt["lines"], typed: FormLine[]) =>
    send(
      held ?? { receipt: { docId, warehouseId, supplierId, day: frame.today, lines }, holder, typed, ordered, days },
    );

  return { held, accept, pending, error, accepted };
}
