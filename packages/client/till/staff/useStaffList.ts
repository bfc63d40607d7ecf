import { useQueryClient } from "@tanstack/react-query";
import type { TillStaffMember } from "../../core/api/ownTill/tillStaff";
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
  const refresh = () => readAgain(client, touches);
  return {
    touches,
    refresh,
    merge: (member: TillStaffMember) => {
      changeCached(client, query, (list) => ({ ...list, staff: withMember(list.staff, member, ctx.locale) }));
      refresh();
    },
  };
}
