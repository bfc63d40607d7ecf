/*
 * Two centred panels that stand in for content: one while it loads, one when loading has failed.
 * Each falls back to a translated text when the caller gives none. They hold no state, and what a
 * retry or another action does is left to the callbacks.
 */
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Button } from "../../ui/buttons/Button";
import { colors, layoutWidths, spacing, textStyle } from "../../ui/tokens";

/**
 * Only a missing label falls back to the translation; an empty string is kept and leaves the
 * spinner without text.
 */
export function LoadingState({ label }: { label?: string }) {
  const { t } = useI18n();
  return (
    <View style={styles.panel}>
      <ActivityIndicator aria-hidden size="large" color={colors.accent} />
      <Text style={[textStyle("body", colors.muted), styles.text]}>{label ?? t("loading")}</Text>
    </View>
  );
}

/**
 * With neither callback the panel shows the message alone; with both, the retry button comes
 * first.
 */
type ErrorStateProps = { message?: string; onRetry?: () => void; action?: { label: string; onPress: () => void } };

export function ErrorState({ message, onRetry, action }: ErrorStateProps) {
  const { t } = useI18n();
  return (
    <View style={styles.panel}>
      <Text accessibilityRole="alert" style={[textStyle("heading"), styles.text]}>
        {message ?? t("loadError")}
      </Text>
      {onRetry ? (
        <Button variant="secondary" label={t("retry")} onPress={() => onRetry()} style={styles.button} />
      ) : null}
      {action ? (
        <Button variant="secondary" label={action.label} onPress={() => action.onPress()} style={styles.button} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    width: "100%",
    maxWidth: layoutWidths.phone,
    minHeight: 220,
    alignSelf: "center",
    justifyContent: "center",
    gap: spacing.lg,
    padding: spacing.xl,
  },
  text: { textAlign: "center" },
  button: { backgroundColor: colors.surface },
});
