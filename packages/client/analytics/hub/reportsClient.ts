import { inviteMember } from "../../account/team/teamClient";
import type { Day, ExportLink, Lang } from "../../core/api/common";
import type {
  ReportSearch,
  ReportSettings,
  ReportSettingsChange,
  ReportTasks,
} from "../../core/api/reports/reportsHub";
import type { OrderDays, StockOrder } from "../../core/api/reports/stockAnalytics";
import type { IssuedInvite } from "../../core/api/team";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { analyticsKeys } from "../kit/analyticsClient";

export const reportsKeys = {
  settings: (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "settings"] as const,
  tasks: (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "tasks"] as const,
  search: (managerId: string, placeId: string, q: string) =>
    [...analyticsKeys.place(managerId, placeId), "search", q] as const,
};

const path = (placeId: string, rest: string) => `${placePath(placeId)}/analytics/${rest}`;

export const getReportSettings = (placeId: string, token: string, signal?: AbortSignal): Promise<ReportSettings> =>
  accountRequest(token, path(placeId, "settings"), { signal });

export const saveReportSettings = (
  placeId: string,
  token: string,
  body?: ReportSettingsChange,
): Promise<ReportSettings> => accountRequest(token, path(placeId, "settings"), { method: "PUT", body });

export const getTasks = (placeId: string, token: string, signal?: AbortSignal): Promise<ReportTasks> =>
  accountRequest(token, path(placeId, "tasks"), { signal });

export const markTask = (placeId: string, token: string, taskId: string, done: boolean): Promise<unknown> =>
  accountRequest(token, path(placeId, `tasks/${encodeURIComponent(taskId)}/done`), {
    method: done ? "POST" : "DELETE",
  });

export const markOrderSent = (
  placeId: string,
  token: string,
  supplierId: string,
  days: OrderDays,
  lang: Lang,
): Promise<StockOrder> =>
  accountRequest(token, path(placeId, "stock/order/sent"), {
    method: "POST",
    body: { supplier_id: supplierId, days, lang },
  });

export const unmarkOrderSent = (
  placeId: string,
  token: string,
  supplierId: string,
  days: OrderDays,
  lang: Lang,
): Promise<StockOrder> =>
  accountRequest(token, path(placeId, `stock/order/sent/${encodeURIComponent(supplierId)}?days=${days}&lang=${lang}`), {
    method: "DELETE",
  });

export const searchReports = (placeId: string, token: string, q: string, signal?: AbortSignal): Promise<ReportSearch> =>
  accountRequest(token, path(placeId, `search?q=${encodeURIComponent(q)}`), { signal });

export const exportReports = (
  placeId: string,
  token: string,
  { from, to }: { from: Day; to: Day },
  lang: Lang,
): Promise<ExportLink> =>
  accountRequest(token, path(placeId, "exports"), {
    method: "POST",
    body: { first_day: from, last_day: to, lang },
  });

export const inviteAccountant = (
  token: string,
  placeId: string,
  name: string,
  email: string,
  key: string,
): Promise<IssuedInvite> => inviteMember(token, { name, email, venue_role: "accountant", place_ids: [placeId] }, key);
