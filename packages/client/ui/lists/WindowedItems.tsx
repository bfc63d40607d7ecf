import type { ReactNode } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import { SteadyView } from "../buttons/SteadyView";
import type { WindowedList } from "./useListWindow";

type WindowedItemsProps<T> = {
  list: WindowedList<T>;
  role?: ViewProps["role"];
  /** of the view around an item; room between items belongs in here, as padding */
  itemStyle: (first: boolean) => StyleProp<ViewStyle>;
  /** as in `SteadyView` */
  aimed?: boolean;
  children: (item: T) => ReactNode;
};

/** The mounted items, with the room that the others have left. */
export function WindowedItems<T extends { id: string }>({
  list,
  role,
  itemStyle,
  aimed,
  children,
}: WindowedItemsProps<T>) {
  const { items, window, measure } = list;
  return (
    <>
      {window.above > 0 ? <View style={{ height: window.above }} /> : null}
      {items.map((item, index) => {
        const place = window.from + index;
        // A press on an item that has just moved was meant for the one that stood there.
        return (
          <SteadyView
            key={item.id}
            since={String(place)}
            aimed={aimed}
            role={role}
            onLayout={(event) => measure(item.id, event)}
            style={itemStyle(place === 0)}
          >
            {children(item)}
          </SteadyView>
        );
      })}
      {window.below > 0 ? <View style={{ height: window.below }} /> : null}
    </>
  );
}
