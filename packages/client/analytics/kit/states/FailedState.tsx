/*
 * Chooses what to show for a failed read: the role refusal, a sign-in card, or a card with Retry
 * whose words depend on being offline.
 */
import { RoleRefusal } from "../../../vorodaze/gate/RoleRefusal";
import type { AnalyticsFrame } from "../frame";
import { MainButton } from "../parts/buttons";
import { failureOf } from "./failures";
import { StateCard, StateText } from "./StateCard";

type FailedStateProps = { frame: AnalyticsFrame; error: unknown; paused?: boolean; retry: () => void };

/** Stands in place of a page whose first answer did not come. */
export function FailedState({ frame, error, paused, retry }: FailedStateProps) {
  const texts = frame.copy.error;
  // A paused query counts as offline whatever its error, so an earlier 401 or 403 doesn't show
  // while the query waits.
  const kind = paused ? "offline" : failureOf(error);
  if (kind === "role") return <RoleRefusal venue={frame.venue} inColumn />;
  // A 401 gets a sign-in button in place of Retry, since asking again won't help.
  if (kind === "session") {
    const signIn = <MainButton label={texts.login} onPress={frame.venue.signIn} />;
    return <StateCard alert title={texts.session} actions={signIn} testID="analytics-error" />;
  }
  return (
    <StateCard
      alert
      art="profile_support"
      title={kind === "offline" ? texts.offlineTitle : texts.title}
      actions={<MainButton label={texts.retry} onPress={retry} testID="analytics-retry" />}
      testID="analytics-error"
    >
      <StateText text={kind === "offline" ? texts.offlineText : texts.text} />
    </StateCard>
  );
}
