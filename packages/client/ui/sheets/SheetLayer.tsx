/*
 * Draws a scrim and a side panel over a page and moves both with one progress value: 0 is gone, 1
 * is at rest. The caller mounts it to open, sets closing to start the exit and must keep it
 * mounted until onExited, which is the sign to take it away. Turning closing off during the exit
 * slides the panel back in, and no exit is reported.
 */
import { type ReactNode, type Ref, useEffect, useEffectEvent, useRef, useState } from "react";
import { Animated, Easing, Pressable, ScrollView, StyleSheet, Text, useAnimatedValue, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { heading, hiddenFromReaders, modalDialog } from "../a11y";
import { IconButton } from "../buttons/IconButton";
import { useBottomInset } from "../insets";
import { useReducedMotion } from "../motion/MotionPreferences";
import { nativeDriver } from "../motion/nativeDriver";
import { colors, layoutWidths, spacing, textStyle } from "../tokens";

/**
 * Time in milliseconds between closing being set and onExited, unless motion is reduced or the
 * slide is interrupted.
 */
export const VORODAZE_SHEET_EXIT_MS = 200;
const ENTRY_MS = 200;

type SheetLayerProps = {
  title: string;
  closeLabel: string;
  onClose: () => void;
  titleRef: Ref<Text>;
  testID?: string;
  sheet: ReactNode;
  wide: boolean;
  footer: ReactNode;
  closing: boolean;
  onExited: () => void;
  /** another number starts the body afresh */
  opening: number;
};

/** What VorodazeSideSheet draws over its page: a scrim and the panel that slides in from the right. */
export function SheetLayer(props: SheetLayerProps) {
  const { title, closeLabel, onClose, titleRef, testID, sheet, wide, footer, closing, onExited, opening } = props;
  const reduced = useReducedMotion();
  const insets = useSafeAreaInsets();
  const bottomInset = useBottomInset();
  // Starts at rest under reduced motion, so that the first frame already shows the panel in place.
  const progress = useAnimatedValue(reduced ? 1 : 0);
  // Reads the latest onExited without making it a dependency: a caller that passes a new function
  // on each render would otherwise restart the slide.
  const exited = useEffectEvent(onExited);
  const layer = useRef<View>(null);
  // Where the page stands in the window: a bar above it already keeps clear of the status bar.
  const [top, setTop] = useState(0);

  useEffect(() => {
    const toValue = closing ? 0 : 1;
    // Without a slide there is no end to wait for, so the exit is reported right here.
    if (reduced) {
      progress.stopAnimation();
      progress.setValue(toValue);
      if (closing) exited();
      return;
    }
    // The timing starts from wherever progress stands: closed at 0.6 during the entry, the panel
    // leaves from 0.6 and does not jump to 1 first.
    const slide = Animated.timing(progress, {
      toValue,
      duration: closing ? VORODAZE_SHEET_EXIT_MS : ENTRY_MS,
      easing: closing ? Easing.in(Easing.cubic) : Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    // Stopping the slide also calls back, with finished false. Without that check, reopening
    // during the exit would report an exit and the caller would remove the open sheet.
    slide.start(({ finished }) => {
      if (finished && closing) exited();
    });
    return () => slide.stop();
  }, [closing, reduced, progress]);

  // The panel travels only spacing.xxxl, not its full width; at progress 0.5 it stands half of
  // that to the right.
  const offset = progress.interpolate({ inputRange: [0, 1], outputRange: [spacing.xxxl, 0] });
  // While closing, the layer takes no presses and drops its dialog role and test ids, so a second
  // press cannot call onClose again. The top padding is what is left of the inset: with an inset
  // of 47, a page at the window's top gets 47, and one that starts at 100 gets 0.
  return (
    <View
      ref={layer}
      {...hiddenFromReaders(closing)}
      pointerEvents={closing ? "none" : "auto"}
      onLayout={() => layer.current?.measureInWindow((_x, y) => setTop(y))}
      style={styles.layer}
    >
      <Animated.View style={[styles.scrim, { opacity: progress }]}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID={closing ? undefined : "vorodaze-sheet-scrim"}
          onPress={onClose}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View
        {...(!closing && { ...modalDialog(title), testID, onAccessibilityEscape: onClose })}
        style={[styles.panel, wide && styles.wide, { transform: [{ translateX: offset }] }]}
      >
        <View
          style={[
            styles.filled,
            { paddingTop: Math.max(insets.top - top, 0), paddingRight: insets.right, paddingBottom: bottomInset },
          ]}
        >
          <View style={styles.head}>
            <Text ref={titleRef} {...heading(2)} style={[textStyle("heading"), styles.title]}>
              {title}
            </Text>
            <IconButton icon="close" label={closeLabel} onPress={onClose} />
          </View>
          <ScrollView
            key={opening}
            keyboardShouldPersistTaps="handled"
            style={styles.filled}
            contentContainerStyle={styles.body}
          >
            {sheet}
          </ScrollView>
          {footer ? <View style={styles.footer}>{footer}</View> : null}
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The layer is a row aligned to its end, which puts the panel on the right. The wide style follows
 * panel in the style list, so its larger cap replaces the phone width.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, flexDirection: "row", justifyContent: "flex-end", overflow: "hidden" },
  scrim: { ...StyleSheet.absoluteFill, backgroundColor: colors.scrim },
  panel: {
    width: "100%",
    maxWidth: layoutWidths.phone,
    backgroundColor: colors.background,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: colors.border,
  },
  wide: { maxWidth: layoutWidths.readable },
  filled: { flex: 1 },
  head: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    backgroundColor: colors.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.border,
  },
  title: { flex: 1 },
  body: { padding: spacing.lg, paddingBottom: spacing.xxxl },
  footer: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: spacing.md,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    backgroundColor: colors.surface,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
});
