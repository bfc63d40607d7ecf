/*
 * Picks the text and the way on for a status that could not be read.
 */
import { codeOf, statusOf } from "../../core/http/failure";
import { Failure } from "../../ui/loading/Failure";
import type { ManageTexts } from "../copy/manageCopy";

type StatusFailureProps = { error: unknown; copy: ManageTexts; busy: boolean; retry: () => void; signIn: () => void };

export function StatusFailure({ error, copy, busy, retry, signIn }: StatusFailureProps) {
  const status = statusOf(error);
  // The order decides: a 403 that also carries FEATURE_DISABLED shows the forbidden text. These
  // first three cases offer no button, a 401 offers signing in, and the rest a retry.
  if (status === 404) return <Failure text={copy.off} />;
  if (status === 403) return <Failure text={copy.forbidden} />;
  if (codeOf(error) === "FEATURE_DISABLED") return <Failure text={copy.vorodazeOff} />;
  if (status === 401) return <Failure text={copy.signedOut} action={{ label: copy.signIn, onPress: signIn, busy }} />;
  return <Failure text={copy.loadError} action={{ label: copy.retry, onPress: retry, busy }} />;
}
