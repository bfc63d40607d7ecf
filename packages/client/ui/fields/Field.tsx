/*
 * Puts a label above or beside a text input and gives the input the same label for screen readers.
 * Other props go through to the input, and the caller's focus handlers and style are joined with
 * those of the field. The field keeps no text of its own, only whether it is focused.
 */
import { type Ref, useState } from "react";
import { StyleSheet, Text, TextInput, type TextInputProps, View } from "react-native";
import { focusAfterEnter } from "../keepFocus";
import { colors, radii, spacing, textStyle } from "../tokens";

export type FieldProps = TextInputProps & {
  label: string;
  /** the label stands in a column at the left, not above */
  inline?: boolean;
  /**
   * Stays among the rest of the props and so reaches the TextInput, not the view around it.
   */
  ref?: Ref<TextInput>;
};

/** A labelled text input. */
export function Field({ label, inline = false, style, onFocus, onBlur, ...rest }: FieldProps) {
  // The caller's onFocus and onBlur are taken out of `rest` and called by hand below: the field's
  // own handlers stand after the spread and would otherwise replace them.
  const [focused, setFocused] = useState(false);
  return (
    <View style={[styles.field, inline && styles.inline]}>
      <Text style={[textStyle("meta", colors.ink, "700"), inline && styles.inlineLabel]}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        {...focusAfterEnter}
        {...rest}
        placeholderTextColor={colors.muted}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[
          styles.input,
          rest.multiline && styles.lines,
          inline && styles.inlineInput,
          focused && styles.focused,
          style,
        ]}
      />
    </View>
  );
}

/**
 * The border is there from the start but transparent, so focus colours it without moving the text.
 * The zero minWidth lets the input shrink in a narrow row.
 */
const styles = StyleSheet.create({
  field: { gap: spacing.sm },
  inline: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  inlineLabel: { width: 140 },
  input: {
    ...textStyle("body"),
    fontSize: 16,
    minHeight: 52,
    minWidth: 0,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
    outlineWidth: 0,
  },
  // Room for three lines, which the browser's input doesn't take by itself.
  lines: { minHeight: 94, textAlignVertical: "top" },
  inlineInput: { flex: 1 },
  focused: { borderColor: colors.ink },
});
