import type { PosDispatch } from "../../core/api/bookings";
import type { PosDispatchOptions } from "../../core/api/pos";

export type DispatchChoice = {
  tableKey: string | null;
  duration: number | null;
  /** as shown: the venue's defaults until they were edited */
  orderType: string;
  category: string;
};

export const isIiko = ({ provider }: PosDispatchOptions): boolean => provider === "iiko";

/** The tables that the outside POS offers, with the names that the venue gave them. */
export function posTables(options: PosDispatchOptions): { key: string; label: string | null }[] {
  const keys = isIiko(options) ? options.table_ids : options.table_codes?.map(String);
  const labelOf = (key: string) => options.tables?.find((table) => table.key === key)?.label || null;
  return [...new Set(keys)].map((key) => ({ key, label: labelOf(key) }));
}

const UUID = /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i;

const isCode = (text: string) => /^[1-9]\d*$/.test(text) && Number.isSafeInteger(Number(text));

/** Empty is valid too: then the outside POS decides. */
export function isRouting(text: string, options: PosDispatchOptions): boolean {
  return text === "" || (isIiko(options) ? UUID.test(text) : isCode(text));
}

/** Where the pre-order goes; null until all of it is chosen and valid. */
export function posDispatch(options: PosDispatchOptions | null, choice: DispatchChoice): PosDispatch | null {
  const { tableKey, duration, orderType, category } = choice;
  if (!options?.available || tableKey === null || duration === null) return null;
  if (!posTables(options).some(({ key }) => key === tableKey) || !isRouting(orderType, options)) return null;
  const revision = options.order_settings_revision;
  const common = { duration_minutes: duration, ...(revision && { order_settings_revision: revision }) };
  if (isIiko(options)) {
    return { provider: "iiko", table_ids: [tableKey], ...common, ...(orderType && { order_type_id: orderType }) };
  }
  if (!isRouting(category, options)) return null;
  return {
    provider: "rkeeper",
    table_code: Number(tableKey),
    ...common,
    ...(orderType && { order_type_code: Number(orderType) }),
    ...(category && { order_category_code: Number(category) }),
  };
}
