/*
 * Wraps Field as a hidden-text input for one password, capped at PASSWORD_MAX, with autofill hints
 * that follow `fresh`. The fixed settings come after the spread props, so nothing that is passed
 * in can replace them.
 */
import type { TextInputProps } from "react-native";
import { Field } from "../../ui/fields/Field";
import { PASSWORD_MAX } from "./passwordRules";

type PasswordFieldProps = {
  label: string;
  /** a password being chosen: the device offers to make one up */
  fresh?: boolean;
} & Pick<TextInputProps, "value" | "onChangeText" | "editable" | "returnKeyType" | "onSubmitEditing">;

export function PasswordField({ fresh = false, ...rest }: PasswordFieldProps) {
  return (
    <Field
      {...rest}
      secureTextEntry
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete={fresh ? "new-password" : "current-password"}
      textContentType={fresh ? "newPassword" : "password"}
      maxLength={PASSWORD_MAX}
      submitBehavior="submit"
    />
  );
}
