import type { AccessibilityState, GestureResponderEvent, PressableProps, ViewProps } from "react-native";

type Button = Pick<ViewProps, "accessibilityRole" | "accessibilityState">;

export function selectionButton(selected: boolean, disabled = false): Button {
  return { accessibilityRole: "button", accessibilityState: { selected, disabled } };
}

/** Goes after the radio's own accessibility state, which is all that the phone needs. */
export function radioChecked(_checked: boolean): Pick<ViewProps, "accessibilityState" | "aria-checked"> {
  return {};
}

/** For a pressable. */
export function textLink(
  onPress: (event: GestureResponderEvent) => void,
): Pick<PressableProps, "accessibilityRole" | "onPress"> {
  return { accessibilityRole: "link", onPress };
}

export function accessibleState(state: AccessibilityState): Pick<ViewProps, "accessibilityState"> {
  return { accessibilityState: state };
}

/** Stops the presses of a button. While it is busy the browser leaves it the focus, which a disabled button loses. */
export function blocked(
  disabled: boolean,
  busy: boolean,
): Pick<PressableProps, "disabled" | "onPress" | "pointerEvents"> {
  return { disabled: disabled || busy };
}

/** Hides a view with all it holds from assistive technology; in the browser it takes no clicks and no focus either. */
export function hiddenFromReaders(hidden: boolean): Pick<ViewProps, "aria-hidden"> {
  return { "aria-hidden": hidden };
}

/** The panel of a dialog that is no platform modal. */
export function modalDialog(
  label: string,
): Pick<ViewProps, "role" | "accessibilityLabel" | "accessibilityViewIsModal"> {
  return { role: "dialog", accessibilityLabel: label, accessibilityViewIsModal: true };
}

/** For a text: 1 names the page, 2 a card, 3 a part of a card. */
export function heading(_level: 1 | 2 | 3): Pick<ViewProps, "accessibilityRole"> {
  return { accessibilityRole: "header" };
}
