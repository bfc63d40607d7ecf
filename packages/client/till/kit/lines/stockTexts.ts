/*
 * Turns stock units, document kinds and record ids into text, in the words that the context
 * carries.
 */
import type { Unit } from "../../../core/api/common";
import type { TillDocKind } from "../../../core/api/ownTill/tillStock";
import { labelOf } from "../../../core/format/labelOf";
import type { Words } from "../context";

/**
 * Stands in for the name of an item that can't be found.
 */
export const MISSING = "—";

/** Empty for an item that the stock no longer lists. */
export const unitText = ({ c }: Words, unit: Unit | undefined) => (unit ? labelOf(c.stock.units, unit) : "");

export const docTitle = ({ c }: Words, kind: TillDocKind, number: number) =>
  c.stock.docTitle(labelOf(c.stock.kinds, kind), number);

/**
 * Undefined for a null id as for an unknown one.
 */
export const nameIn = (records: readonly { id: string; name: string }[], id: string | null | undefined) =>
  records.find((record) => record.id === id)?.name;
