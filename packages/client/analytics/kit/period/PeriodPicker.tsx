import { type ReactNode, useRef, useState } from "react";
import type { View } from "react-native";
import type { Day } from "../../../core/api/common";
import { focusView } from "../../../ui/focus";
import type { AnalyticsFrame } from "../frame";
import { PeriodRow } from "./PeriodRow";
import { PeriodSheet } from "./PeriodSheet";
import { type AnalyticsSpan, canStep, type Direction, stepSpan } from "./periods";
import { spanName } from "./spanName";

type PeriodPickerProps = {
  frame: AnalyticsFrame;
  today: Day;
  /** the days shown, or the name of something that has no neighbours, such as a shift */
  shown: AnalyticsSpan | string;
  /** the first day with figures; undefined while an answer is awaited */
  countedSince: Day | null | undefined;
  note: string;
  onSpan: (span: AnalyticsSpan) => void;
  moreOptions?: (close: () => void) => ReactNode;
};

/** The period row with its sheet. */
export function PeriodPicker({ frame, today, shown, countedSince, note, onSpan, moreOptions }: PeriodPickerProps) {
  const { period } = frame.copy;
  const [picking, setPicking] = useState(false);
  const nameButton = useRef<View>(null);
  // The first day is the venue's, not the period's: the arrows go on working while the next answer loads.
  const [since, setSince] = useState(countedSince);
  if (countedSince !== undefined && countedSince !== since) setSince(countedSince);

  const span = typeof shown === "string" ? null : shown;
  const allows = (direction: Direction) => span !== null && canStep(span, direction, today, since);
  const step = (direction: Direction) => {
    const next = span && stepSpan(span, direction, today);
    if (!next) return;
    // At the limit the arrow goes out, and would take the focus with it.
    if (!canStep(next, direction, today, since)) focusView(nameButton);
    onSpan(next);
  };
  const close = () => setPicking(false);
  const choose = (next: AnalyticsSpan) => {
    close();
    onSpan(next);
  };

  return (
    <>
      <PeriodRow
        label={period.label}
        name={typeof shown === "string" ? shown : spanName(frame.copy, shown, today)}
        earlier={{ label: period.earlier, disabled: !allows(-1), onPress: () => step(-1) }}
        later={{ label: period.later, disabled: !allows(1), onPress: () => step(1) }}
        onChoose={() => setPicking(true)}
        chooseRef={nameButton}
      />
      {picking ? (
        <PeriodSheet frame={frame} today={today} span={span} note={note} onChoose={choose} onClose={close}>
          {moreOptions?.(close)}
        </PeriodSheet>
      ) : null}
    </>
  );
}
