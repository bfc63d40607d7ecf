import type { MenuDraft } from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { type MenuEdits, revisionKey } from "./menuEdits";
import { type StoredMenus, storedMenu } from "./menuForm";

/**
 * The version that a save may replace: the open draft's, if the user knows that draft. Null for one that a colleague has
 * stored under the edits. `sent`: what this editor sent, of which an answer may have been lost.
 */
export function knownVersion(
  state: StoredMenus,
  edits: Pick<MenuEdits, "base"> | null,
  sent: readonly MenuDraft[],
): number | null {
  const { request } = state;
  if (!request) return 0;
  const known = !edits || edits.base === revisionKey(state) || sent.some((draft) => sameJson(draft, storedMenu(state)));
  return known ? request.version : null;
}
