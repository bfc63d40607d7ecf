/*
 * Draws the given buttons and, under them, a success or an alert note chosen by `result`. It holds
 * no state: the parent runs the copying or sharing and passes the outcome in.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { ShareResult } from "../core/share/shareOrCopy";
import { SteadyView } from "../ui/buttons/SteadyView";
import { NoteText } from "../ui/text/NoteText";
import { spacing } from "../ui/tokens";

type CopyOutcomeProps = { result: ShareResult | null; copied: string; failed: string; children: ReactNode };

/** The buttons that copy or share a text, and below them what came of it. A share sheet speaks for itself. */
export function CopyOutcome({ result, copied, failed, children }: CopyOutcomeProps) {
  // The live region stays mounted while it is empty, because screen readers announce changes
  // inside a region they already know more reliably than a region that arrives with its text.
  return (
    <SteadyView aimed>
      {children}
      <View accessibilityLiveRegion="polite">
        {result === "copied" ? (
          <NoteText tone="success" style={[styles.text, styles.copied]}>
            {copied}
          </NoteText>
        ) : null}
        {result === "failed" ? (
          <NoteText tone="alert" alert={false} style={styles.text}>
            {failed}
          </NoteText>
        ) : null}
      </View>
    </SteadyView>
  );
}

const styles = StyleSheet.create({ text: { marginTop: spacing.md }, copied: { fontWeight: "700" } });
