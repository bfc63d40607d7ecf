import { useEffect, useState } from "react";

/** The time, renewed every `everyMs`. Ask in the smallest component that shows it: each tick draws that anew. */
export function useNow(everyMs: number): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(timer);
  }, [everyMs]);
  return now;
}
