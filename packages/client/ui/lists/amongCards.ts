import type { ViewStyle } from "react-native";

/** For one of many cards. The phone draws only what is in sight by itself. */
export const amongCards: ViewStyle | undefined = undefined;
