import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { Day } from "../../../core/api/common";
import type { TillStockDoc } from "../../../core/api/ownTill/tillStock";
import { statusOf } from "../../../core/http/failure";
import { createIdempotencyKey } from "../../../core/http/requestIdentity";
import { isRefusal } from "../../../core/write/outcome";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import { tillKeys } from "../../../till/kit/tillKeys";
import { analyticsKeys } from "../../kit/analyticsClient";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { type Receipt, receiveGoods, type VersionHolder } from "../quickActionsClient";
import type { FormLine } from "./receiptLines";

type Delivery = { receipt: Receipt; holder: VersionHolder; typed: FormLine[] };

// Sent, with no word yet of what became of them. They outlive form, page and session: a new form must not book the same goods under a new id.
const unsettled = new Map<string, Delivery>();

/** The delivery of one supplier: sent with the same id, version and lines until a success or a refusal settles it. */
export function useDelivery(frame: AnalyticsFrame, supplierId: string, warehouseId: string, onDone: () => void) {
  const { managerId, place, token } = frame.venue;
  const client = useQueryClient();
  const slotOf = (day: Day) => `${managerId} ${place.id} ${supplierId} ${day}`;
  const [held, setHeld] = useState(() => unsettled.get(slotOf(frame.today)) ?? null);
  const [{ docId, holder }] = useState(() => ({
    docId: held?.receipt.docId ?? createIdempotencyKey(),
    holder: held?.holder ?? { version: null },
  }));
  const [accepted, setAccepted] = useState<TillStockDoc | null>(null);

  const { stock, recipes } = tillKeys(managerId, place.id);
  const touches = [analyticsKeys.place(managerId, place.id), stock, recipes];
  const keep = (delivery: Delivery) => unsettled.set(slotOf(delivery.receipt.day), delivery);
  const settle = ({ receipt }: Delivery) => {
    const slot = slotOf(receipt.day);
    if (unsettled.get(slot)?.receipt.docId === receipt.docId) unsettled.delete(slot);
  };
  const { send, pending, error } = useWrite<Delivery, TillStockDoc>({
    touches,
    call: (delivery) => {
      keep(delivery);
      return receiveGoods(place.id, token, delivery.receipt, delivery.holder);
    },
    onSuccess: (doc, delivery) => {
      settle(delivery);
      setAccepted(doc);
      // An order from before would offer the same goods again for as long as its new read takes, or fails.
      client.resetQueries({ queryKey: [...analyticsTillKeys.stock(managerId, place.id), "order"] });
      readAgain(client, [stock, recipes]);
      onDone();
    },
    onError: (failure, delivery) => {
      const repeated = delivery === held;
      // These two come before the backend looks at the document, so they say nothing of an earlier try.
      const unread = statusOf(failure) === 401 || statusOf(failure) === 429;
      if (!isRefusal(failure) || (repeated && unread)) {
        keep(delivery); // the try of a closed form may have settled it meanwhile
        return setHeld(delivery);
      }
      settle(delivery);
      setHeld(null);
      if (repeated) readAgain(client, touches);
    },
  });

  const accept = (lines: Receipt["lines"], typed: FormLine[]) =>
    send(held ?? { receipt: { docId, warehouseId, supplierId, day: frame.today, lines }, holder, typed });

  return { heldLines: held?.typed ?? null, accept, pending, error, accepted };
}
