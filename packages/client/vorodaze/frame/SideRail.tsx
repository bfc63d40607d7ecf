/*
 * Lays out the vertical navigation column for wide screens: brand mark and tabs at the top, then
 * the console entry, language picker and sign-out button at the bottom. The tabs and the console
 * entry arrive as ready-made elements, so their contents and press handling are decided by the
 * caller. A growing spacer between the two groups takes whatever height is left.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../ui/buttons/IconButton";
import { LanguagePicker } from "../../ui/fields/LanguagePicker";
import { colors, layoutWidths, spacing, textStyle } from "../../ui/tokens";
import type { ShellTexts } from "../shellCopy";
import type { SignOut } from "../vorodazeVenue";

type SideRailProps = { copy: ShellTexts; tabs: ReactNode; consoleEntry: ReactNode; venue: SignOut };

/**
 * A null `consoleEntry` also drops the hairline above it, so no divider is left standing over
 * nothing. The mark is read out as one image named `copy.mark`, not as two separate words.
 */
export function SideRail({ copy, tabs, consoleEntry, venue }: SideRailProps) {
  return (
    <ScrollView
      role="navigation"
      style={styles.rail}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <View accessible accessibilityLabel={copy.mark} role="img" style={styles.mark}>
        <Text style={styles.tavo}>tavo</Text>
        <Text style={styles.vorodaze}>vorodaze</Text>
      </View>
      {tabs}
      <View style={styles.gap} />
      {consoleEntry ? <View style={styles.line} /> : null}
      {consoleEntry}
      <LanguagePicker vertical />
      <IconButton icon="logout" label={copy.logout} busy={venue.signingOut} onPress={venue.signOut} />
    </ScrollView>
  );
}

/**
 * The rail neither grows nor shrinks beside the page, so its width stays at the token's value.
 * `flexGrow: 1` on the content makes it fill the rail's height, which gives `gap` room to push;
 * taller content scrolls instead.
 */
const styles = StyleSheet.create({
  rail: {
    width: layoutWidths.vorodazeRail,
    flexGrow: 0,
    flexShrink: 0,
    backgroundColor: colors.surface,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderRightColor: colors.border,
  },
  content: { flexGrow: 1, alignItems: "center", gap: spacing.md, paddingVertical: spacing.lg },
  mark: { alignItems: "center", paddingBottom: spacing.sm },
  tavo: { ...textStyle("title", colors.ink, "800"), letterSpacing: -0.8 },
  vorodaze: textStyle("tileLabel", colors.muted),
  gap: { flexGrow: 1 },
  line: { alignSelf: "stretch", height: StyleSheet.hairlineWidth, backgroundColor: colors.border },
});
