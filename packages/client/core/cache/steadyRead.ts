/**
 * For an answer that somebody is working on. Neither their return to the cabinet nor that of the connection reads it
 * again under their hands.
 */
export const steadyRead = {
  meta: { onlyWhenAsked: true },
  refetchOnReconnect: ({ state }: { state: { status: string } }) => state.status === "error",
};
