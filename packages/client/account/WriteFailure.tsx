import { statusOf } from "../core/http/failure";
import { Failure } from "../ui/Failure";
import type { VorodazeVenue } from "../vorodaze/vorodazeVenue";

type WriteFailureProps = {
  failure: unknown;
  text: string;
  copy: { login: string };
  venue: Pick<VorodazeVenue, "signOut">;
};

/** Why nothing was changed. Where the session has ended, the way to a new one. */
export function WriteFailure({ failure, text, copy, venue }: WriteFailureProps) {
  const signIn = { label: copy.login, onPress: venue.signOut };
  return <Failure text={text} action={statusOf(failure) === 401 ? signIn : undefined} />;
}
