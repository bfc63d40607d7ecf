/*
 * Gathers the small controls shared by the account's cards: text and danger buttons, a field for
 * sign-in codes and a choice of language. Each wraps a general control and fixes the part that
 * must be alike everywhere. The two inputs are controlled: the value comes from the parent, and
 * changes go back through `onChange`.
 */
import type { Ref } from "react";
import type { TextInput, TextInputProps } from "react-native";
import { LOCALES, type Locale } from "../core/i18n/locale";
import { CompactButton, type CompactButtonProps } from "../ui/buttons/CompactButton";
import { Field } from "../ui/fields/Field";
import { Segmented } from "../ui/fields/Segmented";

export { TextButton as TextAction } from "../ui/buttons/TextButton";

export function DangerButton(props: Omit<CompactButtonProps, "tone">) {
  return <CompactButton tone="danger" {...props} />;
}

type CodeFieldProps = {
  label: string;
  value: string;
  onChange: (code: string) => void;
  onSubmit: () => void;
  /** takes a backup code too */
  backup?: boolean;
  ref?: Ref<TextInput>;
} & Pick<TextInputProps, "autoFocus" | "placeholder" | "returnKeyType">;

/**
 * The most characters kept, counted after spaces are removed.
 */
const LENGTH = { app: 6, backup: 20 };

const appCode: TextInputProps = {
  keyboardType: "number-pad",
  inputMode: "numeric",
  autoCapitalize: "none",
  autoComplete: "one-time-code",
  textContentType: "oneTimeCode",
};

/**
 * Has no number pad, unlike `appCode`, as a backup code may hold letters.
 */
const anyCode: TextInputProps = {
  autoCapitalize: "characters",
  autoComplete: "off",
  textContentType: "none",
};

/** Takes the code of an authenticator app, which shows it as "123 456". */
export function CodeField({ onChange, onSubmit, backup = false, ...rest }: CodeFieldProps) {
  // The caller's props follow the presets and can replace them, `returnKeyType` for one. The two
  // handlers come last, so the cleaning can't be bypassed: "123 4567" reaches `onChange` as
  // "123456".
  return (
    <Field
      returnKeyType="done"
      autoCorrect={false}
      submitBehavior="submit"
      {...(backup ? anyCode : appCode)}
      {...rest}
      onChangeText={(text) => onChange(text.replace(/\s/g, "").slice(0, backup ? LENGTH.backup : LENGTH.app))}
      onSubmitEditing={onSubmit}
    />
  );
}

type LanguageSegmentsProps = {
  label: string;
  names: Record<Locale, string>;
  value: Locale;
  onChange: (language: Locale) => void;
  disabled?: boolean;
  testID?: string;
};

/** The language of messages that others read. Pressing the chosen one changes nothing. */
export function LanguageSegments({ names, value, onChange, ...rest }: LanguageSegmentsProps) {
  return (
    <Segmented
      role="radio"
      value={value}
      onChange={(language) => {
        // Keeps callers from acting, for instance saving, on a language that is already set.
        if (language !== value) onChange(language);
      }}
      options={LOCALES.map((key) => ({ key, label: names[key] }))}
      {...rest}
    />
  );
}
