/*
 * Loads the floor plan and the list of tables, and shows the editor once both have arrived. The
 * two reads are merged into one object for Loaded, because the plan knows its tables just by id.
 * If no table is active, a note and a link to the tables take the editor's place. The card of
 * guest codes follows the plan where guest orders are on.
 */
import { View } from "react-native";
import { getRestaurantTables } from "../../bookings/tables/tablesClient";
import { getTillFloor } from "../kit/client";
import type { EditingTabProps, TillLinks } from "../kit/context";
import { Card, kit, LinkAction, Loaded, Note } from "../kit/kit";
import { keysOf, useTillRead } from "../kit/useTillRead";
import { FloorPlan } from "./FloorPlan";
import { activeTables } from "./floorDraft";
import { TableCodesCard } from "./TableCodesCard";

export function TillSetupFloor({ ctx, report, openTables, venueTitle }: EditingTabProps & TillLinks) {
  const t = ctx.c.floor;
  const floor = useTillRead(ctx, keysOf(ctx).floor, getTillFloor);
  const directory = useTillRead(ctx, keysOf(ctx).tables, getRestaurantTables);
  const both = {
    data: floor.data && directory.data && { plan: floor.data, tables: directory.data.tables },
    error: floor.error ?? directory.error,
    // A retry repeats both reads, for the merged error doesn't say which of them failed.
    refetch: () => Promise.all([floor.refetch(), directory.refetch()]),
  };
  // The plan's read alone holds back saving: it brings the version that a save must name, and the
  // list of tables doesn't.
  const rereading = floor.isFetching;
  const tablesLink = (
    <LinkAction label={venueTitle ? t.venueTables : t.tables} icon="arrow-right" onPress={openTables} />
  );

  return (
    <>
      <View style={[kit.readable, { gap: 0 }]}>
        <Note>{venueTitle ? t.venueLead : t.lead}</Note>
        {tablesLink}
      </View>
      <Loaded c={ctx.c} read={both} card>
        {({ plan, tables }) =>
          activeTables(tables).length === 0 ? (
            <Card style={[kit.readable, kit.group]}>
              <Note>{venueTitle ? t.venueEmpty : t.empty}</Note>
              {tablesLink}
            </Card>
          ) : (
            <>
              <FloorPlan ctx={ctx} report={report} plan={plan} tables={tables} rereading={rereading} />
              {ctx.guestOrders ? <TableCodesCard ctx={ctx} /> : null}
            </>
          )
        }
      </Loaded>
    </>
  );
}
