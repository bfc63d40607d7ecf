/**
 * Gives a booking's operations their own cache entry for each manager.
 */
export const posOperationsKey = (managerId: string, placeId: string, bookingId: string) =>
  ["b2b", managerId, "pos-operations", placeId, bookingId] as const;
