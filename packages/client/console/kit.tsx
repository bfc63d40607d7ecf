/*
 * The shared parts the console's screens are built from: headings, text, fields, notices, buttons
 * and chips. They wrap the general UI components and add the console's own sizes and tones from
 * the one style sheet at the end, which other screens use directly as well. They keep no state;
 * values and callbacks come in as props.
 */
import type { ReactNode, Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { heading } from "../ui/a11y";
import { CompactButton } from "../ui/buttons/CompactButton";
import type { Press } from "../ui/buttons/press";
import { TextButton } from "../ui/buttons/TextButton";
import { type FieldProps, Field as LabelledInput } from "../ui/fields/Field";
import { Pill } from "../ui/fields/Pill";
import { formStyles } from "../ui/formStyles";
import { NoteText } from "../ui/text/NoteText";
import { colors, radii, spacing, textStyle } from "../ui/tokens";

export { Surface as Card } from "../ui/text/Surface";

type HeadingProps = { level?: 2 | 3; ref?: Ref<Text>; children: ReactNode };

/** Level 2 heads a tab or a form of its own, 3 a card in it. */
export function Heading({ level = 3, ref, children }: HeadingProps) {
  return (
    <Text ref={ref} {...heading(level)} style={[styles.heading, level === 2 && styles.sectionHeading]}>
      {children}
    </Text>
  );
}

type BodyProps = { muted?: boolean; strong?: boolean; selectable?: boolean; testID?: string; children: ReactNode };

/**
 * muted wins when both flags are set.
 */
export function Body({ muted = false, strong = false, ...text }: BodyProps) {
  return <Text {...text} style={muted ? styles.muted : strong ? styles.strong : styles.body} />;
}

/** Lines of text that belong together. */
export const Lines = ({ children }: { children: ReactNode }) => <View style={styles.lines}>{children}</View>;

/**
 * The input height is for single lines only, so a multiline field is left to its own. The
 * comparison with false matters: an absent editable means the field can be edited. The caller's
 * style comes last and can override both.
 */
export const Field = ({ style, ...field }: FieldProps) => (
  <LabelledInput {...field} style={[!field.multiline && styles.input, field.editable === false && styles.off, style]} />
);

/**
 * Translates the console's tones into those of NoteText, and its keys are the tones a Notice
 * accepts.
 */
const noticeTones = { info: "muted", error: "alert", success: "success" } as const;

export function Notice({ text, tone = "info" }: { text: string | null; tone?: keyof typeof noticeTones }) {
  // Null or empty text draws nothing, so callers can keep a Notice in place and pass null while
  // there is no failure.
  if (!text) return null;
  return (
    <NoteText tone={noticeTones[tone]} live style={styles.notice}>
      {text}
    </NoteText>
  );
}

export type ActionTone = "secondary" | "primary" | "danger" | "quietDanger";

/**
 * style is taken out of the props because ActionButton sets its own.
 */
type ActionButtonProps = Omit<Press, "style"> & {
  tone?: ActionTone;
  busy?: boolean;
  /** Stands on the page or on a tint, where the soft grey would be lost. */
  light?: boolean;
};

export function ActionButton({ tone = "secondary", busy = false, light = false, ...press }: ActionButtonProps) {
  // This tone is drawn as a text link. It gets no busy flag, so being busy is shown by disabling
  // it, which also stops a second press; light has no effect here.
  if (tone === "quietDanger") return <TextButton {...press} underlined danger disabled={press.disabled || busy} />;
  // light matters for the secondary tone alone: secondary gives "soft", or "light" with the flag,
  // while primary stays "primary" either way.
  const fill = tone !== "secondary" ? tone : light ? "light" : "soft";
  return <CompactButton {...press} tone={fill} busy={busy} style={styles.button} />;
}

type ChipsProps<K extends string> = { label: string; value: K; options: Record<K, string>; onChange: (key: K) => void };

/**
 * Object.keys is typed as plain strings, and the cast gives the record's own keys back. It holds
 * as long as the record has no keys beyond its type.
 */
export const keysOf = <K extends string>(record: Record<K, unknown>) => Object.keys(record) as K[];

/**
 * A row of choices with one selected, drawn in the key order of options. The choice is held by the
 * caller: a press reports the key, also when it is already selected, and the mark moves when a new
 * value comes in.
 */
export function Chips<K extends string>({ label, value, options, onChange }: ChipsProps<K>) {
  return (
    <View role="toolbar" aria-label={label} style={formStyles.wrap}>
      {keysOf(options).map((key) => (
        <Pill
          key={key}
          label={options[key]}
          selected={key === value}
          onPress={() => onChange(key)}
          style={styles.chip}
          testID={`manage-chip-${key}`}
        />
      ))}
    </View>
  );
}

/**
 * Exported because screens outside this module, such as the opening form and the mode bar, lay
 * themselves out with the same styles; a change here reaches them too.
 */
export const styles = StyleSheet.create({
  heading: textStyle("heading", colors.ink, "700"),
  sectionHeading: { fontSize: 20, lineHeight: 26 },
  strong: textStyle("body", colors.ink, "700"),
  body: textStyle("body"),
  muted: textStyle("meta", colors.muted),
  notice: { fontWeight: "600" },
  lines: { gap: spacing.xs },
  section: { gap: spacing.md },
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-start", columnGap: spacing.md, rowGap: spacing.sm },
  action: { maxWidth: "100%", gap: spacing.sm },
  /** Takes a line of its own in a row. */
  wide: { width: "100%" },
  ask: { gap: spacing.md, padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.warningSoft },
  button: { alignSelf: "flex-start", maxWidth: "100%" },
  off: { opacity: 0.6 },
  input: { minHeight: 44, paddingVertical: spacing.sm },
  chip: { minHeight: 36, maxWidth: "100%", paddingHorizontal: spacing.md, paddingVertical: spacing.xs },
});
