import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { joined } from "../../../core/format/joined";

type SpokenAsOneProps = { parts: (string | undefined)[]; style: StyleProp<ViewStyle>; children: ReactNode };

/** A tile or a row that a screen reader takes in one step. */
export function SpokenAsOne({ parts, style, children }: SpokenAsOneProps) {
  return (
    <View accessible role="group" aria-label={joined(parts, ". ")} style={style}>
      {children}
    </View>
  );
}
