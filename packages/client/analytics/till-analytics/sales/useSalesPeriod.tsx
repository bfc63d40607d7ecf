import { useState } from "react";
import type { Day } from "../../../core/api/common";
import type { ResolvedPeriod } from "../../../core/api/reports/salesAnalytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { PeriodPicker } from "../../kit/period/PeriodPicker";
import { almatyDay, type PeriodAsk } from "../../kit/period/periods";
import { ShiftOptions } from "./ShiftOptions";

/** As the first counted day, where it isn't known: the earlier arrow then never goes out. */
export const UNBOUNDED: Day = "0001-01-01";

type SalesPeriodOptions = {
  frame: AnalyticsFrame;
  ask: PeriodAsk;
  /** of the answer at hand */
  period: ResolvedPeriod | null | undefined;
  /** undefined while an answer is awaited */
  countedSince: Day | null | undefined;
  onAsk: (ask: PeriodAsk) => void;
};

/** The period row of a page of the till, with its sheet. */
export function useSalesPeriod({ frame, ask, period, countedSince, onAsk }: SalesPeriodOptions) {
  const { copy, words } = frame;
  // After midnight the till's day is still yesterday, also while the next period loads.
  const [tillToday, setTillToday] = useState(period?.today);
  if (period && period.today !== tillToday) setTillToday(period.today);
  const today = tillToday ?? frame.today;
  const shift = ask && "shift" in ask ? ask.shift : null;

  const shown = () => {
    if (!ask) return period ? { from: today, to: today } : copy.period.options.today;
    if (!("shift" in ask)) return ask;
    return period?.shift
      ? words.period.shiftName(period.shift.number, almatyDay(period.shift.opened_at))
      : copy.loading;
  };
  return (
    <PeriodPicker
      frame={frame}
      today={today}
      shown={shown()}
      countedSince={countedSince}
      note={`${words.period.arrows} ${words.period.note}`}
      onSpan={(span) => onAsk(span.from === today && span.to === today ? null : span)}
      moreOptions={(close) => (
        <ShiftOptions
          frame={frame}
          today={today}
          chosen={shift}
          onChoose={(id) => {
            close();
            onAsk({ shift: id });
          }}
        />
      )}
    />
  );
}
