import AsyncStorage from "@react-native-async-storage/async-storage";
import type { OrderDays, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import type { Receipt, VersionHolder } from "../quickActionsClient";
import type { FormLine } from "./receiptLines";

/** A delivery that has been sent, with no word yet of what became of it. */
export type Unsettled = {
  receipt: Receipt;
  holder: VersionHolder;
  typed: FormLine[];
  /** What was due when its form first opened, and for how many days. */
  ordered?: SupplierOrder["lines"];
  days?: OrderDays;
};

// What a full storage has refused: it lives as long as the application.
const refused = new Map<string, string>();

/** One for each supplier of a venue. It outlives form, page and day: a new form must not book the same goods under a new id. */
export const slotOf = (managerId: string, placeId: string, supplierId: string): string =>
  `tavo.delivery.${managerId}.${placeId}.${supplierId}`;

export async function keepUnsettled(slot: string, delivery: Unsettled): Promise<void> {
  const text = JSON.stringify(delivery);
  refused.set(slot, text);
  await AsyncStorage.setItem(slot, text).then(
    () => refused.delete(slot),
    () => undefined,
  );
}

export async function unsettledIn(slot: string): Promise<Unsettled | null> {
  const text = refused.get(slot) ?? (await AsyncStorage.getItem(slot).catch(() => null));
  return text ? JSON.parse(text) : null;
}

/** Its outcome is known. Another delivery may have taken the slot meanwhile. */
export async function settle(slot: string, { receipt }: Unsettled): Promise<void> {
  if ((await unsettledIn(slot))?.receipt.docId !== receipt.docId) return;
  refused.delete(slot);
  await AsyncStorage.removeItem(slot).catch(() => undefined);
}
