import type { ViewProps } from "react-native";

/** Makes one stop for a screen reader of a view that can't be pressed. */
export const spoken = (label: string): ViewProps => ({ accessible: true, role: "group", accessibilityLabel: label });
