import { steadyRead } from "../core/cache/steadyRead";

/**
 * How a picker of the confirmation reads its choices: once, as it opens. A new read would take them away while somebody
 * chooses; whether the table is still free is checked with the confirmation.
 */
export const pickerQuery = { retry: false, staleTime: 0, gcTime: 0, ...steadyRead };
