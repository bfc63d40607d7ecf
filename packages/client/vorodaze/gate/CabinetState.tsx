/*
 * Fills the screen with either a loading spinner or a centred card that explains why no page is
 * shown. The parts of the card appear according to the props given, so one component covers
 * messages, failures and prompts with an action. It keeps no data of its own; the button and the
 * sign-out run what the caller passes in.
 */
import { StyleSheet, Text, View } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { Button } from "../../ui/buttons/Button";
import { IconButton } from "../../ui/buttons/IconButton";
import { LanguagePicker } from "../../ui/fields/LanguagePicker";
import { SoftIcon } from "../../ui/icons/SoftIcon";
import { Spinner } from "../../ui/loading/Spinner";
import { PageHeading } from "../../ui/text/PageHeading";
import { colors, layoutWidths, radii, shadows, spacing, textStyle } from "../../ui/tokens";
import { useLateStyle } from "../../ui/useLateStyle";
import type { ShellTexts } from "../shellCopy";
import type { SignOut } from "../vorodazeVenue";

type CabinetStateProps = {
  copy: ShellTexts;
  /**
   * Takes precedence over the other content: while true, title, text, alert, action and exit are
   * not drawn.
   */
  loading?: boolean;
  /**
   * Brings the restaurant badge with it; without a title the card starts directly with the text.
   */
  title?: string;
  text?: string;
  /**
   * Drawn with the alert role, so screen readers can announce it when it appears; `text` has no
   * such role.
   */
  alert?: string;
  /**
   * `busy` shows as the button's loading state, and the caller has to switch it on and off around
   * `run`.
   */
  action?: { label: string; run: () => void; busy?: boolean };
  /**
   * Left out where there is nothing to sign out of; the language picker stays in the card either
   * way.
   */
  exit?: SignOut;
};

/** Takes the whole screen while there is no page to show. */
export function CabinetState({ copy, loading = false, title, text, alert, action, exit }: CabinetStateProps) {
  // Called before the loading branch because hooks must run in the same order on each render,
  // though its style is used by the spinner alone.
  const late = useLateStyle();
  return (
    <SafeAreaView role="main" style={styles.screen}>
      {loading ? (
        <View style={[styles.loading, late]}>
          <Spinner label={copy.loading} />
          <Text style={styles.text}>{copy.loading}</Text>
        </View>
      ) : (
        <View style={styles.card}>
          {title ? (
            <>
              <View style={styles.badge}>
                <SoftIcon name="restaurant" size={44} />
              </View>
              <PageHeading style={styles.title}>{title}</PageHeading>
            </>
          ) : null}
          {text ? <Text style={styles.text}>{text}</Text> : null}
          {alert ? (
            <Text accessibilityRole="alert" style={styles.alert}>
              {alert}
            </Text>
          ) : null}
          {action ? <Button label={action.label} loading={action.busy} onPress={action.run} /> : null}
          <View style={styles.foot}>
            <LanguagePicker />
            {exit ? (
              <IconButton icon="logout" label={copy.logout} busy={exit.signingOut} onPress={exit.signOut} />
            ) : null}
          </View>
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * The card takes the full width up to the phone width and stays centred on larger screens. The
 * badge is a fixed 80 by 80, which leaves 18 on each side of its 44-wide icon.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    padding: spacing.lg,
    backgroundColor: colors.background,
  },
  loading: { alignItems: "center", gap: spacing.md },
  card: {
    width: "100%",
    maxWidth: layoutWidths.phone,
    padding: spacing.xxl,
    gap: spacing.lg,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  badge: {
    width: 80,
    height: 80,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
  title: { ...textStyle("figure", colors.ink, "700"), textAlign: "center" },
  text: { ...textStyle("body", colors.muted), textAlign: "center" },
  alert: { ...textStyle("body", colors.danger), textAlign: "center" },
  foot: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: spacing.md },
});
