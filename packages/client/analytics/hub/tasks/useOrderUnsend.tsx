/*
 * Takes back the "sent" mark of the order task and gives the caller the button and the alert as
 * separate pieces, so each can be placed or hidden on its own. A success marks the stock answers
 * as out of date, then runs the caller's onDone, usually a new read of the tasks.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useWrite } from "../../../core/write/useWrite";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { QuietButton } from "../../kit/parts/buttons";
import { reportsWords } from "../copy/reportsCopy";
import { markTask, reportsKeys } from "../reportsClient";
import { RowAlert } from "./RowAlert";

/** The button that takes the mark "sent" off the order of every supplier, and its failure. */
export function useOrderUnsend(frame: AnalyticsFrame, onDone: () => unknown) {
  const { managerId, place, token } = frame.venue;
  const { tasks, order } = reportsWords(frame);
  const client = useQueryClient();
  const stockKey = analyticsTillKeys.stock(managerId, place.id);
  const { send, pending, error } = useWrite<void, unknown>({
    offline: "now",
    touches: [stockKey, reportsKeys.tasks(managerId, place.id)],
    call: () => markTask(place.id, token, "order", false),
    onSuccess: () => {
      // React Query matches keys by their beginning, so this also reaches the stock reports, cards
      // and order suggestions. Its promise is not awaited, so onDone starts at once.
      client.invalidateQueries({ queryKey: stockKey });
      return onDone();
    },
  });
  return {
    button: (
      <QuietButton
        small
        label={tasks.unmark}
        said={tasks.sentUnmarkSaid}
        disabled={pending}
        onPress={() => send()}
        testID="home-order-unsend"
      />
    ),
    alert: error === null ? null : <RowAlert text={order.unmarkFailed} />,
  };
}
