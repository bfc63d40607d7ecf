import { type Ref, useEffect, useState } from "react";
import { View, type ViewProps } from "react-native";

export const SECOND_PRESS_MS = 300; // what Android takes for a double tap
export const AIMED_PRESS_MS = 800; // how long a finger may still be on its way to what has gone

type SteadyViewProps = ViewProps & {
  ref?: Ref<View>;
  /** what its buttons came, or moved, with */
  since?: string;
  /** Waits also for a finger that was already on its way. Only where a press on the wrong thing hurts. */
  aimed?: boolean;
};

/**
 * Takes no press for a moment after its buttons have come under the finger: it would be the second of two quick
 * presses, and meant for the button that stood there before.
 */
export function SteadyView({ since = "", aimed = false, style, ...rest }: SteadyViewProps) {
  const [now, setNow] = useState({ since, settled: false });
  if (now.since !== since) setNow({ since, settled: false });
  useEffect(() => {
    const timer = setTimeout(() => setNow({ since, settled: true }), aimed ? AIMED_PRESS_MS : SECOND_PRESS_MS);
    return () => clearTimeout(timer);
  }, [since, aimed]);
  // Not "auto": in a browser that would open the view again inside another one that takes no press.
  return <View {...rest} style={[style, !now.settled && { pointerEvents: "none" }]} />;
}
