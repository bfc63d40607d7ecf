/*
 * Lays out the title of a page with optional lines above and below it and an optional slot beside
 * it. The title goes through PageHeading, which also reports the page's name and may take the
 * focus, so a page should use this once.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors, spacing, textStyle } from "../tokens";
import { PageHeading } from "./PageHeading";

export type PageTitleProps = { title: string; eyebrow?: string; lead?: string; right?: ReactNode };

/** The head of a page. */
export function PageTitle({ title, eyebrow, lead, right }: PageTitleProps) {
  // An empty eyebrow or lead is left out just like a missing one, so no blank line or extra gap
  // appears.
  return (
    <View style={styles.head}>
      <View style={styles.texts}>
        {eyebrow ? <Text style={textStyle("meta", colors.muted, "600")}>{eyebrow}</Text> : null}
        <PageHeading style={textStyle("title")}>{title}</PageHeading>
        {lead ? <Text style={textStyle("body", colors.muted)}>{lead}</Text> : null}
      </View>
      {right ? <View style={styles.right}>{right}</View> : null}
    </View>
  );
}

/**
 * The slot wraps when it no longer fits beside the basis of 240: one that is 100 wide needs a row
 * of 240 + 12 + 100 = 352.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.md },
  // Below this width the buttons of the page go under its title.
  texts: { flexGrow: 1, flexShrink: 1, flexBasis: 240, gap: spacing.xs },
  right: { maxWidth: "100%", flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.sm },
});
