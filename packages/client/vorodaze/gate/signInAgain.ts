import type { SignOut } from "../vorodazeVenue";

/** The way on from an ended session. */
export const signInAgain = (copy: { login: string }, venue: SignOut) => ({
  label: copy.login,
  onPress: venue.signOut,
  busy: venue.signingOut,
});
