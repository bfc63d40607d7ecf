/** On the phone `hitSlop` widens the area that takes touches. */
export function TouchReach(_props: { by: number }) {
  return null;
}
