/*
 * Walks the user through linking an authenticator app: open the app by link, scan the QR code in a
 * browser, or enter the key by hand. The link, the QR code and the key all come from the one
 * `setup` object. The code typed at the end goes through useCodeForm to confirmTwoFactor, and the
 * backup codes that come back are passed to onConfirmed. Opening the app and copying the key have
 * their own outcomes, apart from the code's failure.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { FreshBackupCodes, TwoFactorSetup } from "../../core/api/security";
import { openApp } from "../../core/files/openApp";
import { pagePlatform } from "../../core/http/page";
import { copyText } from "../../core/share/clipboard";
import type { ShareResult } from "../../core/share/shareOrCopy";
import { heading } from "../../ui/a11y";
import { Button } from "../../ui/buttons/Button";
import { Failure } from "../../ui/loading/Failure";
import { LazyQrCode } from "../../ui/text/LazyQrCode";
import { NoteText } from "../../ui/text/NoteText";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { useFocusedHeading } from "../../ui/useFocusedHeading";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { ActionPair } from "../ActionPair";
import { CopyOutcome } from "../CopyOutcome";
import { cardStyles } from "../cardStyles";
import { CodeField, TextAction } from "../kit";
import { confirmTwoFactor } from "./securityClient";
import { useCodeForm } from "./useCodeForm";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

type SetupFormProps = {
  venue: VorodazeVenue;
  copy: SecurityTexts;
  setup: TwoFactorSetup;
  onSettle: (failure: unknown) => void;
  onConfirmed: (fresh: FreshBackupCodes) => unknown;
  onCancel: () => void;
};

/**
 * The QR code and the copy button appear only in a browser, and the steps are worded to match.
 */
const inBrowser = pagePlatform === "web";

/** Hands the new key to an authenticator app and asks for the first code that it shows. */
export function SetupForm({ venue, copy, setup, onSettle, onConfirmed, onCancel }: SetupFormProps) {
  // Covers both a link of the wrong kind and an app that couldn't be opened; the same note is
  // shown for either.
  const [openFailed, setOpenFailed] = useState(false);
  const [copied, setCopied] = useState<ShareResult | null>(null);

  const { field, submit, pending, empty, message } = useCodeForm({
    // Takes the hook's key along with the code, as the renewal of backup codes does.
    call: (code, key) => confirmTwoFactor(venue.token, code, key),
    onSuccess: onConfirmed,
    onSettle,
  });
  const text = message(copy);

  // Copies the key as it came. On screen it is cut into groups of four for reading, so
  // "ABCDEFGHIJ" shows as "ABCD EFGH IJ" but is copied without the spaces.
  const copyKey = () => copyText(setup.secret).then((done) => setCopied(done ? "copied" : "failed"));
  const openAuthenticator = () => {
    // Only an otpauth link is handed to the system, in capitals or not; a link with another scheme
    // is never opened and counts as a failure.
    const forAuthenticator = /^otpauth:/i.test(setup.otpauth_uri);
    // Set before the attempt, so a new press clears the note left by an earlier failure; a
    // rejected openApp brings it back.
    setOpenFailed(!forAuthenticator);
    if (forAuthenticator) openApp(setup.otpauth_uri).catch(() => setOpenFailed(true));
  };

  return (
    <View testID="security-setup" style={cardStyles.parts}>
      <Text ref={useFocusedHeading(setup.secret)} {...heading(3)} style={textStyle("body", colors.ink, "700")}>
        {copy.setupTitle}
      </Text>
      <Text style={textStyle("body")}>{inBrowser ? copy.setupSteps : copy.setupStepsApp}</Text>
      <Button variant="secondary" label={copy.openApp} onPress={openAuthenticator} />
      {openFailed ? <NoteText tone="alert">{copy.openAppFailed}</NoteText> : null}
      <View style={styles.entry}>
        {inBrowser ? <LazyQrCode value={setup.otpauth_uri} size={QR_SIZE} label={copy.qrLabel} /> : null}
        <View style={styles.key}>
          <Text style={textStyle("meta", colors.ink, "700")}>{copy.secretLabel}</Text>
          <Text selectable testID="security-secret" style={styles.secret}>
            {setup.secret.match(/.{1,4}/g)?.join(" ")}
          </Text>
          {inBrowser ? (
            <CopyOutcome result={copied} copied={copy.keyCopied} failed={copy.copyFailed}>
              <TextAction label={copy.copyKey} icon="content-copy" onPress={copyKey} />
            </CopyOutcome>
          ) : null}
        </View>
      </View>
      <CodeField label={copy.codeLabel} {...field} />
      {text ? <Failure text={text} /> : null}
      <ActionPair
        main={{ label: copy.confirm, busy: pending, disabled: empty, onPress: submit }}
        other={{ label: copy.cancel, disabled: pending, onPress: onCancel }}
      />
    </View>
  );
}

/**
 * SetupForm reads this only when it renders, after the whole module has run, so it can stand below
 * the component. The same holds for the styles.
 */
const QR_SIZE = 192;

/**
 * The key block starts at 240 wide, so where it doesn't fit beside the QR code it wraps below, and
 * it can still shrink in a narrower row.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: spacing.lg },
  key: { flexGrow: 1, flexShrink: 1, flexBasis: 240, gap: spacing.sm },
  secret: {
    ...textStyle("body", colors.ink, "600"),
    padding: spacing.md,
    borderRadius: radii.inner,
    overflow: "hidden",
    backgroundColor: colors.surfaceSecondary,
  },
});
