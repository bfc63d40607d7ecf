/**
 * Builds the query key under which one venue's detail is cached.
 */
export const placeDetailKey = (placeId: string) => ["place-detail", placeId] as const;
