import { useState } from "react";
import type { Day } from "../../../core/api/common";
import type { TillReportPeriod } from "../client";
import type { TillSetupContext } from "../context";
import { presetDays, type ReportPreset, vorodazeDay } from "../tillTime";
import { useNow } from "../useNow";
import { useTillSummary } from "../useTillRead";

/** `shift` is null until one is picked. */
export type PeriodChoice = { preset: ReportPreset } | { shift: string | null };

function periodOf(choice: PeriodChoice, today: Day): TillReportPeriod | null {
  if ("preset" in choice) return presetDays(choice.preset, today);
  return choice.shift === null ? null : { shiftId: choice.shift };
}

/** A tab left open moves on to the next business day by itself. */
export function usePeriod(ctx: TillSetupContext) {
  const [choice, choose] = useState<PeriodChoice>({ preset: "today" });
  const cutoff = useTillSummary(ctx).data?.settings?.day_cutoff ?? "06:00";
  const today = vorodazeDay(useNow(30_000), cutoff);
  return { choice, choose, period: periodOf(choice, today), today };
}
