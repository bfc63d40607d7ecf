import { useEffect, useState } from "react";

const SHORT_MS = 300;

/** True once something has gone on for a while: what ends at once, every 8 seconds, must not flicker all evening. */
export function useLasting(going: boolean): boolean {
  const [lasts, setLasts] = useState(false);
  useEffect(() => {
    if (!going) return;
    const timer = setTimeout(() => setLasts(true), SHORT_MS);
    return () => {
      clearTimeout(timer);
      setLasts(false);
    };
  }, [going]);
  return going && lasts;
}
