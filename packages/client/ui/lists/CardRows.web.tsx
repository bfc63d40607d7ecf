import { type CSSProperties, memo, type ReactElement, useState } from "react";
import { shallow } from "zustand/shallow";
import { spacing } from "../tokens";
import type { NearRowsProps } from "./NearRows";
import { type Anchor, firstPlace, type RowGroup, rowGroups } from "./rowGroups";
import { skippedFromAfar } from "./skippedFromAfar";

const USUAL_HEIGHT = 76;

/**
 * In plain flow: a flex column would lay out all its rows again whenever one of them grows. In groups: whatever changes
 * in a row, a letter typed in its form, React looks at everything that stands beside it.
 */
export function CardRows({ rows, open = null }: NearRowsProps) {
  // It stays after its form has closed, for the focus goes back to it.
  const [anchor, setAnchor] = useState<Anchor>({ row: null, place: 0 });
  if (open !== null && open !== anchor.row) {
    const index = rows.findIndex(({ key }) => key === open);
    if (index >= 0) setAnchor({ row: open, place: firstPlace(rows, anchor) + index });
  }
  return (
    <div style={list}>
      {rowGroups(rows, anchor).map(({ id, rows }) => (
        <Group key={id} rows={rows} />
      ))}
    </div>
  );
}

const sameRow = (row: ReactElement, other: ReactElement | undefined) =>
  row.key === other?.key && row.type === other.type && shallow(row.props, other.props);

const Group = memo(
  function Group({ rows }: Pick<RowGroup, "rows">) {
    return (
      <div style={skippedFromAfar(rows.length * USUAL_HEIGHT)}>
        {rows.map((each) => (
          <div key={each.key} style={row}>
            {each}
          </div>
        ))}
      </div>
    );
  },
  (before, now) =>
    before.rows.length === now.rows.length && now.rows.every((each, index) => sameRow(each, before.rows[index])),
);

const list: CSSProperties = { marginTop: -spacing.md };
const row: CSSProperties = { display: "flex", flexDirection: "column", marginTop: spacing.md };
