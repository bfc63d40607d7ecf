/*
 * Lists the guests of the programme, each with a line of figures and, where groups exist, a choice
 * of group. The members' read is handed in by the parent, while the groups are read here through
 * the cache that the groups card uses too.
 */
import type { UseQueryResult } from "@tanstack/react-query";
import { View } from "react-native";
import type { TillLoyaltyGroup, TillLoyaltyMember, TillLoyaltyMembers } from "../../core/api/ownTill/tillSalesRules";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { NearRows } from "../../ui/lists/NearRows";
import type { TabProps } from "../kit/context";
import { Card, kit, Loaded, Note } from "../kit/kit";
import { stockMoney } from "../kit/tillFormats";
import { useTillQuery } from "../kit/useTillRead";
import { joiningDate } from "./joiningDate";
import { guestGroupsQuery } from "./loyaltyClient";
import { MemberGroup } from "./MemberGroup";
import { NamedLine } from "./NamedLine";
import { tillSetupLoyaltyCopy } from "./tillSetupLoyaltyCopy";

export function MembersCard({ ctx, read }: TabProps & { read: UseQueryResult<TillLoyaltyMembers> }) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  // Until the groups arrive, or if their read fails without data, the list is empty: members still
  // show, just without the choice.
  const groups = useTillQuery(guestGroupsQuery(ctx)).data?.groups ?? NONE;
  const members = read.data?.members ?? [];
  return (
    <Card title={t.members} testID="till-members">
      <Loaded c={ctx.c} read={read}>
        {() =>
          members.length === 0 ? (
            <Note>{t.noMembers}</Note>
          ) : (
            <SteadyView aimed since={[...groups, ...members].map(({ id }) => id).join()}>
              <NearRows
                rows={members.map((member) => <MemberRow key={member.id} ctx={ctx} member={member} groups={groups} />)}
              />
            </SteadyView>
          )
        }
      </Loaded>
      <Note>{t.privacy}</Note>
    </Card>
  );
}

/**
 * One constant array, so that renders without groups pass the same reference down instead of a new
 * one each time.
 */
const NONE: TillLoyaltyGroup[] = [];

type MemberRowProps = TabProps & { member: TillLoyaltyMember; groups: TillLoyaltyGroup[] };

function MemberRow({ ctx, member, groups }: MemberRowProps) {
  const t = tillSetupLoyaltyCopy[ctx.locale];
  const { id, name, joined_at, visits, paid_minor, balance, group_id } = member;
  // The line has to begin with exactly `name`, because NamedLine cuts off that many characters and
  // draws the name itself.
  const line = t.member(name, joiningDate(joined_at, ctx.locale), visits, stockMoney(paid_minor), balance);
  // An absent `group_id` becomes null, which is the id of the "no group" chip, so that chip is
  // then the selected one.
  return (
    <View style={kit.item} testID="till-member">
      <NamedLine name={name} line={line} />
      {groups.length > 0 ? <MemberGroup ctx={ctx} memberId={id} groupId={group_id ?? null} groups={groups} /> : null}
    </View>
  );
}
