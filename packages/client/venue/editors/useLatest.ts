import { useLayoutEffect, useRef, useState } from "react";

/** One function for good that calls the one drawn last: for answers that come late, and for cards that are not drawn anew. */
export function useLatest<Args extends unknown[]>(action: (...args: Args) => void): (...args: Args) => void {
  const latest = useRef(action);
  useLayoutEffect(() => {
    latest.current = action;
  });
  const [call] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  );
  return call;
}
