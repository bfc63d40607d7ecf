/*
 * Shows a set of backup codes together with the buttons that copy them, share them and close the
 * card. Copying and sharing send the same `message` and both write their outcome to `result`,
 * which picks the note above the buttons. The card doesn't save the codes itself: pressing the
 * last button calls `onDone`, and the parent decides what follows.
 */
import { useEffect, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { FreshBackupCodes } from "../core/api/security";
import { pagePlatform } from "../core/http/page";
import { copyText } from "../core/share/clipboard";
import { type ShareResult, shareOrCopy } from "../core/share/shareOrCopy";
import { Button } from "../ui/Button";
import { focusWebHeading } from "../ui/focus";
import { NoteText } from "../ui/NoteText";
import { colors, layoutWidths, radii, spacing, textStyle } from "../ui/tokens";
import { useLayout } from "../ui/useLayout";
import { cardStyles } from "./cardStyles";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

type CodesCardProps = { codes: FreshBackupCodes["codes"]; copy: SecurityTexts; onDone: () => void };

const inBrowser = pagePlatform === "web";

/** The new backup codes, until their owner says that they are saved. */
export function CodesCard({ codes, copy, onDone }: CodesCardProps) {
  const { sizeClass } = useLayout();
  // The effect below hands this heading to `focusWebHeading` after mounting and again whenever
  // `codes` is another array. Effects run after refs are attached, so the heading is there by
  // then.
  const heading = useRef<Text>(null);
  // Null until a first copy or share has settled. Only "copied" and "failed" draw a note; another
  // result leaves the place empty.
  const [result, setResult] = useState<ShareResult | null>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: other codes are news, as the first ones were
  useEffect(() => focusWebHeading(heading.current), [codes]);

  // The introduction comes first, then one code per line: two codes give a text of three lines.
  const message = [copy.codesShareMessage, ...codes].join("\n");
  const share = () => shareOrCopy({ message }).then(setResult);
  // The outcome is turned into the words of `ShareResult`, so that one pair of notes serves both
  // buttons.
  const copyCodes = () => copyText(message).then((done) => setResult(done ? "copied" : "failed"));

  // A browser gets the copy button, and the share button beside it only in the compact size.
  // Elsewhere sharing is the one way offered, so it becomes the primary button.
  return (
    <View testID="security-codes" style={styles.card}>
      <Text ref={heading} accessibilityRole="header" style={textStyle("heading", colors.ink, "700")}>
        {copy.codesTitle}
      </Text>
      <Text style={textStyle("body")}>{copy.codesLead}</Text>
      <View style={styles.codes}>
        {codes.map((code) => (
          <Text key={code} selectable style={[textStyle("body", colors.ink, "600"), styles.code]}>
            {code}
          </Text>
        ))}
      </View>
      {result === "failed" ? (
        <NoteText live tone="alert" alert={false}>
          {copy.copyFailed}
        </NoteText>
      ) : result === "copied" ? (
        <NoteText live tone="success">
          {copy.codesCopied}
        </NoteText>
      ) : null}
      <View style={cardStyles.actions}>
        {inBrowser ? <Button label={copy.copyCodes} onPress={copyCodes} style={cardStyles.action} /> : null}
        {/* Computers seldom have a share sheet. */}
        {inBrowser && sizeClass !== "compact" ? null : (
          <Button
            variant={inBrowser ? "secondary" : "primary"}
            label={copy.shareCodes}
            onPress={share}
            style={cardStyles.action}
          />
        )}
        <Button variant="secondary" label={copy.codesSaved} onPress={onDone} style={cardStyles.action} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: spacing.lg,
    padding: spacing.lg,
    borderRadius: radii.control,
    borderWidth: 1,
    borderColor: colors.accent,
    backgroundColor: colors.accentSoft,
  },
  codes: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  code: {
    minWidth: layoutWidths.pairedAction / 2,
    flexGrow: 1,
    flexBasis: 106,
    paddingVertical: spacing.sm,
    borderRadius: radii.inner,
    overflow: "hidden",
    backgroundColor: colors.surface,
    textAlign: "center",
  },
});
