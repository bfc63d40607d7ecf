import type { UseQueryResult } from "@tanstack/react-query";
import { useState } from "react";

/**
 * The failure to show until the read succeeds. A first read that is repeated counts as pending again, and would take
 * its failure off the screen together with the button that was just pressed.
 */
export function useStandingError({ error, isSuccess }: Pick<UseQueryResult, "error" | "isSuccess">): Error | null {
  const [last, setLast] = useState(error);
  if (error && error !== last) setLast(error);
  return isSuccess ? null : last;
}
