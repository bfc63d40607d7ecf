import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { kit } from "./kitStyles";

type ColumnsProps = {
  wide: boolean;
  aside: ReactNode;
  /** in one column the aside stands above the rest */
  asideFirst?: boolean;
  children: ReactNode;
};

/** Two columns where there is room. Only styles differ, so that turning a tablet mounts no form anew. */
export function Columns({ wide, aside, asideFirst = false, children }: ColumnsProps) {
  const side = <View style={wide ? kit.aside : kit.stack}>{aside}</View>;
  return (
    <View style={wide ? [kit.columns, asideFirst && styles.reversed] : kit.readable}>
      {asideFirst ? side : null}
      <View style={wide ? kit.column : kit.stack}>{children}</View>
      {asideFirst ? null : side}
    </View>
  );
}

const styles = StyleSheet.create({ reversed: { flexDirection: "row-reverse" } });
