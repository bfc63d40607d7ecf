import type { AccessibilityState, GestureResponderEvent, PressableProps, ViewProps } from "react-native";

// The browser knows a chosen button as pressed and a chosen radio as checked; "selected" is allowed on neither.

export function selectionButton(selected: boolean, disabled = false) {
  return { accessibilityRole: "button", accessibilityState: { disabled }, "aria-pressed": selected } as const;
}

export function radioChecked(checked: boolean): Pick<ViewProps, "accessibilityState" | "aria-checked"> {
  return { accessibilityState: undefined, "aria-checked": checked };
}

export function textLink(onPress: (event: GestureResponderEvent) => void) {
  return { accessibilityRole: "link", onPress } as const;
}

export function accessibleState(state: AccessibilityState) {
  return { accessibilityState: state };
}

export function blocked(
  disabled: boolean,
  busy: boolean,
): Pick<PressableProps, "disabled" | "onPress" | "pointerEvents"> {
  return busy ? { onPress: undefined, pointerEvents: "none" } : { disabled };
}

export function hiddenFromReaders(hidden: boolean) {
  return { "aria-hidden": hidden, inert: hidden };
}

export function modalDialog(label: string) {
  return { role: "dialog", "aria-modal": true, "aria-label": label } as const;
}

export function heading(level: 1 | 2 | 3) {
  return { accessibilityRole: "header", "aria-level": level } as const;
}
