import { createContext, use } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** True where a bottom tab bar below the content already keeps clear of the system's bottom edge. */
export const TabBarHoldsInset = createContext(false);

export function useBottomInset(): number {
  const { bottom } = useSafeAreaInsets();
  return use(TabBarHoldsInset) ? 0 : bottom;
}

/** For sheets and dialogs, which cover any tab bar. */
export function useSheetInset(): number {
  return useSafeAreaInsets().bottom;
}
