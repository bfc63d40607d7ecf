/*
 * Draws a bar chart with a line above it that spells out the chosen bar. The chosen key lives in
 * local state, the bars set it through their callback, and the text is looked up from the points
 * on each render.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { spacing, typography } from "../../../ui/tokens";
import { type BarPoint, Bars } from "../../kit/figures/Bars";
import { kit } from "../../kit/kit";

type ChosenBarsProps = { points: readonly BarPoint[]; label: string; hint?: string; size?: "strip"; testID: string };

/** Bars under a line that says the chosen one. */
export function ChosenBars({ points, label, hint, size, testID }: ChosenBarsProps) {
  const [chosen, setChosen] = useState<string | null>(null);
  // A key that matches no point, say after the points change, gives undefined, so the hint shows
  // again instead of stale text.
  const said = points.find(({ key }) => key === chosen)?.said;
  return (
    <View style={styles.chart}>
      {/* The hint keeps its room when it gives way, so that the bars stay under the finger. */}
      <View style={styles.line}>
        {hint ? (
          <Text aria-hidden={said !== undefined} style={[kit.meta, said !== undefined && styles.unseen]}>
            {hint}
          </Text>
        ) : null}
        <View accessibilityLiveRegion="polite" pointerEvents="none" style={styles.said}>
          {said ? <Text style={kit.strong}>{said}</Text> : null}
        </View>
      </View>
      <Bars points={points} chosen={chosen} onChoose={setChosen} label={label} size={size} testID={testID} />
    </View>
  );
}

/**
 * said lies over the hint without taking room, so the line's height comes from the hint or
 * minHeight alone.
 */
const styles = StyleSheet.create({
  chart: { gap: spacing.sm },
  line: { minHeight: typography.body.lineHeight },
  said: { position: "absolute", inset: 0, justifyContent: "center" },
  unseen: { opacity: 0 },
});
