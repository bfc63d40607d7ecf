import { StyleSheet, Text } from "react-native";
import { blocked } from "../a11y";
import { AppIcon } from "../icons/AppIcon";
import type { IconName } from "../icons/iconGlyphs";
import { colors, radii, spacing, textStyle } from "../tokens";
import { FocusPressable, type Press } from "./press";

export type TextButtonProps = Press & {
  role?: "button" | "link";
  icon?: IconName;
  iconSize?: 18 | 20;
  danger?: boolean;
  underlined?: boolean;
  /** what it was pressed for will come in a moment */
  busy?: boolean;
};

/** A button without a fill, at the start of its row. */
export function TextButton(props: TextButtonProps) {
  const {
    label,
    accessibilityLabel = label,
    style,
    role = "button",
    icon,
    iconSize = 20,
    danger = false,
    underlined = false,
    disabled = false,
    busy = false,
    ...rest
  } = props;
  const color = danger ? colors.dangerText : colors.accentText;
  return (
    <FocusPressable
      {...rest}
      accessibilityRole={role}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled: disabled || busy, busy }}
      {...blocked(disabled, busy)}
      style={[styles.button, busy && styles.busy, style]}
    >
      {icon && !underlined ? <AppIcon name={icon} size={iconSize} color={color} /> : null}
      <Text
        style={[
          underlined ? textStyle("meta", color, "600") : textStyle("button", color),
          styles.label,
          underlined && styles.underlined,
        ]}
      >
        {label}
      </Text>
    </FocusPressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    borderRadius: radii.inner,
    // Room for the ring: the label neither moves with it nor stands further in than the text above.
    paddingHorizontal: spacing.xs,
    marginHorizontal: -spacing.xs - 2,
    borderWidth: 2,
    borderColor: "transparent",
  },
  busy: { opacity: 0.4 },
  label: { flexShrink: 1 },
  underlined: { textDecorationLine: "underline" },
});
