/** The parts that are there, in one line. */
export const joined = (parts: readonly (string | false | null | undefined)[], between = " · ") =>
  parts.filter(Boolean).join(between);
