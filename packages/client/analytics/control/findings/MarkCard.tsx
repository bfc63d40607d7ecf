/*
 * Lets a finding be marked as checked or the mark be taken off, and says how that went. The state
 * of the mark comes from the finding in the answer, while useFindingMark supplies the two actions
 * and their outcome. Someone who may not mark still sees who checked the finding and when, with a
 * note in place of the button.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ControlFindingAnswer } from "../../../core/api/reports/control";
import { useOnline } from "../../../core/cache/useOnline";
import { NoteText } from "../../../ui/text/NoteText";
import { colors, radii, spacing } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { almatyDay } from "../../kit/period/periods";
import { controlWordsOf } from "../copy/controlCopy";
import { useFindingMark } from "./useFindingMark";
import { ruleTitle } from "./wording";

/**
 * `paused` is the state of the page's query: its fetch is waiting for the network.
 */
type Props = { frame: AnalyticsFrame; answer: ControlFindingAnswer; paused: boolean };

export function MarkCard({ frame, answer: { finding, can_mark }, paused }: Props) {
  const copy = controlWordsOf(frame.locale);
  const { page } = copy;
  const { checked } = finding;
  // Either sign is enough to lock the buttons, as the query can be paused even when the device
  // counts as online.
  const offline = !useOnline() || paused;
  const { notice, failed, busy, mark, undo } = useFindingMark(frame, finding);

  // The right to mark is tested before the mark itself, so without it neither button appears. The
  // notice is a key into the page copy, and only "done" offers an undo beside it. Offline that
  // small button is left out, while the main one stays visible but disabled.
  return (
    <Card testID="control-mark">
      {checked && (
        <Text style={kit.strong} testID="control-checked">
          {page.checkedOn(almatyDay(checked.at), checked.by)}
        </Text>
      )}
      {!can_mark ? (
        <NoteText>{page.ownerOnly}</NoteText>
      ) : checked ? (
        <QuietButton
          label={page.undo}
          said={`${page.undo}: ${ruleTitle(copy, finding.rule)}`}
          onPress={undo}
          disabled={offline || busy}
          testID="control-uncheck"
        />
      ) : (
        <MainButton label={page.check} onPress={mark} disabled={offline || busy} testID="control-check" />
      )}
      {can_mark && offline && <NoteText testID="control-offline">{page.offline}</NoteText>}
      {failed && <NoteText tone="alert">{page.failed}</NoteText>}
      {notice && (
        <View style={styles.notice} testID="control-said">
          <Text accessibilityRole="alert" style={kit.body}>
            {page[notice]}
          </Text>
          {notice === "done" && can_mark && !offline && (
            <QuietButton onGrey small label={page.undo} onPress={undo} testID="control-said-undo" />
          )}
        </View>
      )}
      <NoteText>{page.honest}</NoteText>
    </Card>
  );
}

const styles = StyleSheet.create({
  notice: {
    alignItems: "flex-start",
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.accentSoft,
  },
});
