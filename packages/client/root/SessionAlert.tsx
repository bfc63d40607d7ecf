/*
 * Shows a plate with the session's current problem and one button to retry, and draws nothing
 * while the store holds no sessionError. The store decides both the text and what the button does.
 * Nothing here clears the error, so the plate goes when the store drops it.
 */
import { StyleSheet, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { portalCopy } from "../core/copy/portalCopy";
import { useI18n } from "../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../core/session/adminAuthStore";
import { useSignIn } from "../core/session/useSignIn";
import { FocusPressable } from "../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../ui/tokens";

export function SessionAlert() {
  const { locale } = useI18n();
  const problem = useAdminAuthStore((state) => state.sessionError);
  const restore = useAdminAuthStore((state) => state.restore);
  // Selecting one boolean means this subscription causes a redraw when the answer flips, not with
  // each new token.
  const openPage = useAdminAuthStore((state) => state.isHydrated && state.token !== null);
  const { signIn } = useSignIn();
  // The hooks all stand above this return: React needs the same hooks in the same order on every
  // draw, with a problem or without.
  if (!problem) return null;
  // The check closes a page whose session has ended; over one that is in use the password is asked for instead.
  const retry = openPage && problem === "session_check_failed" ? signIn : restore;
  const texts = portalCopy[locale];
  return (
    <SafeAreaView edges={["top"]} style={styles.area} testID="session-alert-area">
      <View style={styles.plate}>
        <Text accessibilityRole="alert" style={styles.text}>
          {texts.sessionErrors[problem]}
        </Text>
        <FocusPressable accessibilityRole="button" onPress={() => retry()} style={styles.retry}>
          <Text style={styles.retryText}>{texts.sessionRetry}</Text>
        </FocusPressable>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  area: { backgroundColor: colors.warningSoft },
  plate: { alignItems: "center", paddingHorizontal: spacing.lg, paddingTop: spacing.md },
  text: { ...textStyle("meta", colors.warningText, "600"), textAlign: "center" },
  retry: {
    minHeight: 44,
    justifyContent: "center",
    paddingHorizontal: spacing.md,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  retryText: { ...textStyle("meta", colors.warningText, "700"), textDecorationLine: "underline" },
});
