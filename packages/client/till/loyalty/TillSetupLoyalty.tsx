import { View } from "react-native";
import type { EditingTabProps } from "../kit/context";
import { kit, Loaded } from "../kit/kit";
import { keysOf, useTillRead } from "../kit/useTillRead";
import { getTillLoyalty, getTillLoyaltyMembers } from "./loyaltyClient";
import { MembersCard } from "./MembersCard";
import { ProgramCard } from "./ProgramCard";
import { TillSetupLoyaltyGroups } from "./TillSetupLoyaltyGroups";

export function TillSetupLoyalty({ ctx, report }: EditingTabProps) {
  const read = useTillRead(ctx, keysOf(ctx).loyalty, getTillLoyalty);
  const members = useTillRead(ctx, keysOf(ctx).loyaltyMembers, getTillLoyaltyMembers);
  return (
    <Loaded c={ctx.c} read={read} card>
      {(program) => (
        <View style={kit.readable}>
          <ProgramCard ctx={ctx} report={report} program={program} rereading={read.isFetching} />
          <TillSetupLoyaltyGroups ctx={ctx} saved={program.version > 0} />
          <MembersCard ctx={ctx} read={members} />
        </View>
      )}
    </Loaded>
  );
}
