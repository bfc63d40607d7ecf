/*
 * Offers the shifts of the last days as choices for the period. It asks for a range that ends with
 * `today` and shows one text for a failure, one for loading, one for no shifts, or else an option
 * for each shift that `latestShifts` gives. The choice is not kept here: `onChoose` reports the
 * id, and `chosen` brings it back.
 */
import { useQuery } from "@tanstack/react-query";
import { StyleSheet, Text } from "react-native";
import type { Day } from "../../../core/api/common";
import { heading } from "../../../ui/a11y";
import { spacing } from "../../../ui/tokens";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { PeriodOption } from "../../kit/period/PeriodOption";
import { addDays } from "../../kit/period/periods";
import { getSalesShifts } from "../analyticsTillClient";
import { latestShifts, shiftTexts } from "./shiftWording";

const DAYS = 7;

type ShiftOptionsProps = { frame: AnalyticsFrame; today: Day; chosen: string | null; onChoose: (id: string) => void };

export function ShiftOptions({ frame: { venue, copy, words }, today, chosen, onChoose }: ShiftOptionsProps) {
  // Both ends count, hence the 1: 1 - 7 is -6, so from the 10th the range goes back to the 4th,
  // which makes seven days.
  const from = addDays(today, 1 - DAYS);
  const { data, isError, isPaused } = useQuery({
    queryKey: analyticsTillKeys.shifts(venue.managerId, venue.place.id, from, today),
    queryFn: ({ signal }) => getSalesShifts(venue.place.id, venue.token, { from, to: today }, signal),
    retry: false,
  });

  const options = () => {
    // A failure is told even if older shifts are at hand. A query paused for want of a connection
    // is not an error and has no data, so without the second test it would read as loading until
    // the connection came back.
    if (isError || (isPaused && !data)) return <Text style={kit.meta}>{words.period.shiftsFailed}</Text>;
    if (!data) return <Text style={kit.meta}>{copy.loading}</Text>;
    if (!data.shifts?.length) {
      return (
        <Text style={kit.meta} testID="analytics-period-no-shifts">
          {words.period.shiftsNone}
        </Text>
      );
    }
    return latestShifts(data.shifts).map((shift) => (
      <PeriodOption
        key={shift.id}
        {...shiftTexts(words, shift)}
        chosen={shift.id === chosen}
        onPress={() => onChoose(shift.id)}
        testID={`analytics-period-shift-${shift.number}`}
      />
    ));
  };
  return (
    <>
      <Text {...heading(3)} style={[kit.subhead, styles.head]}>
        {words.period.shifts}
      </Text>
      {options()}
    </>
  );
}

const styles = StyleSheet.create({ head: { marginTop: spacing.sm } });
