import type { ReactNode } from "react";
import { Contained } from "../../../ui/loading/Contained";
import type { AnalyticsFrame } from "../frame";
import { FailedState } from "./FailedState";

type DrawnProps = {
  frame: AnalyticsFrame;
  /** whose answer is drawn */
  query: { dataUpdatedAt: number; isPaused: boolean; refetch: () => unknown };
  children: ReactNode;
};

/** A card, or a page's cards. What can't be drawn costs only itself. */
export function Drawn({ frame, query: { dataUpdatedAt, isPaused, refetch }, children }: DrawnProps) {
  const instead = <FailedState frame={frame} error={null} paused={isPaused} retry={() => void refetch()} />;
  // By the time of the answer: "Retry" draws anew also when the same answer has come again.
  return (
    <Contained record={dataUpdatedAt} instead={instead}>
      {children}
    </Contained>
  );
}
