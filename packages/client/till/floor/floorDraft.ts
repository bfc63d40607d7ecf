/*
 * Makes an editable draft of the stored floor plan, changes it, and builds the body that saves it.
 * The functions keep no state, and an edit returns a new draft instead of altering the old one. A
 * table stands in one zone at most: reading drops repeats, and a transfer takes the table out
 * before adding it. The version stays with the draft through the edits and is sent as the expected
 * one, so a save based on an outdated plan can be told apart.
 */
import type { TillFloor, TillFloorUpdate, TillFloorZone } from "../../core/api/ownTill/till";
import type { RestaurantTable } from "../../core/api/tables";
import { sameJson } from "../../core/sameJson";
import { type Step, swapped } from "../kit/tillLists";

/** `key` tells zones apart while they are edited, and is never sent. */
export type DraftZone = TillFloorZone & { key: string };
export type FloorDraft = { version: number; zones: DraftZone[] };

const MOST_ZONES = 50;

export const activeTables = (tables: readonly RestaurantTable[]) => tables.filter(({ active }) => active !== false);

/** The stored plan with each active table once. A zone without a name joins the one that bears the default name. */
export function floorDraft(plan: TillFloor, tables: readonly RestaurantTable[], defaultName: string): FloorDraft {
  const unplaced = new Set(activeTables(tables).map(({ id }) => id));
  // `delete` returns true only the first time an active id comes up, so this one filter drops
  // inactive, unknown and repeated tables. The first zone that names a table keeps it.
  const stored = (plan.zones ?? []).map((zone, index) => ({
    key: `z${index}`,
    name: zone.name ?? "",
    tables: (zone.tables ?? []).filter((id) => unplaced.delete(id)),
  }));
  const plain = (name: string) => name.trim().toLowerCase();
  const namesake = stored.find(({ name }) => plain(name) === plain(defaultName));
  // The tables of unnamed zones go after the namesake's own. Those zones are then left out below;
  // without a namesake they stay and take the default name.
  namesake?.tables.push(...stored.flatMap((zone) => (zone.name ? [] : zone.tables)));
  const zones = stored
    .filter(({ name }) => name || !namesake)
    .map((zone) => ({ ...zone, name: zone.name || defaultName }));
  return { version: plan.version, zones };
}

export function offPlan({ zones }: FloorDraft, tables: readonly RestaurantTable[]): RestaurantTable[] {
  const placed = new Set(zones.flatMap((zone) => zone.tables));
  return activeTables(tables).filter(({ id }) => !placed.has(id));
}

/**
 * `change` may return false for a zone that stays as it is, since spreading false adds nothing.
 */
const eachZone = (draft: FloorDraft, change: (zone: DraftZone) => Partial<TillFloorZone> | false): FloorDraft => ({
  ...draft,
  zones: draft.zones.map((zone) => ({ ...zone, ...change(zone) })),
});

/**
 * The index is -1 in zones without this table, and their lists come back unchanged.
 */
export const moveTable = (draft: FloorDraft, id: string, step: Step) =>
  eachZone(draft, ({ tables }) => ({ tables: swapped(tables, tables.indexOf(id), step) }));

export const removeTable = (draft: FloorDraft, id: string) =>
  eachZone(draft, ({ tables }) => ({ tables: tables.filter((each) => each !== id) }));

/**
 * With "Bar:ab|Yard:c", sending a to Yard gives "Bar:b|Yard:ca". The key must belong to a zone of
 * the draft, or the table ends up off the plan.
 */
export const transferTable = (draft: FloorDraft, id: string, key: string) =>
  eachZone(removeTable(draft, id), (zone) => zone.key === key && { tables: [...zone.tables, id] });

export function placeTable(draft: FloorDraft, id: string, defaultName: string): FloorDraft {
  const last = draft.zones.at(-1);
  return last
    ? transferTable(draft, id, last.key)
    : { ...draft, zones: [{ key: "z0", name: defaultName, tables: [id] }] };
}

export function addZone(draft: FloorDraft): { draft: FloorDraft; key: string } {
  // One more than the highest number in use: z0 and z2 give z3. The -1 covers a draft without
  // zones, which gives z0.
  const key = `z${Math.max(-1, ...draft.zones.map((zone) => Number(zone.key.slice(1)))) + 1}`;
  return { key, draft: { ...draft, zones: [...draft.zones, { key, name: "", tables: [] }] } };
}

export const renameZone = (draft: FloorDraft, key: string, name: string) =>
  eachZone(draft, (zone) => zone.key === key && { name });

export function moveZone(draft: FloorDraft, key: string, step: Step): FloorDraft {
  const index = draft.zones.findIndex((zone) => zone.key === key);
  return { ...draft, zones: swapped(draft.zones, index, step) };
}

/** Only an empty zone goes. */
export const deleteZone = (draft: FloorDraft, key: string): FloorDraft => ({
  ...draft,
  zones: draft.zones.filter((zone) => zone.key !== key || zone.tables.length > 0),
});

/**
 * The count is checked first, so too many zones hide a missing name. A name of spaces counts as
 * missing.
 */
export function floorProblem({ zones }: FloorDraft): "tooMany" | "unnamed" | null {
  if (zones.length > MOST_ZONES) return "tooMany";
  return zones.some(({ name }) => name.trim() === "") ? "unnamed" : null;
}

/**
 * Leaves out the key and trims the names. Comparisons use the same form, so a space typed at the
 * end of a name is no change.
 */
const asSent = (zones: readonly TillFloorZone[] = []) =>
  zones.map(({ name, tables }) => ({ name: name?.trim(), tables }));
const sameZones = (a: readonly TillFloorZone[], b: readonly TillFloorZone[]) => sameJson(asSent(a), asSent(b));

export const floorPayload = (draft: FloorDraft): TillFloorUpdate => ({
  expected_version: draft.version,
  zones: asSent(draft.zones),
});

/**
 * Equal zones under different versions still count as different.
 */
export const sameFloor = (a: FloorDraft, b: FloorDraft) => a.version === b.version && sameZones(a.zones, b.zones);

/**
 * A save without an answer may have arrived. If the stored plan is one of those, the draft goes on from its version;
 * any other plan is somebody else's, and the next save must be refused.
 */
export function afterOwnSave(draft: FloorDraft, stored: TillFloor, unanswered: readonly TillFloorUpdate[]): FloorDraft {
  // Only a body sent from the version that the draft still has can count as its own. The draft
  // then takes the stored version but keeps its zones, so edits made after that save are not lost.
  const own = unanswered.some((body) => body.expected_version === draft.version && sameZones(body.zones, stored.zones));
  return own ? { ...draft, version: stored.version } : draft;
}
