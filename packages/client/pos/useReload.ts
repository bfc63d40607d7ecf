import type { UseQueryResult } from "@tanstack/react-query";
import { useState } from "react";

/**
 * Reads the saved record again in place of what was typed. `reading` holds also while that waits for the connection:
 * whatever were typed meanwhile would be dropped with the answer.
 */
export function useReload<T>({ refetch, isFetching }: UseQueryResult<T>, onLoaded: () => void) {
  const [asked, setAsked] = useState(false);
  const reload = async () => {
    setAsked(true);
    const { isSuccess } = await refetch();
    setAsked(false);
    if (isSuccess) onLoaded();
  };
  return { reading: asked || isFetching, reload: () => void reload() };
}
