/*
 * Tests the task rows, the undoing of a sent order and the goal line through rendered components,
 * with only fetch and the safe area replaced. The stub answers reads from a callback and logs
 * writes in a shared list, which the callbacks look at to decide the next answer. So serve has to
 * run before show, and a test's fake server changes state as writes come in.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { ReportTask } from "../../../core/api/reports/reportsHub";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { I18nProvider } from "../../../core/i18n/I18nProvider";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { GoalLine } from "../settings/GoalLine";
import { TaskRow } from "./TaskRow";
import { sentOrder } from "./taskWording";
import { useOrderUnsend } from "./useOrderUnsend";
import { useTasks } from "./useTasks";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

/**
 * JSON.parse returns any, which lets a frame with just the needed fields pass as a full
 * AnalyticsFrame. The venue is added after it because can is a function and JSON cannot hold one.
 */
const frame: AnalyticsFrame = JSON.parse('{"locale":"en","today":"2026-03-18"}');
frame.venue = { ...JSON.parse('{"managerId":"m","place":{"id":"p"},"token":"t","sliceC":true}'), can: () => true };

/**
 * Emptied by serve, so each test counts its own writes from zero.
 */
let writes: string[];
/** Reads are answered by `read`; a write is refused when `write` gives false. */
function serve(read: () => object, write: (method: string) => boolean) {
  writes = [];
  jest.spyOn(globalThis, "fetch").mockImplementation(async (address, { method } = {}) => {
    // The stub takes a request without a method for a read; all others are logged as writes.
    if (!method) return Response.json(read());
    // Logged before write is asked, so inside that callback writes.length already counts the
    // current request. Only the path after /analytics/ is kept.
    writes.push(`${method} ${String(address).split("/analytics/")[1]}`);
    return new Response(null, { status: write(method) ? 204 : 500 });
  });
}

function show(content: ReactNode) {
  const client = createAppQueryClient();
  render(
    <QueryClientProvider client={client}>
      <I18nProvider>{content}</I18nProvider>
    </QueryClientProvider>,
  );
  // Handed back so that a test can seed or inspect the cache the components use.
  return client;
}

function Tasks() {
  const { data, refetch } = useTasks(frame, true);
  const { button, alert } = useOrderUnsend(frame, refetch);
  return (
    <View>
      {data?.tasks.map((task) => (
        <TaskRow key={task.id} frame={frame} task={task} first canMark onOpen={() => {}} onChanged={refetch} />
      ))}
      {sentOrder(frame, data?.tasks) && button}
      {alert}
    </View>
  );
}

/** Within one frame, as soon as the button takes presses. */
async function pressTwice() {
  // Looked up anew at each use, because a render may have replaced the button.
  const button = () => screen.getByTestId("home-task-slow-mark");
  await waitFor(() => expect(button()).toBeEnabled());
  // A press may be ignored at first, so the pair is repeated until the button is seen disabled.
  // Both presses share one act, so the second comes before the first has been rendered.
  await waitFor(() => {
    act(() => {
      fireEvent.press(button());
      fireEvent.press(button());
    });
    expect(button()).toBeDisabled();
  });
}

test("a task is marked once for two presses, tells a failure, and can be taken back", async () => {
  // The slash in the id checks that it is escaped in the path, as a%2Fb in the last expectation.
  // The other task says price but has no price data, so it must draw no row.
  const slow: ReportTask = { id: "a/b", kind: "slow", done: false, slow: { name: "Zhent", quantity: 1 } };
  serve(
    () => ({ tasks: [slow, { id: "bare", kind: "price", done: false }] }),
    (method) => {
      // The first write finds a length of 1 and is refused with 500, leaving done false. The
      // second, a POST, sets it to true, and the third, a DELETE, sets it back to false.
      if (writes.length > 1) slow.done = method === "POST";
      return writes.length > 1;
    },
  );
  show(<Tasks />);
  await screen.findByLabelText("Zhent: hardly sells. 1 portion in 7 days");
  expect(screen.queryByTestId("home-task-price")).toBeNull();
  await pressTwice();
  await screen.findByText("Could not mark it. Please try again.");
  await pressTwice();
  await screen.findByText("Marked done");
  await pressTwice();
  await screen.findByText("1 portion in 7 days");
  // Six presses, three writes: a second press that got through would add an entry here.
  expect(writes).toEqual(["POST", "POST", "DELETE"].map((method) => `${method} tasks/a%2Fb/done`));
});

test("undoing a sent order also renews the stock's answers", async () => {
  const sent: ReportTask = {
    id: "order",
    kind: "order",
    done: true,
    done_by: "sent",
    order: { sent_at: "2026-03-18T09:05:00Z", sent_suppliers: 2 },
  };
  // 09:05 UTC is 14:05 in Almaty, five hours ahead.
  expect(sentOrder(frame, [sent])).toMatchObject({
    title: expect.stringContaining("14:05"),
    sub: expect.stringContaining("2 suppliers"),
  });
  // After the first write the order reads as done by hand, so sentOrder gives null and the button
  // leaves the screen.
  serve(
    () => ({ tasks: [writes.length > 0 ? { ...sent, done_by: "hand" } : sent] }),
    () => true,
  );
  const client = show(<Tasks />);
  // This key lies below the stock key. Seeding it with an empty answer gives the invalidation
  // something to reach, though no component here reads it.
  const orderKey = analyticsTillKeys.order("m", "p", 7, "en");
  client.setQueryData(orderKey, {});
  fireEvent.press(await screen.findByTestId("home-order-unsend"));
  await waitFor(() => expect(screen.queryByTestId("home-order-unsend")).not.toBeOnTheScreen());
  expect([writes, client.getQueryState(orderKey)?.isInvalidated]).toEqual([["DELETE tasks/order/done"], true]);
});

test("the goal line opens its sheet, where a preset only fills the field", async () => {
  // The first preset, 1,234,567 minor units, is 12,345.67 in whole money, so the 12346 expected in
  // the field also pins down the rounding. The empty list of writes shows that choosing a preset
  // sends nothing.
  const goal = { access: { open: true }, goal_minor: 100, percent: 130, suggested_minor: [1_234_567, 2_000_000] };
  serve(
    () => ({ goal, can_edit: true }),
    () => true,
  );
  show(<GoalLine frame={frame} />);
  fireEvent.press(await screen.findByRole("button", { name: /^Monthly goal: 130%.* Change the goal$/ }));
  fireEvent.press(await screen.findByTestId("reports-goal-last"));
  expect([screen.getByTestId("reports-goal-input").props.value, writes]).toEqual(["12346", []]);
});
