import type { ViewStyle } from "react-native";

/** For a closed row of a list of `count` rows. The phone draws only what is in sight by itself. */
export const amongRows = (_count: number): ViewStyle | undefined => undefined;

export const amongCards: ViewStyle | undefined = undefined;
