import { useQueryClient } from "@tanstack/react-query";
import type { TillStaffList, TillStaffMember } from "../../core/api/ownTill/tillStaff";
import { readAgain } from "../../core/write/useWrite";
import type { TillSetupContext } from "../kit/context";
import { changeCached, keysOf } from "../kit/useTillRead";
import { withMember } from "./staffRules";

/** What the writes do to the cached list. */
export function useStaffList(ctx: TillSetupContext) {
  const client = useQueryClient();
  const key = keysOf(ctx).staff;
  return {
    merge: (member: TillStaffMember) =>
      changeCached<TillStaffList>(client, key, (list) => ({
        ...list,
        staff: withMember(list.staff, member, ctx.locale),
      })),
    refresh: () => readAgain(client, [key]),
  };
}
