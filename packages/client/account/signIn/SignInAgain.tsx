/*
 * Shows a bottom sheet with the sign-in form for as long as the auth store's asksPassword flag is
 * set. The form starts with the email of the account still held in the store, so that usually only
 * the password has to be typed.
 */
import { Text } from "react-native";
import { portalCopy } from "../../core/copy/portalCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { usePreloaded } from "../../ui/loading/usePreloaded";
import { BottomSheet } from "../../ui/sheets/BottomSheet";
import { colors, textStyle } from "../../ui/tokens";
import { loadPortalSecondStep } from "./loadPortalSecondStep";
import { partnerSignIn } from "./partnerSignIn";
import { SignInForm } from "./SignInForm";

/** Opens over a page whose session has ended. The same account goes on there, another one starts afresh. */
export function SignInAgain() {
  const texts = portalCopy[useI18n().locale];
  const asksPassword = useAdminAuthStore((state) => state.asksPassword);
  // Undefined when the store holds no account; SignInForm then starts with an empty email.
  const email = useAdminAuthStore((state) => state.admin?.email);
  // Stands before the early return because hooks must run in the same order on every render,
  // whether or not the sheet is open.
  usePreloaded(loadPortalSecondStep);

  if (!asksPassword) return null;
  // Clears the flag alone. The account and token stay in the store as they are, so putting the
  // sign-in off changes nothing else.
  const close = () => useAdminAuthStore.setState({ asksPassword: false });
  return (
    <BottomSheet label={texts.againTitle} onClose={close} testID="sign-in-again">
      <Text {...heading(2)} style={textStyle("heading", colors.ink, "700")}>
        {texts.againTitle}
      </Text>
      <Text style={textStyle("body")}>{texts.againHint}</Text>
      <SignInForm signIn={partnerSignIn} email={email} />
      <Button variant="secondary" label={texts.later} onPress={close} />
    </BottomSheet>
  );
}
