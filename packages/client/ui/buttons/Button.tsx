import { ActivityIndicator, StyleSheet, Text, View, type ViewStyle } from "react-native";
import { blocked, hiddenFromReaders } from "../a11y";
import { AppIcon } from "../icons/AppIcon";
import { BrandLogo } from "../icons/BrandLogo";
import type { IconName } from "../icons/iconGlyphs";
import { SoftIcon, type SoftIconName } from "../icons/SoftIcon";
import { colors, providerColors, radii, spacing, textStyle } from "../tokens";
import { useRowShare } from "./fillsRow";
import { MotionPressable, type MotionPressableProps } from "./press";
import { useFocusRing, withFocusRing } from "./useFocusRing";
import { useIconOverLabel } from "./useIconOverLabel";

type Variant = "primary" | "secondary" | "dark" | "google" | "telegram" | "apple";

export type ButtonProps = Omit<MotionPressableProps, "children"> & {
  label: string;
  icon?: IconName;
  softIcon?: SoftIconName;
  variant?: Variant;
  loading?: boolean;
};

/** The main action of a page or form. */
export function Button(props: ButtonProps) {
  const { label, icon, softIcon, variant = "primary", loading = false, disabled, ...others } = props;
  const { style, onFocus, onBlur, accessibilityState, ...rest } = others;
  const stop = blocked(Boolean(disabled), loading);
  const looksDisabled = Boolean(disabled) && !loading;
  const greyed = looksDisabled && variant === "primary";
  const color = greyed ? colors.muted : labelColors[variant];
  const focus = useFocusRing(Boolean(stop.disabled), true);
  const { over, onTextLayout } = useIconOverLabel(Boolean(icon || softIcon), label);

  const share = useRowShare();
  return (
    <MotionPressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...rest}
      accessibilityState={{ ...accessibilityState, disabled: Boolean(disabled) || loading, busy: loading }}
      {...stop}
      {...withFocusRing(focus, { onFocus, onBlur })}
      style={({ pressed }) => [
        styles.button,
        share,
        variants[variant],
        focus.ring && !loading && (variant === "dark" || variant === "apple" ? styles.ringLight : styles.ring),
        pressed && styles.pressed,
        pressed && pressedFills[variant],
        looksDisabled && (greyed ? styles.greyed : styles.faded),
        typeof style === "function" ? style({ pressed }) : style,
      ]}
    >
      <View {...hiddenFromReaders(loading)} style={[styles.content, over, loading && styles.covered]}>
        {variant === "google" || variant === "telegram" ? (
          <BrandLogo name={variant} />
        ) : softIcon ? (
          <SoftIcon name={softIcon} size={24} tone={variant === "secondary" || greyed ? undefined : "light"} />
        ) : icon ? (
          <AppIcon name={icon} size={21} color={color} />
        ) : null}
        <Text onTextLayout={onTextLayout} style={[textStyle("button", color), styles.label]}>
          {label}
        </Text>
      </View>
      {loading ? <ActivityIndicator color={color} style={StyleSheet.absoluteFill} /> : null}
    </MotionPressable>
  );
}

const labelColors: Record<Variant, string> = {
  primary: colors.surface,
  secondary: colors.ink,
  dark: colors.surface,
  google: providerColors.googleText,
  telegram: colors.surface,
  apple: colors.surface,
};

const variants = StyleSheet.create<Record<Variant, ViewStyle>>({
  primary: { backgroundColor: colors.accent },
  secondary: { backgroundColor: colors.surfaceSecondary },
  dark: { backgroundColor: "rgba(255,255,255,0.12)", borderColor: "rgba(255,255,255,0.2)" },
  google: { backgroundColor: providerColors.googleFill, borderWidth: 1, borderColor: providerColors.googleEdge },
  telegram: { backgroundColor: providerColors.telegram },
  apple: { backgroundColor: providerColors.apple },
});

const pressedFills: Partial<Record<Variant, ViewStyle>> = {
  primary: { backgroundColor: colors.accentPressed },
  telegram: { backgroundColor: providerColors.telegramPressed },
};

const styles = StyleSheet.create({
  button: {
    minHeight: 52,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.xl,
    paddingVertical: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    outlineWidth: 0,
  },
  ring: { borderWidth: 2, borderColor: colors.ink },
  ringLight: { borderWidth: 2, borderColor: colors.surface },
  pressed: { opacity: 0.92 },
  greyed: { backgroundColor: colors.surfaceTertiary },
  faded: { opacity: 0.5 },
  content: {
    maxWidth: "100%",
    flexShrink: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.sm,
  },
  covered: { opacity: 0 },
  label: { flexShrink: 1, textAlign: "center" },
});
