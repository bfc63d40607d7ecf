import { spacing } from "../../../ui/tokens";
import type { MenuDishForm, MenuSectionForm } from "./menuForm";

export const CARD_GAP = spacing.lg;
const SMALLEST_CARD = 260;

export function menuGrid(listWidth: number) {
  const columns = Math.max(1, Math.floor((listWidth + CARD_GAP) / (SMALLEST_CARD + CARD_GAP)));
  return { columns, cardWidth: (listWidth - CARD_GAP * (columns - 1)) / columns };
}

/** "add": the card that adds a dish. */
export type MenuCell = MenuDishForm | "add";
/** A section's head, which has no cells, or one line of its cards. */
export type MenuRow = { id: string; section: MenuSectionForm; cells: MenuCell[] | null };

type Sight = { filter: string; search: string; columns: number; editable: boolean };

/** The menu as a flat list, of which only the rows near the screen are mounted. */
export function menuRows(sections: MenuSectionForm[], { filter, search, columns, editable }: Sight): MenuRow[] {
  const query = search.trim().toLowerCase();
  return sections
    .filter(({ key }) => filter === "all" || key === filter)
    .flatMap((section) => {
      const cells: MenuCell[] = section.items.filter(
        ({ name, description }) => !query || `${name} ${description}`.toLowerCase().includes(query),
      );
      if (query && cells.length === 0) return [];
      if (editable && !query && !section.deleted) cells.push("add");
      const rows: MenuRow[] = [{ id: section.key, section, cells: null }];
      for (let start = 0; start < cells.length; start += columns) {
        // Alone in its line, a dish takes the line along when it moves.
        const first = cells[start];
        const name = columns === 1 && typeof first === "object" ? first.id : start;
        rows.push({ id: `${section.key}/${name}`, section, cells: cells.slice(start, start + columns) });
      }
      return rows;
    });
}
