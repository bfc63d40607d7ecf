import type { Ref } from "react";
import { StyleSheet, type View } from "react-native";
import { CompactButton } from "../../../ui/buttons/CompactButton";
import { TextButton, type TextButtonProps } from "../../../ui/buttons/TextButton";
import { spacing } from "../../../ui/tokens";

type ButtonProps = {
  label: string;
  /** spoken in place of the label */
  said?: string;
  onPress: () => void;
  small?: boolean;
  disabled?: boolean;
  testID?: string;
  buttonRef?: Ref<View>;
};

function FilledButton({ said, small, buttonRef, ...button }: ButtonProps & { tone: "primary" | "soft" | "light" }) {
  return (
    <CompactButton
      {...button}
      ref={buttonRef}
      accessibilityLabel={said}
      style={[styles.fitting, small && styles.small, button.disabled && styles.disabled]}
    />
  );
}

export function MainButton(props: ButtonProps) {
  return <FilledButton {...props} tone="primary" />;
}

/** `onGrey`: it stands on the page or a sheet, where its own grey would vanish. */
export function QuietButton({ onGrey, ...props }: ButtonProps & { onGrey?: boolean }) {
  return <FilledButton {...props} tone={onGrey ? "light" : "soft"} />;
}

export function LinkAction(props: Omit<TextButtonProps, "underlined">) {
  return <TextButton {...props} underlined />;
}

const styles = StyleSheet.create({
  /** a long name breaks inside its card */
  fitting: { maxWidth: "100%" },
  small: { paddingHorizontal: spacing.md - 2 },
  disabled: { opacity: 0.4 },
});
