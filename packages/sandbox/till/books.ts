import type { Uuid } from "../../client/core/api/common";
import type { TillJournalEntry } from "../../client/core/api/ownTill/tillJournal";
import type { TillDelivery } from "../../client/core/api/ownTill/tillSalesRules";
import type { TillStockImport } from "../../client/core/api/ownTill/tillStock";
import type { Catalogue } from "./catalogue/catalogueOf";
import type { Finance } from "./finance/financeOf";
import type { History } from "./history/records";
import type { Loyalty } from "./loyalty/loyaltyOf";
import type { Labour } from "./staff/labourOf";
import type { Staff } from "./staff/staffOf";
import type { Stock } from "./stock/records";

/** What the tills sell, keep and have sold, by venue. Each record is made when it is first asked for. */
export type TillBooks = {
  /** When the world was made: the demo data count back from here. */
  began: number;
  catalogues: Map<Uuid, Catalogue>;
  deliveries: Map<Uuid, TillDelivery>;
  staff: Map<Uuid, Staff>;
  labour: Map<Uuid, Labour>;
  finance: Map<Uuid, Finance>;
  stocks: Map<Uuid, Stock>;
  histories: Map<Uuid, History>;
  /** By restaurant, which is its venues' name. */
  loyalty: Map<string, Loyalty>;
  /** Entries beside those of the history, oldest first. */
  journals: Map<Uuid, TillJournalEntry[]>;
  /** What the next spreadsheet turns out to hold. */
  import_result: TillStockImport | null;
};

export const emptyBooks = (began: number): TillBooks => ({
  began,
  catalogues: new Map(),
  deliveries: new Map(),
  staff: new Map(),
  labour: new Map(),
  finance: new Map(),
  stocks: new Map(),
  histories: new Map(),
  loyalty: new Map(),
  journals: new Map(),
  import_result: null,
});

export function kept<K, V>(records: Map<K, V>, key: K, make: () => V): V {
  const record = records.get(key) ?? make();
  records.set(key, record);
  return record;
}
