type Part = string | false | 0 | null | undefined;

/** The parts that are there, in one line. */
export const joined = (parts: readonly Part[], between = " · "): string => parts.filter(Boolean).join(between);

export const dotted = (...parts: Part[]): string => joined(parts);
