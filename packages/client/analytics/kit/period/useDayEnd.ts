import { focusManager, useQueryClient } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import type { Instant } from "../../../core/api/common";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { analyticsKeys } from "../analyticsClient";
import { dayRanOut, mayAskAgain } from "./dayRanOut";

const LOOK_EVERY_MS = 10_000;

/** When the day of this answer is over, the venue's reports are read again. Gives when the answer was made. */
export function useDayEnd({ managerId, place }: VorodazeVenue, answer: "sections" | "today"): Instant | null {
  const client = useQueryClient();
  const [ended, setEnded] = useState<Instant | null>(null);
  const placeId = place.id;

  useEffect(() => {
    const look = () => {
      const state = client.getQueryState<{ generated_at: Instant }>(analyticsKeys[answer](managerId, placeId));
      if (!state?.data || !focusManager.isFocused() || !dayRanOut(state, Date.now())) return;
      setEnded(state.data.generated_at);
      if (!mayAskAgain(state, Date.now())) return;
      void client.invalidateQueries({ queryKey: analyticsKeys.place(managerId, placeId) });
    };
    // One timer set for midnight would oversleep it together with the tablet.
    const timer = setInterval(look, LOOK_EVERY_MS);
    const unsubscribe = focusManager.subscribe(look);
    return () => {
      clearInterval(timer);
      unsubscribe();
    };
  }, [client, managerId, placeId, answer]);
  return ended;
}
