import type { ReactNode } from "react";
import { View } from "react-native";
import { useLayout } from "../ui/useLayout";
import { kit } from "./kit";

type ColumnsProps = { aside: ReactNode; narrow?: boolean; children: ReactNode };

/** `aside` stands beside the rest in a wide window, else below it. Turning a tablet keeps what is typed in both. */
export function Columns({ aside, narrow = false, children }: ColumnsProps) {
  const beside = useLayout().sizeClass === "expanded";
  const asideStyle = narrow ? kit.narrowAside : kit.aside;
  return (
    <View style={beside ? kit.columns : kit.stack}>
      <View style={beside ? kit.column : kit.stack}>{children}</View>
      <View style={beside ? asideStyle : kit.stack}>{aside}</View>
    </View>
  );
}
