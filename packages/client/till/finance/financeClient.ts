import type { Day, ExportLink, Uuid } from "../../core/api/common";
import type { Versioned } from "../../core/api/ownTill/tillCatalogue";
import type * as Finance from "../../core/api/ownTill/tillFinance";
import type { TillPeriodExport } from "../../core/api/ownTill/tillStaff";
import { writes, writesOne } from "../kit/client";
import { readsDays } from "../kit/sheet/readsDays";

export type OpFields = Finance.TillFinanceOpFields & { note?: string };
export type TransferFields = Finance.TillFinanceTransferFields & { note?: string };

export const getTillFinanceOps = readsDays<{ ops: Finance.TillFinanceOp[] }>("/finance/ops");
export const getTillFinanceReport = readsDays<Finance.TillFinanceReport>("/finance/report");
export const getTillFinanceAccounts = readsDays<{ accounts: Finance.TillFinanceAccount[]; last_day: Day }>(
  "/finance/accounts",
);
export const getTillFinanceTransfers = readsDays<{ transfers: Finance.TillFinanceTransfer[] }>("/finance/transfers");

export const addTillFinanceOp = writes<{ id: Uuid } & OpFields, unknown>("POST", "/finance/ops");
export const editTillFinanceOp = writesOne<Versioned & OpFields, unknown>("PUT", "/finance/ops/*");
export const deleteTillFinanceOp = writesOne<Versioned, unknown>("POST", "/finance/ops/*/delete");
export const setTillFinanceOpening = writesOne<Finance.TillFinanceOpening, unknown>(
  "PUT",
  "/finance/accounts/*/opening",
);
export const addTillFinanceTransfer = writes<{ id: Uuid } & TransferFields, unknown>("POST", "/finance/transfers");
export const editTillFinanceTransfer = writesOne<Versioned & TransferFields, unknown>("PUT", "/finance/transfers/*");
export const deleteTillFinanceTransfer = writesOne<Versioned, unknown>("POST", "/finance/transfers/*/delete");
export const exportTillFinance = writes<TillPeriodExport, ExportLink>("POST", "/finance/export");
