/*
 * Turns the answer to an import into two lists of lines, changes and problems, either of which may
 * be empty.
 */
import type { TillStockImport } from "../../../core/api/ownTill/tillStock";
import { labelOf } from "../../../core/format/labelOf";
import type { TillTexts } from "../../kit/copy/tillSetupCopy";

/**
 * With seven names, the first five are joined and followed by "…"; with exactly five nothing is
 * added.
 */
const firstNames = (names: string[]) => names.slice(0, 5).join(", ") + (names.length > 5 ? "…" : "");

/** What a file would change, and what is wrong with it. */
export function importLines({ stock: t }: TillTexts, result: Partial<TillStockImport>) {
  const { new: added, updated, recipes, problems } = result;
  // An empty array stands for a change that did not occur, and flat() removes it.
  return {
    changes: [
      added?.length ? t.importNew(added.length, firstNames(added)) : [],
      updated?.length ? t.importUpdated(updated.length, firstNames(updated)) : [],
      recipes?.length ? t.importRecipes(recipes.length) : [],
    ].flat(),
    problems: (problems ?? []).map(({ sheet, row, code }) =>
      t.importProblem(labelOf(t.importSheets, sheet), row, labelOf(t.importCodes, code)),
    ),
  };
}
