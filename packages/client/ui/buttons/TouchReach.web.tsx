import { View } from "react-native";

// Children are placed inside the border, which every pressable keeps for its focus ring.
const BORDER = 2;

/** The browser ignores `hitSlop`: this child of the pressable takes the touches above and below it. */
export function TouchReach({ by }: { by: number }) {
  const beyond = -by - BORDER;
  return <View aria-hidden style={{ position: "absolute", left: 0, right: 0, top: beyond, bottom: beyond }} />;
}
