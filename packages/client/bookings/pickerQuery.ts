/**
 * How a picker of the confirmation reads its choices: once, as it opens. A connection that comes back must not take
 * them away while somebody chooses; whether the table is still free is checked with the confirmation.
 */
export const pickerQuery = {
  retry: false,
  staleTime: 0,
  gcTime: 0,
  meta: { picker: true },
  refetchOnReconnect: ({ state }: { state: { status: string } }) => state.status === "error",
};
