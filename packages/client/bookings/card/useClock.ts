import { useEffect, useState } from "react";

const TICK_MS = 15_000;

/** The time now, for what a form allows only until a certain moment. */
export function useClock(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(timer);
  }, []);
  return now;
}
