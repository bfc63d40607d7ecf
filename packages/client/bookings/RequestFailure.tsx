/*
 * Shows the text of a failed request with at most one button under it. The status decides which: a
 * 401 offers the sign-in, any other failure offers the retry if the caller gave one.
 */
import { StyleSheet, View } from "react-native";
import { statusOf } from "../core/http/failure";
import { useI18n } from "../core/i18n/I18nProvider";
import { NoteText } from "../ui/text/NoteText";
import { spacing, textStyle } from "../ui/tokens";
import type { SignIn } from "../vorodaze/vorodazeVenue";
import { b2bDashboardCopy } from "./b2bDashboardCopy";
import { ActionButton } from "./kit";
import { requestFailureText } from "./requestFailureText";

type RequestFailureProps = {
  error: unknown;
  /** said when the failure tells nothing of its own */
  fallback: string;
  /**
   * Left out where repeating makes no sense; the text then stands without a button, except after a
   * 401.
   */
  retry?: () => void;
  retrying?: boolean;
  venue: SignIn;
  testID?: string;
};

/** What went wrong with a request, and the one way on: to sign in again, or to repeat. */
export function RequestFailure({ error, fallback, retry, retrying = false, venue, testID }: RequestFailureProps) {
  const copy = b2bDashboardCopy[useI18n().locale];
  // This is asked before retry, so a caller's retry is not offered after a 401: the same request
  // would go out with the session that was just refused.
  const signedOut = statusOf(error) === 401;
  return (
    <View testID={testID} style={styles.failure}>
      <NoteText tone="alert" style={styles.text}>
        {requestFailureText(error, copy, fallback)}
      </NoteText>
      {signedOut ? (
        <ActionButton label={copy.login} busy={venue.signingIn} disabled={retrying} onPress={venue.signIn} />
      ) : retry ? (
        <ActionButton label={retrying ? copy.loading : copy.retry} disabled={retrying} onPress={retry} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { alignItems: "flex-start", gap: spacing.sm },
  text: { fontSize: textStyle("body").fontSize, lineHeight: textStyle("body").lineHeight },
});
