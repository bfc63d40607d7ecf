/*
 * Holds the colours, spacing, type sizes, radii and widths that the interface is drawn with, and
 * two helpers that derive values from them. `as const` keeps the literal types, so the style names
 * that textStyle accepts come straight from the keys of `typography`. Nothing here depends on the
 * window, the theme or the locale.
 */
import type { TextStyle } from "react-native";

/**
 * Some names share a value, such as `accent` and `quellinGreen`. They are separate literals, so
 * changing one leaves the other as it is.
 */
export const colors = {
  background: "#F6F6F6",
  surface: "#FFFFFF",
  surfaceSecondary: "#F0F1F2",
  surfaceTertiary: "#E8EBED",
  ink: "#111318",
  muted: "#686A6D",
  subtle: "#A9ACB0",
  navIdle: "#9DA1A6",
  border: "#ECEDEF",

  accent: "#37A75F",
  accentPressed: "#2C8B50",
  accentText: "#111318",
  accentSoft: "#E4F3E9",
  accentPale: "#F1F9F4",
  brandDark: "#173E1C",
  quellinGreen: "#37A75F",
  quellinGreenSoft: "#E4F3E9",

  night: "#121513",
  nightElevated: "#1D211E",
  nightBorder: "#303630",

  bannerBlue: "#A9E9F3",
  bannerMint: "#86E7C2",
  lilac: "#F1EEFF",
  sky: "#EAF5FF",
  sand: "#FFF7DF",
  cityBackdrop: "#F4F6F1",

  success: "#36A844",
  warning: "#F5A524",
  warningText: "#8A5A00",
  warningSoft: "#FFF6E5",
  danger: "#D92D20",
  /** Small red text: `danger` is too faint for it on the grey grounds. */
  dangerText: "#C4281C",
  dangerSoft: "#FEE4E2",

  photoText: "#FFFFFF",
  scrim: "rgba(12, 17, 26, 0.72)",
  photoFadeClear: "rgba(8, 12, 18, 0)",
  photoFade: "rgba(8, 12, 18, 0.72)",
  photoFadeDeep: "rgba(8, 12, 18, 0.94)",
  photoChip: "rgba(255, 255, 255, 0.16)",
  photoChipBorder: "rgba(255, 255, 255, 0.3)",
  photoMark: "rgba(255, 255, 255, 0.45)",
  photoStamp: "rgba(255, 255, 255, 0.9)",
  hintScrim: "rgba(17, 19, 24, 0.9)",
  hintFrame: "rgba(255, 255, 255, 0.55)",
} as const;

export const providerColors = {
  apple: "#000000",
  appleText: "#FFFFFF",
  googleFill: "#FFFFFF",
  googleEdge: "#DADCE0",
  googleText: "#1F1F1F",
  googleRed: "#EA4335",
  googleBlue: "#4285F4",
  googleYellow: "#FBBC05",
  googleGreen: "#34A853",
  telegram: "#229ED9",
  telegramPressed: "#1C88BC",
  telegramText: "#FFFFFF",
} as const;

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20, xxl: 24, xxxl: 32 } as const;

/**
 * `family` is the one entry that isn't a style, which is why textStyle excludes it from the names
 * it takes.
 */
export const typography = {
  family: "System",
  display: { fontSize: 34, lineHeight: 40, fontWeight: "700" },
  title: { fontSize: 30, lineHeight: 36, fontWeight: "700" },
  heading: { fontSize: 17, lineHeight: 22, fontWeight: "600" },
  body: { fontSize: 15, lineHeight: 22, fontWeight: "400" },
  meta: { fontSize: 13, lineHeight: 18, fontWeight: "400" },
  tileLabel: { fontSize: 12, lineHeight: 16, fontWeight: "600" },
  figure: { fontSize: 24, lineHeight: 30, fontWeight: "800" },
  button: { fontSize: 15, lineHeight: 20, fontWeight: "600" },
} as const;

/**
 * `card` is also the upper limit in tileRadius, so changing it changes large tiles too. `pill`
 * relies on a radius beyond half the height being drawn as a round end.
 */
export const radii = { inner: 10, control: 14, card: 18, pill: 999 } as const;

export const shadows = {
  card: {
    shadowColor: "#0C111A",
    shadowOpacity: 0.045,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 4 },
    elevation: 1,
  },
} as const;

export const layoutWidths = {
  phone: 480,
  readable: 720,
  page: 1120,
  rail: 88,
  vorodazeRail: 104,
  sidebar: 240,
  dialog: 560,
  pairedAction: 180,
} as const;

/**
 * Each number is the first width that belongs to the wider layout: 1023 is still medium, 1024 is
 * expanded. `wide` is no size class of its own; a window of 1280 is both expanded and wide.
 */
export const breakpoints = { medium: 600, expanded: 1024, wide: 1280 } as const;

/** The corner radius of a square tile with this side. */
export function tileRadius(size: number): number {
  // Three tenths of the side, rounded, up to the radius of a card: 40 gives 12, 45 gives 13.5 and
  // so 14, and 200 would give 60 but stops at 18.
  return Math.min(Math.round(size * 0.3), radii.card);
}

/** A text style in the system typeface. It names no family: Android draws the weights of one it doesn't know as regular or bold. */
export function textStyle(
  style: Exclude<keyof typeof typography, "family">,
  color: string = colors.ink,
  weight?: TextStyle["fontWeight"],
): TextStyle {
  // A weight passed in wins over the one in the table: "heading" with "700" keeps its size of 17
  // and line height of 22 but drops its own "600".
  const { fontSize, lineHeight, fontWeight } = typography[style];
  return { fontSize, lineHeight, fontWeight: weight ?? fontWeight, color };
}
