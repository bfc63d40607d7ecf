/*
 * Small parts shared by the editors' screens, mostly thin wrappers that fix a size or colour on
 * the general UI components. They keep no state: labels, flags and handlers come from the caller.
 * Status links this kit to the rules, as profileStatus returns its label and tone and StatusPill
 * draws them.
 */
import { StyleSheet, Text, View } from "react-native";
import { CompactButton, type CompactButtonProps } from "../../ui/buttons/CompactButton";
import { FocusPressable, type Press } from "../../ui/buttons/press";
import { TextButton, type TextButtonProps } from "../../ui/buttons/TextButton";
import { AppIcon } from "../../ui/icons/AppIcon";
import { IllustratedIcon } from "../../ui/icons/IllustratedIcon";
import { Badge } from "../../ui/text/Badge";
import { NoteText, type NoteTextProps } from "../../ui/text/NoteText";
import { plates } from "../../ui/text/plates";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";

export { PageTitle as PageHead } from "../../ui/text/PageTitle";
export { Surface as EditorCard } from "../../ui/text/Surface";

/**
 * Takes the words as a `text` prop, so a note can be held as plain data and spread into it.
 */
export function Note({ text, ...rest }: Omit<NoteTextProps, "children"> & { text: string }) {
  return <NoteText {...rest}>{text}</NoteText>;
}

/**
 * The size comes after the spread, so it holds even against a caller that gets past the type.
 */
export function TextAction(props: Omit<TextButtonProps, "iconSize">) {
  return <TextButton {...props} iconSize={18} />;
}

type SmallButtonProps = Omit<CompactButtonProps, "tone"> & { variant?: "soft" | "light" | "primary" | "dark" };

/**
 * The caller's style comes last and can override the minimum height of 40.
 */
export function SmallButton({ variant, style, ...rest }: SmallButtonProps) {
  return <CompactButton {...rest} tone={variant} style={[styles.small, style]} />;
}

export type TagProps = { label: string; tone?: "light" | "accent" | "warn" | "dark" | "soft" };

/**
 * Accent and soft look the same here, as both use the `done` plate; the other tones are passed on
 * by name.
 */
export function Tag({ label, tone = "light" }: TagProps) {
  return <Badge label={label} plate={tone === "accent" || tone === "soft" ? "done" : tone} />;
}

export type Status = { label: string; tone: "draft" | "review" | "live" };
/**
 * Each tone of Status needs an entry here, or StatusPill has no colours to take apart.
 */
const STATUS_PLATES = { draft: plates.warn, review: plates.sky, live: plates.done };

/**
 * The text is a polite live region, so a screen reader on a platform that supports it speaks a new
 * status without cutting in. Only the live tone has an icon.
 */
export function StatusPill({ label, tone }: Status) {
  const { fill, text } = STATUS_PLATES[tone];
  return (
    <View style={[styles.status, { backgroundColor: fill }]} testID="editor-status">
      {tone === "live" ? <AppIcon name="check-circle" size={18} color={text} /> : null}
      <Text accessibilityLiveRegion="polite" style={[textStyle("meta", text, "700"), styles.shrinks]}>
        {label}
      </Text>
    </View>
  );
}

/**
 * Both directions take the same props, and `ref` lets the caller reach a button, for instance to
 * move the focus.
 */
type Move = Pick<Press, "label" | "disabled" | "onPress" | "ref">;

/**
 * `vertical` changes only the arrows; the two buttons stay side by side.
 */
export function OrderButtons({ earlier, later, vertical = false }: { earlier: Move; later: Move; vertical?: boolean }) {
  return (
    <View style={styles.order}>
      <OrderButton {...earlier} arrow={vertical ? "↑" : "arrow-left"} />
      <OrderButton {...later} arrow={vertical ? "↓" : "arrow-right"} />
    </View>
  );
}

/**
 * The arrow says nothing useful to a screen reader, so the label is given as the button's name. Up
 * and down are text characters, left and right are icons.
 */
function OrderButton({ label, arrow, ...rest }: Move & { arrow: "↑" | "↓" | "arrow-left" | "arrow-right" }) {
  return (
    <FocusPressable {...rest} accessibilityRole="button" accessibilityLabel={label} style={styles.move}>
      {arrow === "↑" || arrow === "↓" ? (
        <Text style={textStyle("heading")}>{arrow}</Text>
      ) : (
        <AppIcon name={arrow} size={18} />
      )}
    </FocusPressable>
  );
}

type AvailabilityPillProps = Omit<Move, "ref"> & { available: boolean; text: string };

/** A switch that lies on a dish's photo. */
export function AvailabilityPill({ available, label, text, disabled = false, onPress }: AvailabilityPillProps) {
  // `disabled` is given twice: once to stop presses, once for assistive technology. The hit slop
  // widens the touch area beyond the small pill.
  return (
    <FocusPressable
      accessibilityRole="switch"
      accessibilityLabel={label}
      accessibilityState={{ checked: available, disabled }}
      disabled={disabled}
      hitSlop={spacing.xs}
      onPress={onPress}
      style={[styles.availability, !available && styles.soldOut]}
    >
      <View style={[styles.track, available && styles.trackOn]}>
        <View style={styles.knob} />
      </View>
      <Text style={textStyle("tileLabel", available ? colors.accentText : colors.photoText, "700")}>{text}</Text>
    </FocusPressable>
  );
}

/**
 * The path must stay a literal, because the bundler resolves it at build time.
 */
const ADD_PHOTO = require("../../assets/icons/tile/vorodaze_add_photo.png");

export function AddPhotoArt({ size }: { size: number }) {
  return <IllustratedIcon source={ADD_PHOTO} illustration="photo" size={size} />;
}

/**
 * The track is 34 by 20 with a padding of 2, so the knob of 16 fills its height and has 34 - 4 -
 * 16 = 14 to move. Nothing positions the knob by number: `trackOn` aligns it to the far end.
 */
const styles = StyleSheet.create({
  small: { minHeight: 40 },
  shrinks: { flexShrink: 1 },
  status: {
    minHeight: 36,
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    paddingHorizontal: spacing.md,
    borderRadius: radii.pill,
  },
  order: { flexDirection: "row", gap: spacing.xs },
  move: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.inner,
    backgroundColor: colors.surfaceTertiary,
  },
  availability: {
    minHeight: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs + 2,
    paddingLeft: spacing.xs + 2,
    paddingRight: spacing.sm,
    borderWidth: 2,
    borderColor: "transparent",
    borderRadius: radii.pill,
    backgroundColor: colors.photoStamp,
  },
  soldOut: { backgroundColor: colors.danger },
  track: { width: 34, height: 20, padding: 2, borderRadius: radii.pill, backgroundColor: colors.photoChipBorder },
  trackOn: { alignItems: "flex-end", backgroundColor: colors.accent },
  knob: { width: 16, height: 16, borderRadius: radii.pill, backgroundColor: colors.surface },
});
