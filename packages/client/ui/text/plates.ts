/*
 * Pairs a background with a text colour for each kind of plate, so that a caller picks one name
 * and gets two colours meant to be used together.
 */
import { colors } from "../tokens";

/**
 * A name added here must get its pair in the table below, or the Record type fails to compile.
 */
export type Plate = "neutral" | "warn" | "danger" | "out" | "sky" | "done" | "fine" | "light" | "dark";

/** Fill and text colour of each kind of small plate. */
export const plates: Record<Plate, { fill: string; text: string }> = {
  neutral: { fill: colors.surfaceSecondary, text: colors.muted },
  warn: { fill: colors.warningSoft, text: colors.warningText },
  danger: { fill: colors.dangerSoft, text: colors.ink },
  out: { fill: colors.danger, text: colors.surface },
  sky: { fill: colors.sky, text: colors.ink },
  done: { fill: colors.accent, text: colors.surface },
  fine: { fill: colors.accentSoft, text: colors.brandDark },
  light: { fill: colors.photoStamp, text: colors.ink },
  dark: { fill: colors.hintScrim, text: colors.photoText },
};
