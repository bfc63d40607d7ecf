import { useEffect, useState } from "react";
import type { Day } from "../../../core/api/common";
import { forgetReturn, usePendingReturn } from "../../kit/useOpener";

const PREFIX = "control ";

/** Names a control of the feed that opens a page, with the day under which it stands. */
export const openerKey = (day: Day, name: string): string => `${PREFIX}${day} ${name}`;

const dayIn = (key: string | null): Day | null => (key?.startsWith(PREFIX) ? (key.split(" ")[1] ?? null) : null);

/** Back from a finding the feed is a new screen; it shows that finding's day again, for the next one to be checked. */
export function useChosenDay() {
  const pendingReturn = usePendingReturn();
  const state = useState(() => dayIn(pendingReturn));
  useEffect(() => forgetReturn(), []);
  return state;
}
