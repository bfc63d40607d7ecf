import type { ReactNode } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import type { WindowedList } from "./useListWindow";

type WindowedItemsProps<T> = {
  list: WindowedList<T>;
  role?: ViewProps["role"];
  /** of the view around an item; room between items belongs in here, as padding */
  itemStyle: (first: boolean) => StyleProp<ViewStyle>;
  children: (item: T) => ReactNode;
};

/** The mounted items, with the room that the others have left. */
export function WindowedItems<T extends { id: string }>({ list, role, itemStyle, children }: WindowedItemsProps<T>) {
  const { items, window, measure } = list;
  return (
    <>
      {window.above > 0 ? <View style={{ height: window.above }} /> : null}
      {items.map((item, index) => (
        <View
          key={item.id}
          role={role}
          onLayout={(event) => measure(item.id, event)}
          style={itemStyle(window.from + index === 0)}
        >
          {children(item)}
        </View>
      ))}
      {window.below > 0 ? <View style={{ height: window.below }} /> : null}
    </>
  );
}
