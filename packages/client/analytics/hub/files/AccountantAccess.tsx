/*
 * Lets a venue invite an accountant by name and email, then shows the link that comes back. The
 * typed values live here, while useAccountantInvite holds the request: its `pending` locks the
 * form, its `failure` picks the error text, and its `link` replaces the form with IssuedLink. From
 * there the link can be shared or copied.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { shareOrCopy } from "../../../core/share/shareOrCopy";
import { heading } from "../../../ui/a11y";
import { Field } from "../../../ui/fields/Field";
import { NoteText } from "../../../ui/text/NoteText";
import { OneTimeValue } from "../../../ui/text/OneTimeValue";
import { colors, spacing } from "../../../ui/tokens";
import { useLostOnReload } from "../../../vorodaze/drafts/useLostOnReload";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { type ReportsCopy, reportsWords } from "../copy/reportsCopy";
import { onSheet } from "../onSheet";
import { StateLine } from "../StateLine";
import { useAccountantInvite } from "./useAccountantInvite";

export function AccountantAccess({ frame }: { frame: AnalyticsFrame }) {
  const words = reportsWords(frame).accountant;
  const [name, setName] = useState("");
  const [email, setEmail] = useState("");
  const { invite, pending, link, failure } = useAccountantInvite(frame.venue);
  // Shared by the button and the keyboard's submit key in the email field, so both send the same
  // values as they stand, with no check here.
  const submit = () => invite({ name, email });

  // Fields are locked while the request runs, so the screen keeps showing the values that were
  // sent. `failure` is a key into the words; when it is null, StateLine draws nothing.
  return (
    <View style={[kit.stack, styles.access]} testID="reports-accountant">
      <Text {...heading(3)} style={kit.answer}>
        {words.title}
      </Text>
      <Text style={kit.body}>{words.lead}</Text>
      <NoteText>{words.one}</NoteText>
      {link ? (
        <IssuedLink words={words} link={link} />
      ) : (
        <>
          <Field
            label={words.name}
            value={name}
            onChangeText={setName}
            autoCapitalize="words"
            editable={!pending}
            style={onSheet.field}
            testID="reports-accountant-name"
          />
          <Field
            label={words.email}
            value={email}
            onChangeText={setEmail}
            onSubmitEditing={submit}
            placeholder={words.placeholder}
            keyboardType="email-address"
            autoCapitalize="none"
            autoCorrect={false}
            editable={!pending}
            style={onSheet.field}
            testID="reports-accountant-email"
          />
          <StateLine failed text={failure && words[failure]} testID="reports-accountant-state" />
          <QuietButton
            onGrey
            label={words.invite}
            disabled={pending}
            onPress={submit}
            testID="reports-accountant-invite"
          />
        </>
      )}
    </View>
  );
}

/**
 * A component of its own because hooks cannot be called conditionally: useLostOnReload must run
 * only while a link is on the screen, and this mounts only then.
 */
function IssuedLink({ words, link }: { words: ReportsCopy["accountant"]; link: string }) {
  const [copied, setCopied] = useState(false);
  useLostOnReload();
  // The confirmation appears only when the result is "copied". Any other result sets the flag back
  // to false, so an earlier confirmation goes away after a later share.
  const share = async () => setCopied((await shareOrCopy({ message: link, url: link })) === "copied");
  return (
    <OneTimeValue title={words.link} value={link} valueID="reports-accountant-link">
      <QuietButton onGrey label={words.share} onPress={share} testID="reports-accountant-copy" />
      {copied && (
        <NoteText alert tone="success">
          {words.copied}
        </NoteText>
      )}
    </OneTimeValue>
  );
}

/**
 * The top border and padding set this part off from whatever the sheet shows above it.
 */
const styles = StyleSheet.create({
  access: { marginTop: spacing.xs, paddingTop: spacing.lg, borderTopWidth: 1, borderTopColor: colors.surfaceTertiary },
});
