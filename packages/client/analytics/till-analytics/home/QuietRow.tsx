/*
 * Turns a closed till access into one row of wording, or into nothing.
 */
import type { AnalyticsAccess } from "../../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { Row, RowGroup } from "../../kit/parts/Row";

/** Tells an owner why there are no sales yet. */
export function QuietRow({
  frame: { venue, copy },
  access,
}: {
  frame: AnalyticsFrame;
  access: AnalyticsAccess | undefined;
}) {
  const state = access?.open === false && access.reason === "till" ? access.till : null;
  // No row for a state of `live`, nor for an access that is closed for another reason or not known
  // yet.
  const texts = state && state !== "live" ? copy.till.row[state] : null;
  if (!texts || !venue.can("owner")) return null;
  // Otherwise `onPress` stays undefined and the row only informs.
  const connects = state === "none" && venue.tillAvailable;
  return (
    <RowGroup>
      <Row
        icon="bolt"
        title={texts.title}
        sub={texts.sub}
        onPress={connects ? () => venue.open({ page: "till" }) : undefined}
        first
        testID="home-till-row"
      />
    </RowGroup>
  );
}
