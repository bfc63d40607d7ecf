import type { PosProvider } from "../../core/api/pos";
import type { PosTableImport, PosTableReference } from "../../core/api/posSetup";
import type { NewRestaurantTable, RestaurantTable, RestaurantTableChange } from "../../core/api/tables";
import { cutTo } from "../../core/format/cutTo";
import { sameJson } from "../../core/sameJson";

export const TEXT_MAX = 40;
const SEATS_MAX = 50;

/** What the form works on; `opening` tells one start of the form from the next. */
export type TableTask = { opening: string } & (
  | { mode: "new" }
  | { mode: "edit"; table: RestaurantTable }
  | { mode: "import"; row: PosTableReference; provider: PosProvider; version: number }
);

export type TableDraft = {
  name: string;
  zone: string;
  capacity: string;
  active: boolean;
  /** of the POS table that a new table is bound to */
  posKey: string | null;
  /** an imported table may join the connection */
  allowed: boolean;
};

/** What is to be saved; a new table gets its id as it is sent. */
export type TableWrite =
  | { kind: "update"; tableId: string; body: RestaurantTableChange }
  | { kind: "create"; body: Omit<NewRestaurantTable, "id"> }
  | { kind: "import"; body: Omit<PosTableImport, "id"> };

export function draftFor(task: TableTask): TableDraft {
  const empty = { name: "", zone: "", capacity: "2", active: true, posKey: null, allowed: false };
  if (task.mode === "new") return empty;
  const { name, zone, capacity } = task.mode === "edit" ? task.table : task.row;
  const active = task.mode === "edit" && task.table.active !== false;
  return {
    ...empty,
    name: cutTo(TEXT_MAX, name ?? ""),
    zone: cutTo(TEXT_MAX, zone ?? ""),
    capacity: String(capacity ?? ""),
    active,
  };
}

/** Null while the fields are not valid. */
export function fieldsOf(draft: TableDraft) {
  const name = draft.name.trim();
  const zone = draft.zone.trim();
  const capacity = /^\d+$/.test(draft.capacity) ? Number(draft.capacity) : 0;
  const valid =
    name !== "" && name.length <= TEXT_MAX && zone.length <= TEXT_MAX && capacity >= 1 && capacity <= SEATS_MAX;
  return valid ? { name, zone, capacity, active: draft.active } : null;
}

/** What a save sends; null while something is missing. With a POS (`provider`), no table is made without its link. */
export function tableWrite(task: TableTask, draft: TableDraft, provider: PosProvider | null): TableWrite | null {
  const fields = fieldsOf(draft);
  if (!fields) return null;
  if (task.mode === "edit") {
    return { kind: "update", tableId: task.table.id, body: { ...fields, expected_version: task.table.version } };
  }
  if (task.mode === "import") {
    const link = { expected_pos_version: task.version, pos_provider: task.provider, pos_key: task.row.key };
    return task.row.configured || draft.allowed ? { kind: "import", body: { ...fields, ...link } } : null;
  }
  if (!provider) return { kind: "create", body: fields };
  return draft.posKey === null
    ? null
    : { kind: "create", body: { ...fields, pos_provider: provider, pos_key: draft.posKey } };
}

const hasKey = ({ pos_key }: RestaurantTable, key: string | null | undefined) => (pos_key ?? null) === (key ?? null);

/** Tells from a table, read again, whether a save got through whose answer was lost. */
export function holdsWrite(table: RestaurantTable, { kind, body }: TableWrite): boolean {
  if (kind === "update" && table.version <= body.expected_version) return false;
  if (kind === "create" && !hasKey(table, body.pos_key)) return false;
  const { name, zone, capacity, active } = body;
  return sameJson(fieldsOf(draftFor({ mode: "edit", opening: "", table })), { name, zone, capacity, active });
}

/**
 * The form's save got through after all, but the form has been changed since: a correction, unless it has a new name or
 * another POS table, which no edit can change.
 */
export function taskAfter(task: TableTask, draft: TableDraft, table: RestaurantTable): TableTask {
  const isAnother = task.mode === "new" && (draft.name.trim() !== table.name || !hasKey(table, draft.posKey));
  return isAnother ? task : { mode: "edit", opening: task.opening, table };
}

/** The keys of the POS's tables that have their table in the directory. */
export const boundKeys = (tables: RestaurantTable[], provider: PosProvider) =>
  new Set(tables.filter(({ pos_provider }) => pos_provider === provider).map(({ pos_key }) => pos_key));
