/*
 * Small helpers for the add-on groups of a dish, whose ids are kept in an order that matters. They
 * compare and toggle id lists, and look up the groups behind them.
 */
import type { TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import { toggled } from "../../core/toggled";
import type { TillTexts } from "../kit/copy/tillSetupCopy";

type Ids = readonly string[];
type Groups = readonly TillModifierGroup[];

/**
 * The same ids in another order count as different, so ["a", "b"] against ["b", "a"] is a change
 * to save.
 */
export const sameIds = (a: Ids, b: Ids) => a.length === b.length && a.every((id, index) => id === b[index]);

export const toggleGroup = toggled<string>;

/** A group that is off is offered only to a dish that has it. */
export const groupChoices = (groups: Groups, initial: Ids) =>
  groups.filter(({ id, active }) => active || initial.includes(id));

/**
 * Follows the order of the ids, not of the groups, and drops an id that has no group.
 */
export const groupsOf = (ids: Ids, groups: Groups) => ids.flatMap((id) => groups.filter((group) => group.id === id));

export const offGroups = (ids: Ids, groups: Groups) => groupsOf(ids, groups).filter(({ active }) => !active);

export const groupLabel = (c: TillTexts, { name, active }: TillModifierGroup) =>
  active ? name : c.menu.groupOff(name);
