import type { SignIn } from "../vorodazeVenue";

/** The way on from an ended session. */
export const signInAgain = (copy: { login: string }, venue: SignIn) => ({
  label: copy.login,
  onPress: venue.signIn,
  busy: venue.signingIn,
});
