import { joined } from "../../../core/format/joined";

/** The visible texts of a block or a row as one sentence after another. */
export const spokenLabel = (...parts: (string | null | undefined)[]): string =>
  joined(parts, ". ").replaceAll("..", ".");
