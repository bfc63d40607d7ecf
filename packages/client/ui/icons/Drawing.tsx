import type { ReactNode } from "react";
import { View } from "react-native";
import { Svg } from "./vector";

/** A decorative drawing on a square grid: assistive technology skips it and touches pass through. */
export function Drawing({ size, grid, children }: { size: number; grid: number; children: ReactNode }) {
  return (
    <View aria-hidden style={{ width: size, height: size, pointerEvents: "none" }}>
      <Svg width={size} height={size} viewBox={`0 0 ${grid} ${grid}`}>
        {children}
      </Svg>
    </View>
  );
}
