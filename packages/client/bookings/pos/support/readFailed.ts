import type { UseQueryResult } from "@tanstack/react-query";

/** Whether the last read failed. While an entry without data is read again, the cache calls it pending, not failed. */
export const readFailed = ({ isError, isPending, errorUpdatedAt }: UseQueryResult): boolean =>
  isError || (isPending && errorUpdatedAt > 0);
