import { statusOf } from "../core/http/failure";
import { Failure } from "../ui/loading/Failure";
import { signInAgain } from "../vorodaze/gate/signInAgain";
import type { SignIn } from "../vorodaze/vorodazeVenue";

type WriteFailureProps = {
  failure: unknown;
  text: string;
  copy: { login: string };
  venue: SignIn;
};

/** Why nothing was changed. Where the session has ended, the way to a new one. */
export function WriteFailure({ failure, text, copy, venue }: WriteFailureProps) {
  return <Failure text={text} action={statusOf(failure) === 401 ? signInAgain(copy, venue) : undefined} />;
}
