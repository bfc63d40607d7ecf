import { type Ref, useEffect, useState } from "react";
import { View, type ViewProps } from "react-native";

const SECOND_PRESS_MS = 400;

type SteadyViewProps = ViewProps & {
  ref?: Ref<View>;
  /** what its buttons came, or moved, with */
  since?: string;
};

/**
 * Takes no press for a moment after its buttons have come under the finger: it would be the second of two quick
 * presses, and meant for the button that stood there before.
 */
export function SteadyView({ since = "", style, ...rest }: SteadyViewProps) {
  const [settled, setSettled] = useState<string | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(since), SECOND_PRESS_MS);
    return () => clearTimeout(timer);
  }, [since]);
  return <View {...rest} style={[style, { pointerEvents: settled === since ? "auto" : "none" }]} />;
}
