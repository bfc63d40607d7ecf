/*
 * Lists fresh backup codes as selectable text and offers to copy or share them all as one message.
 * Both ways report into the same state, which CopyOutcome shows around the buttons. The card
 * doesn't hide itself: the last button only calls onDone, and the parent decides what follows.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { FreshBackupCodes } from "../../core/api/security";
import { pagePlatform } from "../../core/http/page";
import { copyText } from "../../core/share/clipboard";
import { type ShareResult, shareOrCopy } from "../../core/share/shareOrCopy";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { colors, layoutWidths, radii, spacing, textStyle } from "../../ui/tokens";
import { useFocusedHeading } from "../../ui/useFocusedHeading";
import { CopyOutcome } from "../CopyOutcome";
import { cardStyles } from "../cardStyles";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

/**
 * The codes must differ from one another, since each serves as its own React key.
 */
type CodesCardProps = { codes: FreshBackupCodes["codes"]; copy: SecurityTexts; onDone: () => void };

/**
 * In a browser the copy button is shown and leads, with sharing as the secondary choice; elsewhere
 * sharing is the primary button and there is no copy button.
 */
const inBrowser = pagePlatform === "web";

/** The new backup codes, until their owner says that they are saved. */
export function CodesCard({ codes, copy, onDone }: CodesCardProps) {
  // Null until the first attempt ends; after that the latest result of copying or sharing replaces
  // the one before.
  const [result, setResult] = useState<ShareResult | null>(null);

  // The introduction comes first, then one code per line, so two codes make a message of three
  // lines. Copying and sharing use this same text.
  const message = [copy.codesShareMessage, ...codes].join("\n");
  const share = () => shareOrCopy({ message }).then(setResult);
  // copyText answers yes or no, which is put into the words of ShareResult here so that both
  // buttons can share one state.
  const copyCodes = () => copyText(message).then((done) => setResult(done ? "copied" : "failed"));

  return (
    <View testID="security-codes" style={styles.card}>
      <Text ref={useFocusedHeading()} {...heading(3)} style={textStyle("heading", colors.ink, "700")}>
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
      <CopyOutcome result={result} copied={copy.codesCopied} failed={copy.copyFailed}>
        <View style={cardStyles.actions}>
          {inBrowser ? <Button label={copy.copyCodes} onPress={copyCodes} style={cardStyles.action} /> : null}
          <Button
            variant={inBrowser ? "secondary" : "primary"}
            label={copy.shareCodes}
            onPress={share}
            style={cardStyles.action}
          />
          <Button variant="secondary" label={copy.codesSaved} onPress={onDone} style={cardStyles.action} />
        </View>
      </CopyOutcome>
    </View>
  );
}

/**
 * The codes wrap into rows: each starts at 106 wide, or at half of pairedAction if that is more,
 * and grows to share the space left in its row.
 */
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
