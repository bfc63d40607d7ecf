/*
 * Asks whether to leave the page, in a modal dialog of its own. It decides nothing itself: the
 * scrim, the close request, the accessibility escape and the Stay button all call onStay, and the
 * Leave button alone calls onLeave. On opening it notes the earlier focus, then moves focus to its
 * title.
 */
import { useEffect, useRef } from "react";
import { Modal, Pressable, StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { heading, modalDialog } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { focusWebHeading } from "../../ui/focus";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../ui/tokens";
import { vorodazeShellCopy } from "../shellCopy";
import { rememberFocus } from "./returnFocus";

/**
 * Neither callback closes the dialog from inside; the parent must stop rendering it.
 */
type LeaveQuestionProps = { onStay: () => void; onLeave: () => void };

export function LeaveQuestion({ onStay, onLeave }: LeaveQuestionProps) {
  const copy = vorodazeShellCopy[useI18n().locale];
  // The heading is the focus target, so a screen reader begins with the question and not with a
  // button.
  const title = useRef<Text>(null);

  // Runs before the focus below moves, so the element that had it can still be noted. What
  // rememberFocus returns becomes the effect's cleanup and runs when the dialog goes away.
  useEffect(() => rememberFocus(), []);
  useEffect(() => {
    // The short wait gives the modal time to put its content on screen; the ref is read when the
    // timer fires, not when it is set.
    const timer = setTimeout(() => focusWebHeading(title.current), 100);
    // Without this, a dialog closed within 100 ms would still try to move the focus.
    return () => clearTimeout(timer);
  }, []);

  return (
    // A window of its own: the browser's Back can come while a sheet is open.
    <Modal transparent accessibilityLabel={copy.leaveTitle} onRequestClose={onStay}>
      <View style={styles.layer}>
        <Pressable
          aria-hidden
          focusable={false}
          tabIndex={-1}
          onPress={onStay}
          style={[StyleSheet.absoluteFill, styles.scrim]}
          testID="vorodaze-leave-scrim"
        />
        <View
          {...modalDialog(copy.leaveTitle)}
          role="alertdialog"
          onAccessibilityEscape={onStay}
          style={styles.dialog}
          testID="vorodaze-leave-question"
        >
          <View style={styles.texts}>
            <Text ref={title} {...heading(2)} style={styles.title}>
              {copy.leaveTitle}
            </Text>
            <Text style={styles.body}>{copy.leaveBody}</Text>
          </View>
          <View style={styles.actions}>
            <Button label={copy.stay} onPress={onStay} style={styles.action} />
            <Button label={copy.leave} variant="secondary" onPress={onLeave} style={styles.action} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * The two buttons share the row's width and wrap onto separate lines when it is too narrow for
 * both.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: "center", justifyContent: "center", padding: spacing.xl },
  scrim: { backgroundColor: colors.scrim },
  dialog: {
    width: "100%",
    maxWidth: layoutWidths.dialog,
    padding: spacing.xxl,
    gap: spacing.xl,
    borderRadius: radii.card,
    backgroundColor: colors.surface,
  },
  texts: { gap: spacing.sm },
  title: textStyle("heading", colors.ink, "700"),
  body: textStyle("body", colors.muted),
  actions: { flexDirection: "row", flexWrap: "wrap", gap: spacing.md },
  action: { flexGrow: 1, flexBasis: layoutWidths.pairedAction },
});
