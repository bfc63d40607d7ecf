/*
 * Plays out a race between a slow read of an order and a mark made while that read is under way,
 * with a real query client and a stubbed `fetch`. The cache starts with an unsent order, the read
 * is left hanging, the mark is made, and only then does the read answer with the old data. The
 * cache must still hold the marked order at the end.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import type { StockOrder } from "../../../core/api/reports/stockAnalytics";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { useSentMarks } from "./useSentMarks";

/**
 * `mark` returns without writing anything unless `sliceC` is set.
 */
const frame: AnalyticsFrame = JSON.parse(
  '{"locale":"en","venue":{"managerId":"m","place":{"id":"p"},"token":"t","sliceC":true}}',
);
const group = {
  supplier: { id: "s", name: "Farmer", phone: null },
  amount_minor: 0,
  sent_at: null,
  text: "",
  lines: [],
};
const due: StockOrder = { access: { open: true }, amount_minor: 0, products: 1, warehouse_id: "w", suppliers: [group] };
const sent: StockOrder = { ...due, suppliers: [{ ...group, sent_at: "2026-03-18T10:00:00Z" }] };

test("a read that began before the mark doesn't bring a sent order back", async () => {
  const client = createAppQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(() => useSentMarks(frame, 7), { wrapper });
  const queryKey = analyticsTillKeys.order("m", "p", 7, "en");
  client.setQueryData(queryKey, due);
  let answerLate = () => {};
  const older = new Promise<StockOrder>((resolve) => {
    answerLate = () => resolve(due);
  });
  // With `staleTime: 0` the read starts although the cache has just been filled. Taking the mark's
  // answer cancels this query, and the catch keeps that from failing the test.
  const reading = client.fetchQuery({ queryKey, queryFn: () => older, staleTime: 0 }).catch(() => undefined);
  jest.spyOn(globalThis, "fetch").mockResolvedValue(Response.json(sent));

  await act(() => result.current.mark(group));
  answerLate();
  await reading;
  expect(client.getQueryData(queryKey)).toEqual(sent);
});
