import { type QueryClient, type QueryKey, useQueryClient } from "@tanstack/react-query";
import type { OrderDays, StockOrder, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { isRefusal } from "../../../core/write/outcome";
import { readAgain } from "../../../core/write/useWrite";
import { markOrderSent, reportsKeys, unmarkOrderSent } from "../../hub/reportsClient";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";

// No button waits for a mark, and a guard would drop the second. So they stand in one line, which outlives the sheet.
let line: Promise<unknown> = Promise.resolve();
let inLine = 0;

function enqueue(step: () => Promise<void>): Promise<void> {
  inLine += 1;
  const turn = line.then(step).finally(() => {
    inLine -= 1;
  });
  line = turn.catch(() => undefined);
  return turn;
}

const isIdle = () => inLine === 0;

const sentAt = (order: StockOrder | undefined, supplierId: string | undefined) =>
  order?.suppliers?.find(({ supplier }) => supplier?.id === supplierId)?.sent_at ?? null;

/** Marks a supplier's order as sent and takes the mark off; each rejects when it failed. */
export function useSentMarks({ venue, locale }: AnalyticsFrame, days: OrderDays) {
  const { managerId, place, token, sliceC } = venue;
  const client = useQueryClient();
  const stockKey = analyticsTillKeys.stock(managerId, place.id);
  const orderKey = analyticsTillKeys.order(managerId, place.id, days, locale);
  const tasksKey = reportsKeys.tasks(managerId, place.id);

  const write = (call: typeof markOrderSent, supplierId: string) =>
    enqueue(() =>
      call(place.id, token, supplierId, days, locale).then(
        (answer) => takeAnswer(client, { stockKey, orderKey, tasksKey }, supplierId, answer),
        (failure) => {
          if (!isRefusal(failure)) readAgain(client, [stockKey, tasksKey]);
          throw failure;
        },
      ),
    );

  return {
    mark: async ({ supplier, sent_at }: SupplierOrder) => {
      if (!sliceC || !supplier) return;
      // The group may be a copy from before an undo, or that undo may still be on its way.
      const stands = sent_at && isIdle() && sentAt(client.getQueryData(orderKey), supplier.id);
      if (!stands) await write(markOrderSent, supplier.id);
    },
    unmark: (supplierId: string) => write(unmarkOrderSent, supplierId),
  };
}

type Keys = Record<"stockKey" | "orderKey" | "tasksKey", QueryKey>;

/** The mark holds for the orders of all periods and for the supplier's card; reads that began before it are given up. */
async function takeAnswer(client: QueryClient, keys: Keys, supplierId: string, answer: StockOrder): Promise<void> {
  const { stockKey, orderKey, tasksKey } = keys;
  await Promise.all([stockKey, tasksKey].map((queryKey) => client.cancelQueries({ queryKey })));
  const sent_at = sentAt(answer, supplierId);
  client.setQueriesData<StockOrder>(
    { queryKey: [...stockKey, "order"] },
    (order) =>
      order?.suppliers && {
        ...order,
        suppliers: order.suppliers.map((group) => (group.supplier?.id === supplierId ? { ...group, sent_at } : group)),
      },
  );
  client.setQueryData(orderKey, answer);
  const answered = client.getQueryCache().find({ queryKey: orderKey });
  client.invalidateQueries({ queryKey: stockKey, predicate: (query) => query !== answered });
  readAgain(client, [tasksKey]);
}
