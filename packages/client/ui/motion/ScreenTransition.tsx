import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

// The content stands still from the first frame: an entrance would only delay the one who waits for it.
export function ScreenTransition({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={style}>{children}</View>;
}
