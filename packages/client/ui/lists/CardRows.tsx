import type { ReactElement } from "react";

/** The rows of a card that may have hundreds, as far apart as its other parts. */
export function CardRows({ rows }: { rows: ReactElement[] }) {
  return rows;
}
