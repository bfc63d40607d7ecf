/*
 * Counts a list of days' requests by state, speed of answer, reason for declining and preorder,
 * once for all the reports that show them. The days are flattened into one list first, so a
 * percentile is taken over the requests and not over daily values.
 */
import { sum } from "../../sums";
import type { GuestHistoryDay, GuestRequest } from "./guestHistory";

/** Of the requests sent on these days, in their present states. */
export function requestFigures(days: GuestHistoryDay[]) {
  const requests = days.flatMap((day) => day.requests);
  const howMany = (holds: (request: GuestRequest) => boolean) => requests.filter(holds).length;
  const inState = (state: GuestRequest["status"]) => howMany(({ status }) => status === state);
  const declinedFor = (reason: GuestRequest["declined"]) => howMany(({ declined }) => declined === reason);
  // Requests without an answer drop out, because null becomes an empty list. The sort must compare
  // numbers, as the default one would put 10 before 9.
  const minutes = requests.flatMap(({ answer_minutes }) => answer_minutes ?? []).sort((a, b) => a - b);
  // Takes the nearest rank, so the result is a time that really occurs: of 10 answers the median
  // is the 5th and the 0.9 share the 9th. With no answers the index is -1 and the result null.
  const percentile = (share: number) => minutes[Math.ceil(minutes.length * share) - 1] ?? null;
  // A no-show's preorder still counts, a rejected or cancelled one's doesn't.
  const preorders = requests.filter(
    ({ status, preorder_minor }) => preorder_minor > 0 && status !== "rejected" && status !== "cancelled",
  );
  return {
    states: {
      requests: requests.length,
      pending: inState("pending"),
      confirmed: inState("confirmed"),
      completed: inState("completed"),
      no_show: inState("no_show"),
      rejected: inState("rejected"),
      cancelled: inState("cancelled"),
    },
    guests: sum(requests, ({ guests }) => guests),
    outcomes: {
      answered: minutes.length,
      median_response_minutes: percentile(0.5),
      expired_unanswered: howMany(({ status, declined }) => status === "rejected" && !declined),
      cancelled_by_guest: inState("cancelled"),
      declined: {
        no_tables: declinedFor("no_tables"),
        cannot_prepare: declinedFor("cannot_prepare"),
        other: declinedFor("other"),
        unspecified: declinedFor("unspecified"),
      },
    },
    quick: minutes.filter((each) => each <= 15).length,
    p90: percentile(0.9),
    preorders: {
      preorders: preorders.length,
      preorder_minor: sum(preorders, ({ preorder_minor }) => preorder_minor),
    },
  };
}
