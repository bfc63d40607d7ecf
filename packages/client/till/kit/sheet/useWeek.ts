/*
 * Keeps the shown Monday in state and derives the range, the cache key, the title and the chips
 * from it. A step goes through `dismiss`, which closes the open form before the Monday changes.
 * The new Monday then gives a new key, and so another answer is read.
 */
import { useState } from "react";
import type { TillSetupContext } from "../context";
import { mondayOf, shiftDay } from "../tillTime";
import { useTillRead } from "../useTillRead";
import { almatyToday, dayAndMonth } from "./days";
import type { DaysRead } from "./readsDays";
import type { Step } from "./StepChips";
import { sheetCopy } from "./sheetCopy";
import { useSheetForms } from "./useSheetForms";
import { useToday } from "./useToday";

/** The shown week of a sheet: its answer, kept below `key` under its Monday, its forms, and what its chips need. */
export function useWeek<A>(ctx: TillSetupContext, key: string[], getWeek: DaysRead<A>) {
  // Worked out at every drawing, but the state takes it only as its start: when a new week begins,
  // `atPresent` turns false and the shown week stays.
  const thisMonday = mondayOf(useToday());
  const [{ monday, cameBy }, setShown] = useState<{ monday: string; cameBy?: Step }>({ monday: thisMonday });
  const sunday = shiftDay(monday, 6);
  // Filed under the Monday alone, as `useWeekEffects` files the answer of a write. The two keys
  // must stay alike.
  const read = useTillRead(ctx, [...key, monday], (placeId, token, signal) =>
    getWeek(placeId, token, monday, sunday, signal),
  );
  const { forms, dismiss } = useSheetForms();
  // Step 0 asks the clock again, since the last drawing may date from before midnight. From
  // 2026-11-09, step -1 leads to 2026-11-02.
  const onStep = (step: Step) =>
    dismiss(() =>
      setShown({ monday: step === 0 ? mondayOf(almatyToday()) : shiftDay(monday, 7 * step), cameBy: step }),
    );
  const chips = {
    locale: ctx.locale,
    title: sheetCopy[ctx.locale].week(dayAndMonth(monday), dayAndMonth(sunday)),
    present: "thisWeek" as const,
    atPresent: monday === thisMonday,
    atEnd: monday >= thisMonday,
    onStep,
    cameBy,
  };
  return { monday, read, forms, chips };
}
