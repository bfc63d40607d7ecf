import type { ReactNode } from "react";
import { View } from "react-native";
import { useLayout } from "../../../ui/useLayout";
import { kit } from "../../kit/kit";

/** Two groups of cards: side by side with the side navigation, else one under the other. */
export function Columns({ left, right }: { left: ReactNode; right: ReactNode }) {
  const { sideNav } = useLayout();
  const group = sideNav ? [kit.column, kit.wideContent] : kit.stack;
  return (
    <View style={sideNav ? kit.columns : kit.stack}>
      <View style={group}>{left}</View>
      <View style={group}>{right}</View>
    </View>
  );
}
