import { type ReactNode, useLayoutEffect, useRef } from "react";
import { KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View, type ViewStyle } from "react-native";
import { focusWebHeading } from "../focus";
import { useSheetInset } from "../insets";
import { colors, radii, spacing } from "../tokens";
import { useLayout } from "../useLayout";
import { MotionModal } from "./MotionModal";
import { wideDialog } from "./wideDialog";

export type BottomSheetProps = {
  label: string;
  onClose: () => void;
  /** test id of the area beside the sheet; with it a press there closes the sheet */
  scrimID?: string;
  /** the most that the sheet may take of the window */
  height?: `${number}%`;
  slide?: boolean;
  /** of a sheet with several: another one starts at its top, with the focus on it */
  page?: string;
  /** stays in reach above the scrolling content */
  head?: ReactNode;
  style?: ViewStyle;
  /** stays in reach below the scrolling content */
  footer?: ReactNode;
  testID?: string;
  children: ReactNode;
};

/** A modal at the bottom edge; a centred dialog where navigation stands at the side. Shown while it is drawn. */
export function BottomSheet({ label, onClose, slide = false, page, ...panel }: BottomSheetProps) {
  return (
    <MotionModal
      transparent
      animationType={slide ? "slide" : "fade"}
      accessibilityLabel={label}
      onRequestClose={onClose}
    >
      <Panel key={page} onClose={onClose} {...panel} />
    </MotionModal>
  );
}

// Inside the window, whose insets differ from the page's.
function Panel(props: Omit<BottomSheetProps, "label" | "slide" | "page">) {
  const { onClose, scrimID, height = "90%", head, footer, style, testID, children } = props;
  const { sideNav } = useLayout();
  const inset = useSheetInset();
  const sheet = useRef<View>(null);
  // The window would focus the first field in it, and a phone's browser answer with its keyboard.
  useLayoutEffect(() => focusWebHeading(sheet.current), []);
  const foot = { paddingBottom: spacing.xl + (sideNav ? 0 : inset) };
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <View style={[styles.overlay, sideNav && wideDialog.overlay]}>
        {scrimID ? (
          <Pressable aria-hidden tabIndex={-1} testID={scrimID} onPress={onClose} style={StyleSheet.absoluteFill} />
        ) : null}
        <View
          ref={sheet}
          testID={testID}
          style={[styles.sheet, { maxHeight: height }, sideNav && wideDialog.sheet, style]}
        >
          {head}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.content, !footer && foot]}>
            {children}
          </ScrollView>
          {footer ? <View style={[styles.footer, foot]}>{footer}</View> : null}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: colors.scrim },
  overlay: { flex: 1, alignItems: "center", justifyContent: "flex-end" },
  sheet: {
    width: "100%",
    overflow: "hidden",
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    backgroundColor: colors.surface,
  },
  content: { gap: spacing.md, padding: spacing.xl },
  footer: {
    gap: spacing.md,
    paddingHorizontal: spacing.xl,
    paddingTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.border,
  },
});
