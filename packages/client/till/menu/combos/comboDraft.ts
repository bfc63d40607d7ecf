/*
 * Turns a dish's stored combo into an editable draft, judges the draft and turns it back into what
 * the server is sent. A draft is a plain list of slots holding dish ids, and null means an
 * ordinary dish through all of these steps. The module also picks the dishes that may go into a
 * slot and writes a combo as a line of text. Nothing here keeps state.
 */
import type {
  TillComboSlot,
  TillMenuItem,
  TillModifierGroup,
  TillStation,
} from "../../../core/api/ownTill/tillCatalogue";
import { sameJson } from "../../../core/sameJson";
import type { TillSetupContext } from "../../kit/context";
import { tillSetupComboCopy } from "../../kit/copy/tillSetupComboCopy";
import { MISSING } from "../../kit/lines/stockTexts";

export const COMBO_LIMITS = { fewestSlots: 2, slots: 6, dishes: 10, offered: 8 } as const;

/** The ids of each slot's dishes; null for an ordinary dish. */
export type ComboDraft = string[][] | null;

/**
 * Copies each id list, so that changing a draft's slot in place can't reach the stored dish.
 */
export const comboDraft = ({ combo }: TillMenuItem): ComboDraft => combo?.map(({ item_ids }) => [...item_ids]) ?? null;

export const sameCombo = (draft: ComboDraft, item: TillMenuItem) => sameJson(draft, comboDraft(item));

export const comboPayload = (draft: ComboDraft): TillComboSlot[] | null =>
  draft?.map((item_ids) => ({ item_ids })) ?? null;

/**
 * Null means the combo can be sent. A slot must hold 1 to 10 dishes and a combo 2 to 6 slots:
 * [["a"]] has one slot and is "invalid", while [["a"], ["a"]] passes, as a dish may stand in two
 * slots. Add-on groups are looked at last, so "addons" implies that the slots themselves are fine.
 */
export function comboIssue(draft: ComboDraft, groupIds: readonly string[]): "invalid" | "addons" | null {
  if (!draft) return null;
  const { fewestSlots, slots, dishes } = COMBO_LIMITS;
  const oddSlot = draft.some((slot) => slot.length === 0 || slot.length > dishes);
  if (draft.length < fewestSlots || draft.length > slots || oddSlot) return "invalid";
  return groupIds.length > 0 ? "addons" : null;
}

/** The dishes that the till can put into a slot without asking anything, and send to a station. */
export function comboCandidates(
  items: readonly TillMenuItem[],
  comboId: string,
  slot: readonly string[],
  stations: readonly TillStation[],
  groups: readonly TillModifierGroup[],
): TillMenuItem[] {
  // A group forces a question when it is on and has a minimum above 0; optional groups and groups
  // that are off don't keep a dish out.
  const required = groups.filter(({ active, min_select }) => active && min_select > 0);
  return items.filter(
    ({ item_id, unsellable, combo, station_id, modifier_group_ids }) =>
      item_id !== comboId &&
      !unsellable &&
      !combo &&
      !slot.includes(item_id) &&
      stations.some(({ id, active }) => active && id === station_id) &&
      !required.some(({ id }) => modifier_group_ids.includes(id)),
  );
}

/**
 * An id that is no longer among the items gives the dash, so a combo's text keeps a place for a
 * dish that has gone.
 */
export const dishName = (items: readonly TillMenuItem[], id: string) =>
  items.find(({ item_id }) => item_id === id)?.name ?? MISSING;

/** "Soup or Salad · Tea" */
export function comboText(
  { locale }: Pick<TillSetupContext, "locale">,
  { combo }: TillMenuItem,
  items: readonly TillMenuItem[],
): string | null {
  // Covers both an ordinary dish and a combo with an empty slot list.
  if (!combo?.length) return null;
  const or = ` ${tillSetupComboCopy[locale].or} `;
  return combo.map(({ item_ids }) => item_ids.map((id) => dishName(items, id)).join(or)).join(" · ");
}
