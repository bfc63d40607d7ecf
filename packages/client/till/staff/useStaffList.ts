/*
 * Keeps the cached staff list in step with writes. A write that returns the changed employee goes
 * through `merge`, which edits the list in place and has the other affected reads repeated;
 * `refresh` has them all read again, the list included.
 */
import { useQueryClient } from "@tanstack/react-query";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { sameJson } from "../../core/sameJson";
import { readAgain } from "../../core/write/useWrite";
import type { TillSetupContext } from "../kit/context";
import { changeCached, shownBy } from "../kit/useTillRead";
import { staffQuery } from "./staffQuery";
import { withMember } from "./staffRules";

/** What the writes do to the cached list. */
export function useStaffList(ctx: TillSetupContext) {
  const client = useQueryClient();
  const query = staffQuery(ctx);
  const touches = shownBy(ctx, "staff");
  /** Without the list itself: it has taken the answer in. */
  const renews = touches.filter((each) => !sameJson(each, query.queryKey));
  // `touches` includes the list and `renews` leaves it out.
  return {
    touches,
    renews,
    refresh: () => readAgain(client, touches),
    merge: (member: TillStaffMember) => {
      // The old row with the same id is replaced, not doubled, and the spread keeps `ownPin`,
      // which the member's answer does not carry.
      changeCached(client, query, (list) => ({ ...list, staff: withMember(list.staff, member, ctx.locale) }));
      readAgain(client, renews);
    },
  };
}
