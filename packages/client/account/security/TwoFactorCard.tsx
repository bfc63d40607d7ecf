/*
 * Draws the two-step sign-in card and picks one of three bodies: the "on" body when the server's
 * view says so, the setup form while a setup answer is held, and the offer to turn it on
 * otherwise. Every write, here or in a child form, comes back through one of the callbacks below,
 * which clear what the step has used up and bring the status query up to date. The view passed in
 * decides whether two-step sign-in is on; local state only tells how far the user has got, so each
 * callback must keep the two in step.
 */
import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { type Ref, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { FreshBackupCodes, SecurityView, TwoFactorSetup } from "../../core/api/security";
import { useDoubt } from "../../core/cache/useDoubt";
import { useShownOnce } from "../../core/cache/useShownOnce";
import { codeOf } from "../../core/http/failure";
import { isRefusal } from "../../core/write/outcome";
import { putAnswer } from "../../core/write/putAnswer";
import { useWrite } from "../../core/write/useWrite";
import { Button } from "../../ui/buttons/Button";
import { AppIcon } from "../../ui/icons/AppIcon";
import { NoteText } from "../../ui/text/NoteText";
import { Surface } from "../../ui/text/Surface";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { useLayout } from "../../ui/useLayout";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { CardActions } from "../CardActions";
import { cardStyles } from "../cardStyles";
import { Note } from "../Note";
import { WriteFailure } from "../WriteFailure";
import { type CodeAction, CodeActionForm } from "./CodeActionForm";
import { CodesCard } from "./CodesCard";
import { SetupForm } from "./SetupForm";
import { setupTwoFactor } from "./securityClient";
import { securityError } from "./securityError";
import type { SecurityTexts } from "./vorodazeSecurityCopy";

type TwoFactorCardProps = {
  venue: VorodazeVenue;
  copy: SecurityTexts;
  view: SecurityView;
  statusKey: QueryKey;
  headingRef: Ref<Text>;
};

export function TwoFactorCard({ venue, copy, view, statusKey, headingRef }: TwoFactorCardProps) {
  const client = useQueryClient();
  const { sizeClass } = useLayout();
  // Both one-time answers are held under keys with the manager's id, so one manager's setup or
  // codes are not looked up for another.
  const [setup, holdSetup] = useShownOnce<TwoFactorSetup>(["b2b", venue.managerId, "security-setup"], true);
  const [fresh, holdFresh] = useShownOnce<FreshBackupCodes>(["b2b", venue.managerId, "security-codes"]);
  // Null means no code form is open. It counts only while the view is "on", since only that body
  // reads it.
  const [action, setAction] = useState<CodeAction | null>(null);
  const [notice, setNotice] = useState<"changedElsewhere" | "turnedOff" | null>(null);

  const { doubt, readDoubted } = useDoubt(statusKey);
  const readAgain = () => client.invalidateQueries({ queryKey: statusKey });

  // Shared failure path of the setup request and both code forms. A failure that is not a refusal
  // leaves open whether the server carried out the write, so the status is put in doubt first. A
  // TWO_FACTOR_STATE code means the card was working from an outdated status: the held setup and
  // open form no longer apply, so both go and the status is read again. Other failures leave the
  // form open for another try.
  const settle = (failure: unknown) => {
    if (!isRefusal(failure)) doubt();
    if (codeOf(failure) !== "TWO_FACTOR_STATE") return;
    holdSetup(null);
    setAction(null);
    setNotice("changedElsewhere");
    // Declared further down, which works because this runs only after a write has failed, when the
    // render has already assigned it. Without the reset, the off body would repeat the notice's
    // message as its own error.
    turnOn.reset();
    readAgain();
  };

  const turnOn = useWrite<void, TwoFactorSetup>({
    call: () => setupTwoFactor(venue.token),
    offline: "now",
    // Holding the answer is what swaps the offer for the setup form; the view still says "off"
    // until a code is confirmed.
    onSuccess: (answer) => {
      setNotice(null);
      holdSetup(answer);
    },
    onError: settle,
  });

  const open = (next: CodeAction) => {
    setNotice(null);
    setAction(next);
  };
  // Ends both a confirmed setup and a renewal. Their answer carries only codes, so the status and
  // the number of codes left have to be read again.
  const showFresh = (codes: FreshBackupCodes) => {
    holdSetup(null);
    setAction(null);
    holdFresh(codes);
    readAgain();
  };
  // The answer is the new view itself, so it goes into the cache and no read is needed. It is
  // awaited before the form closes, or the "on" buttons could come back for a moment. Codes still
  // on display belong to the setting just turned off, so they go too.
  const showOff = async (answer: SecurityView) => {
    await putAnswer(client, statusKey, answer);
    holdSetup(null);
    holdFresh(null);
    setAction(null);
    setNotice("turnedOff");
  };

  // The setup request sends no body, so a 422 is worded as "generic" here; the default would blame
  // a new password.
  const off = () => (
    <>
      <Text style={textStyle("body")}>{copy.offLead}</Text>
      {turnOn.error ? (
        <WriteFailure
          failure={turnOn.error}
          text={securityError(turnOn.error, copy, "generic")}
          copy={copy}
          venue={venue}
        />
      ) : null}
      <Button label={copy.turnOn} loading={turnOn.pending} onPress={() => turnOn.send()} />
    </>
  );

  const on = () => (
    <>
      <View style={styles.lead}>
        <AppIcon name="shield-check" color={colors.accent} />
        <View style={styles.leadTexts}>
          <Text style={textStyle("body", colors.ink, "600")}>{copy.onLead}</Text>
          <Text style={textStyle("body", colors.muted)}>
            {view.backup_codes_left > 0 ? copy.codesLeft(view.backup_codes_left) : copy.noCodesLeft}
          </Text>
        </View>
      </View>
      {action ? (
        <CodeActionForm
          key={action}
          action={action}
          venue={venue}
          copy={copy}
          onSettle={settle}
          onRenewed={showFresh}
          onDisabled={showOff}
          onCancel={() => {
            // An earlier try may have ended without an answer, so leaving the form is the moment
            // to read a doubted status.
            setAction(null);
            readDoubted();
          }}
        />
      ) : (
        <CardActions
          wide={sizeClass !== "compact"}
          last={{ danger: true, label: copy.turnOff, onPress: () => open("disable") }}
        >
          <Button variant="secondary" label={copy.renew} onPress={() => open("renew")} />
        </CardActions>
      )}
      <NoteText>{copy.lostPhone}</NoteText>
    </>
  );

  // Fresh codes stand outside the choice of body, so they stay visible while the status is read
  // again. Their card is keyed by the first code, and a renewed set therefore mounts a new one.
  // "On" is tested before the held setup: if both apply, the setup form stays hidden.
  return (
    <Surface title={copy.twoFactorTitle} titleRef={headingRef} testID="security-two-factor" style={cardStyles.parts}>
      {fresh ? <CodesCard key={fresh.codes[0]} codes={fresh.codes} copy={copy} onDone={() => holdFresh(null)} /> : null}
      {notice ? <Note live text={notice === "turnedOff" ? copy.turnedOff : copy.errors.state} /> : null}
      {view.two_factor === "on" ? (
        on()
      ) : setup ? (
        <SetupForm
          venue={venue}
          copy={copy}
          setup={setup}
          onSettle={settle}
          onConfirmed={showFresh}
          onCancel={() => {
            holdSetup(null);
            readDoubted();
          }}
        />
      ) : (
        off()
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  lead: { flexDirection: "row", gap: spacing.md },
  leadTexts: { flex: 1, gap: spacing.xs },
});
