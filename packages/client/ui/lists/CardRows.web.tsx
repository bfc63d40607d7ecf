import type { CSSProperties } from "react";
import { spacing } from "../tokens";
import type { NearRowsProps } from "./NearRows";

const first: CSSProperties = { display: "flex", flexDirection: "column" };
const next: CSSProperties = { ...first, marginTop: spacing.md };

/** In plain flow: a flex column would lay out all its rows again whenever one of them grows. */
export function CardRows({ rows }: NearRowsProps) {
  return (
    <div>
      {rows.map((row, index) => (
        <div key={row.key} style={index === 0 ? first : next}>
          {row}
        </div>
      ))}
    </div>
  );
}
