import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { View } from "react-native";
import type { TillLoyaltyGroup } from "../../core/api/ownTill/tillSalesRules";
import { readAgain, useWrite } from "../../core/write/useWrite";
import type { TabProps } from "../kit/context";
import { Chip, kit, ProblemNote } from "../kit/kit";
import { tillProblem } from "../kit/tillProblem";
import { changeCached, keysOf } from "../kit/useTillRead";
import { completeMembers, membersQuery, setTillLoyaltyMemberGroup } from "./loyaltyClient";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

type MemberGroupProps = TabProps & { memberId: string; groupId: string | null; groups: TillLoyaltyGroup[] };

/** A press puts the guest into that group at once. */
export function MemberGroup({ ctx, memberId, groupId, groups }: MemberGroupProps) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const client = useQueryClient();
  const members = membersQuery(ctx);
  const touches = [members.queryKey, keysOf(ctx).loyaltyGroups];
  const { send, pending, error } = useWrite({
    call: (group_id: string | null) => setTillLoyaltyMemberGroup(ctx.placeId, ctx.token, memberId, { group_id }),
    offline: "later", // the row may scroll away meanwhile
    touches,
    onSuccess: (answer) => {
      changeCached(client, members, () => completeMembers(answer));
      // Another guest's change may have been answered first, and then this list is the older one.
      readAgain(client, touches);
    },
  });
  // It stays enabled to keep the focus; a press while the request runs sends nothing.
  const [pressed, setPressed] = useState<string | null>(null);
  const choose = (id: string | null) => {
    setPressed(id);
    send(id);
  };
  return (
    <>
      <View role="radiogroup" aria-label={t.groups} style={kit.wrap}>
        {[{ id: null, name: t.noGroup }, ...groups].map(({ id, name }) => (
          <Chip
            key={id}
            label={name}
            selected={id === groupId}
            disabled={pending && id !== pressed}
            onPress={() => choose(id)}
          />
        ))}
      </View>
      <ProblemNote problem={error === null ? null : tillProblem(error)} c={ctx.c} />
    </>
  );
}
