/*
 * The password and key name inputs of the entry forms, with their labels and limits set in one
 * place.
 */
import type { TextInputProps } from "react-native";
import type { ManageTexts } from "../copy/manageCopy";
import { Field } from "../kit";

type Props = TextInputProps & { copy: ManageTexts };

/**
 * The fixed props come after the spread, so a caller cannot replace them by accident.
 */
export const PasswordField = ({ copy, ...input }: Props) => (
  <Field
    {...input}
    label={copy.passwordLabel}
    secureTextEntry
    autoComplete="current-password"
    autoCapitalize="none"
    maxLength={256}
  />
);

export const KeyNameField = ({ copy, ...input }: Props) => (
  <Field {...input} label={copy.keyNameLabel} placeholder={copy.keyNamePlaceholder} maxLength={60} />
);
