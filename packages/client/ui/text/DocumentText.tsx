/*
 * Draws a list of typed text blocks as one labelled column, in the order given. The kind of a
 * block picks its style from a table and decides whether it is announced as a header. The text
 * itself is changed only for items, which get a bullet in front when `bullets` is set.
 */
import { StyleSheet, Text, type TextStyle, View } from "react-native";
import { colors, spacing, textStyle } from "../tokens";

export type DocBlock = { kind: "title" | "meta" | "heading" | "para" | "item" | "sign"; text: string };

export type DocumentTextProps = { label: string; blocks: readonly DocBlock[]; bullets?: boolean };

/** A legal text, block by block. */
export function DocumentText({ label, blocks, bullets = false }: DocumentTextProps) {
  return (
    <View accessibilityLabel={label} style={styles.document}>
      {blocks.map(({ kind, text }, index) => (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: a document never changes its order, and lines may repeat
          key={index}
          selectable
          accessibilityRole={kind === "title" || kind === "heading" ? "header" : undefined}
          style={blockStyles[kind]}
        >
          {kind === "item" && bullets ? `\u2022 ${text}` : text}
        </Text>
      ))}
    </View>
  );
}

/**
 * Keyed by the kinds of DocBlock, so a kind added there doesn't compile until it has a style here.
 */
const blockStyles = StyleSheet.create<Record<DocBlock["kind"], TextStyle>>({
  title: textStyle("heading", colors.ink, "700"),
  meta: textStyle("meta", colors.muted),
  heading: { ...textStyle("body", colors.ink, "700"), marginTop: spacing.sm },
  para: textStyle("body"),
  item: { ...textStyle("body"), paddingLeft: spacing.sm },
  sign: { ...textStyle("body"), marginTop: spacing.sm },
});

const styles = StyleSheet.create({ document: { gap: spacing.sm, maxWidth: 640 } });
