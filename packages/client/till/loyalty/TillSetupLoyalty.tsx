/*
 * Puts the loyalty tab together: programme, groups, members. Both reads are started here, so the
 * members need not wait for the programme, though no card is drawn until the programme has loaded.
 * Groups are held back until its version is above 0.
 */
import { View } from "react-native";
import type { EditingTabProps } from "../kit/context";
import { kit, Loaded } from "../kit/kit";
import { useTillQuery } from "../kit/useTillRead";
import { membersQuery, programQuery } from "./loyaltyClient";
import { MembersCard } from "./MembersCard";
import { ProgramCard } from "./ProgramCard";
import { TillSetupLoyaltyGroups } from "./TillSetupLoyaltyGroups";

export function TillSetupLoyalty({ ctx, report }: EditingTabProps) {
  const read = useTillQuery(programQuery(ctx));
  const members = useTillQuery(membersQuery(ctx));
  return (
    <Loaded c={ctx.c} read={read} card>
      {(program) => (
        <View style={kit.readable}>
          <ProgramCard ctx={ctx} report={report} program={program} />
          <TillSetupLoyaltyGroups ctx={ctx} saved={program.version > 0} />
          <MembersCard ctx={ctx} read={members} />
        </View>
      )}
    </Loaded>
  );
}
