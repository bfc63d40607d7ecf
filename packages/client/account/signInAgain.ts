import type { SignOut } from "../vorodaze/vorodazeVenue";

/** The way on from an ended session. */
export const signInAgain = (copy: { login: string }, venue: SignOut) => ({
  label: copy.login,
  onPress: venue.signOut,
  busy: venue.signingOut,
});
