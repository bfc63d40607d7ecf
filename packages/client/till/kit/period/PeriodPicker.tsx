/*
 * Lets the user pick the period of a report: one of the presets, or a single shift. The choice
 * lives with the caller, and both the chips and the shift rows replace it through `choose`. The
 * shifts are read only while the choice is of the shift kind, because `Shifts` is not mounted
 * before.
 */
import type { Day } from "../../../core/api/common";
import { getTillReportShifts } from "../client";
import type { TabProps } from "../context";
import { ChipChoice, Group, Loaded, Note, RadioRow } from "../kit";
import { almatyTime, presetDays, REPORT_PRESETS, type ReportPreset } from "../tillTime";
import { keysOf, useTillRead } from "../useTillRead";
import type { PeriodChoice } from "./usePeriod";

type Choosing = TabProps & { choose: (choice: PeriodChoice) => void; today: Day };

export function PeriodPicker({ ctx, choice, choose, today }: Choosing & { choice: PeriodChoice }) {
  const t = ctx.c.reports;
  // Going over to "shift" starts with none picked. If the choice is already `{ shift: "s7" }`, a
  // press on the same chip does nothing, so "s7" stays picked.
  const onChange = (value: ReportPreset | "shift") => {
    if (value !== "shift") choose({ preset: value });
    else if ("preset" in choice) choose({ shift: null });
  };
  return (
    <>
      <ChipChoice
        label={t.periodLabel}
        options={[
          ...REPORT_PRESETS.map((value) => ({ value, label: t.presets[value] })),
          { value: "shift", label: t.shift },
        ]}
        value={"preset" in choice ? choice.preset : "shift"}
        onChange={onChange}
      />
      {"shift" in choice ? <Shifts ctx={ctx} chosen={choice.shift} choose={choose} today={today} /> : null}
    </>
  );
}

/**
 * Offers the shifts of the "month" preset as counted from `today`. A shift without `closed_at`
 * passes null as its end.
 */
function Shifts({ ctx, chosen, choose, today }: Choosing & { chosen: string | null }) {
  const t = ctx.c.reports;
  const { from, to } = presetDays("month", today);
  // The dates are in the key as well as in the request, so another range is read anew and not
  // answered from the cache of the old one.
  const read = useTillRead(ctx, [...keysOf(ctx).reportShifts, from, to], (placeId, token, signal) =>
    getTillReportShifts(placeId, token, from, to, signal),
  );
  return (
    <Loaded c={ctx.c} read={read}>
      {({ shifts }) =>
        shifts?.length ? (
          <Group kind="radio" label={t.shiftsTitle}>
            {shifts.map(({ id, number, opened_at, closed_at }) => (
              <RadioRow
                key={id}
                label={t.shiftLine(number, almatyTime(opened_at), closed_at ? almatyTime(closed_at) : null)}
                checked={id === chosen}
                onPress={() => choose({ shift: id })}
              />
            ))}
          </Group>
        ) : (
          <Note>{t.noShifts}</Note>
        )
      }
    </Loaded>
  );
}
