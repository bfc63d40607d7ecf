/*
 * Draws the email and password fields of a sign-in without keeping their text: each edit leaves
 * through onChange as a whole new value and comes back through `value`. Return in the email field
 * submits when a password is already there and otherwise moves on to the password field, where
 * return submits.
 */
import { useRef } from "react";
import type { TextInput } from "react-native";
import type { SignInBody } from "../../core/api/session";
import { portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Button } from "../../ui/buttons/Button";
import { Field } from "../../ui/fields/Field";

type CredentialsFormProps = {
  value: SignInBody;
  onChange: (value: SignInBody) => void;
  /**
   * Affects the button alone. The fields can still call onSubmit meanwhile, so the caller has to
   * ignore a repeat, as SignInForm does while its request is pending.
   */
  busy: boolean;
  onSubmit: () => void;
};

export function CredentialsForm({ value, onChange, busy, onSubmit }: CredentialsFormProps) {
  const { locale } = useI18n();
  const texts = portalCopy[locale];
  // Needed for the step from email to password. With an email known at mount, the password field
  // takes the focus by itself.
  const passwordField = useRef<TextInput>(null);
  return (
    <>
      <Field
        label={texts.email}
        value={value.email}
        onChangeText={(email) => onChange({ ...value, email })}
        placeholder="name@restaurant.example"
        keyboardType="email-address"
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => (value.password ? onSubmit() : passwordField.current?.focus())}
      />
      <Field
        ref={passwordField}
        autoFocus={value.email !== ""}
        label={texts.password}
        value={value.password}
        onChangeText={(password) => onChange({ ...value, password })}
        placeholder="••••••••"
        secureTextEntry
        autoComplete="current-password"
        autoCapitalize="none"
        returnKeyType="go"
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
      />
      <Button
        label={texts.submit}
        loading={busy}
        onPress={onSubmit}
        style={({ pressed }) => ({ opacity: busy ? 0.6 : pressed ? 0.88 : 1 })}
      />
    </>
  );
}
