/*
 * Lays out the page around a form: the language picker at the top, then an icon, a title and a
 * subtitle, and the form itself on a card. It keeps no state and knows nothing of the form, which
 * arrives as children. The look changes only with `invited`, which swaps the brand image for a
 * badge.
 */
import type { ReactNode } from "react";
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from "react-native";
import { AppScreen } from "../../ui/AppScreen";
import { LanguagePicker } from "../../ui/fields/LanguagePicker";
import { AppIcon } from "../../ui/icons/AppIcon";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle, tileRadius } from "../../ui/tokens";
import { cardStyles } from "../cardStyles";

const businessIcon: ImageSourcePropType = require("../../assets/brand/business-icon.png");
/**
 * Gives the image its width and height and also the input for its corner radius, so the corners
 * follow when the size changes.
 */
const ICON_SIZE = 112;

type SignInFrameProps = {
  /**
   * Only undefined brings in the default title; an empty string would be shown as an empty
   * heading.
   */
  title?: string;
  subtitle: string;
  /** for the one visit that an invitation takes */
  invited?: boolean;
  /**
   * Laid out by the card's own style, so a fragment with several parts, such as a banner and a
   * form, works as well as a single element.
   */
  children: ReactNode;
};

/** What stands around every form that is filled in before there is an account. */
export function SignInFrame({ title = "Tavo Vorodaze", subtitle, invited = false, children }: SignInFrameProps) {
  return (
    <AppScreen hideHeader bottomSpace={spacing.xxl}>
      <View style={styles.column}>
        <View style={styles.languages}>
          <LanguagePicker />
        </View>
        <View style={styles.middle}>
          <View style={styles.head}>
            {invited ? (
              <View style={styles.badge}>
                <AppIcon name="shield-crown" size={32} color={colors.surface} />
              </View>
            ) : (
              <Image source={businessIcon} style={styles.icon} accessibilityIgnoresInvertColors aria-hidden />
            )}
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.subtitle}>{subtitle}</Text>
          </View>
          <Surface style={cardStyles.parts}>{children}</Surface>
        </View>
      </View>
    </AppScreen>
  );
}

/**
 * The column and its middle part both grow, which centres the form on a tall screen and still lets
 * it run longer than a short one. The width is capped at 440: a screen 390 wide is filled as far
 * as its margins allow, while a wide window shows a centred column.
 */
const styles = StyleSheet.create({
  column: { flexGrow: 1, width: "100%", maxWidth: 440, alignSelf: "center" },
  languages: { alignItems: "flex-end", paddingTop: spacing.md },
  middle: { flexGrow: 1, justifyContent: "center", gap: spacing.xxl, paddingTop: spacing.xxl },
  head: { alignItems: "center" },
  icon: { width: ICON_SIZE, height: ICON_SIZE, borderRadius: tileRadius(ICON_SIZE), marginBottom: spacing.lg },
  badge: {
    width: 68,
    height: 68,
    marginBottom: spacing.lg,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: tileRadius(68),
    backgroundColor: colors.accent,
  },
  title: { ...textStyle("title"), letterSpacing: -0.6, textAlign: "center" },
  subtitle: { ...textStyle("body", colors.muted), marginTop: spacing.xs, textAlign: "center" },
});
