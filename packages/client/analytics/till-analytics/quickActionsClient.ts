import type { Day, Uuid } from "../../core/api/common";
import type { TillMenu, TillMenuItem, TillMenuItemUpdate } from "../../core/api/ownTill/tillCatalogue";
import type { TillStockDoc, TillStockDocUpdate } from "../../core/api/ownTill/tillStock";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { setItemAvailability } from "../../venue/editors/editorClient";

/** The till's menu no longer holds the dish. */
export class DishGoneError extends Error {}

/** What the sheet says is no longer so: somebody else was quicker. No price and no goods have changed. */
export class OvertakenError extends Error {}

export type Receipt = {
  /** Made once for each form, so that a second try finds the document of the first. */
  docId: Uuid;
  warehouseId: string;
  supplierId: string;
  day: Day;
  lines: { item_id: string; quantity_milli: number; price_minor: number }[];
};

/** The version that the last save of a receipt gave; the form keeps it between tries. */
export type VersionHolder = { version: number | null };

export const stopDish = (placeId: string, token: string, itemId: string): Promise<unknown> =>
  setItemAvailability(placeId, token, itemId, false);

/** The write replaces the dish's whole setup, so the rest of it is read first. `shown` is the price that goes. */
export async function setDishPrice(
  placeId: string,
  token: string,
  itemId: string,
  priceMinor: number,
  shown: number,
): Promise<TillMenuItem> {
  const path = `${placePath(placeId)}/till/menu`;
  const menu = await accountRequest<TillMenu>(token, path);
  const item = menu.items?.find(({ item_id }) => item_id === itemId);
  if (!item) throw new DishGoneError();
  // After a lost answer the new price stands already.
  if (item.price_minor != null && ![shown, priceMinor].includes(item.price_minor)) throw new OvertakenError();
  const { version, station_id, course, cook_minutes, modifier_group_ids } = item;
  const body: TillMenuItemUpdate = {
    expected_version: version,
    station_id,
    course,
    cook_minutes,
    modifier_group_ids,
    own_price_minor: priceMinor,
  };
  return accountRequest(token, `${path}/items/${encodeURIComponent(itemId)}`, {
    method: "PUT",
    body,
  });
}

const docPath = (placeId: string, { docId }: Receipt) =>
  `${placePath(placeId)}/till/stock/docs/${encodeURIComponent(docId)}`;

/** Moves no goods; the answer is "posted" where an earlier try has done so. */
export function saveReceipt(
  placeId: string,
  token: string,
  receipt: Receipt,
  holder: VersionHolder,
): Promise<TillStockDoc> {
  const body: TillStockDocUpdate = {
    expected_version: holder.version ?? 0,
    kind: "receipt",
    doc_date: receipt.day,
    warehouse_id: receipt.warehouseId,
    supplier_id: receipt.supplierId,
    lines: receipt.lines,
  };
  return accountRequest(token, docPath(placeId, receipt), { method: "PUT", body });
}

/** `beforePost` is called when the holder has a new version; what it throws keeps the goods from moving. */
export async function receiveGoods(
  placeId: string,
  token: string,
  receipt: Receipt,
  holder: VersionHolder,
  beforePost: () => Promise<void>,
): Promise<TillStockDoc> {
  const saved = await saveReceipt(placeId, token, receipt, holder);
  if (saved.status === "posted") return saved;
  holder.version = saved.version;
  await beforePost();
  return accountRequest(token, `${docPath(placeId, receipt)}/post`, {
    method: "POST",
    body: { expected_version: saved.version },
  });
}
