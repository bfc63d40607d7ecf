/*
 * Makes the hub's requests for one venue: settings, tasks, the stock order, search, file exports
 * and the accountant's invitation. Reads go through readAnalytics with a path relative to the
 * venue's analytics, while most writes build the full path themselves. Answers that contain lists
 * are requested together with a template naming those lists, nested ones included. The query keys
 * here share one prefix per manager and venue, so cached answers of different venues stay apart.
 */
import { inviteMember } from "../../account/team/teamClient";
import type { Day, ExportLink, Lang } from "../../core/api/common";
import type {
  ReportFound,
  ReportSearch,
  ReportSettings,
  ReportSettingsChange,
  ReportTasks,
} from "../../core/api/reports/reportsHub";
import type { OrderDays, StockOrder } from "../../core/api/reports/stockAnalytics";
import type { IssuedInvite } from "../../core/api/team";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { analyticsKeys, readAnalytics } from "../kit/analyticsClient";
import { type Lists, requestWhole } from "../kit/requestWhole";

/**
 * Each key extends the venue's analytics key, so invalidating that prefix in the query client
 * reaches these entries too.
 */
export const reportsKeys = {
  settings: (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "settings"] as const,
  tasks: (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "tasks"] as const,
  // The text comes last, so each query has its own cache entry.
  search: (managerId: string, placeId: string, q: string) =>
    [...analyticsKeys.place(managerId, placeId), "search", q] as const,
};

const SETTINGS_LISTS: Lists<ReportSettings> = { pins: [], pin_choices: [] };
/**
 * The inner object stands for one supplier and marks its lines as a list as well.
 */
export const ORDER_LISTS: Lists<StockOrder> = { suppliers: [{ lines: [] }] };

const path = (placeId: string, rest: string) => `${placePath(placeId)}/analytics/${rest}`;

export const getReportSettings = (placeId: string, token: string, signal?: AbortSignal) =>
  readAnalytics<ReportSettings>(placeId, token, "settings", SETTINGS_LISTS, signal);

/**
 * The answer is typed as the whole settings, not just the changed part.
 */
export const saveReportSettings = (placeId: string, token: string, body?: ReportSettingsChange) =>
  requestWhole<ReportSettings>(token, path(placeId, "settings"), SETTINGS_LISTS, { method: "PUT", body });

export const getTasks = (placeId: string, token: string, signal?: AbortSignal) =>
  readAnalytics<ReportTasks>(placeId, token, "tasks", { tasks: [] }, signal);

/**
 * One address serves both directions: POST marks the task done and DELETE takes the mark back.
 * Encoding keeps an id with a slash inside one path segment.
 */
export const markTask = (placeId: string, token: string, taskId: string, done: boolean): Promise<unknown> =>
  accountRequest(token, path(placeId, `tasks/${encodeURIComponent(taskId)}/done`), {
    method: done ? "POST" : "DELETE",
  });

/**
 * Answers with the order itself, as unmarking does, so a caller can show the new state from either
 * reply.
 */
export const markOrderSent = (placeId: string, token: string, supplierId: string, days: OrderDays, lang: Lang) =>
  requestWhole<StockOrder>(token, path(placeId, "stock/order/sent"), ORDER_LISTS, {
    method: "POST",
    body: { supplier_id: supplierId, days, lang },
  });

/**
 * The DELETE carries no body, so the supplier goes into the path, and the days and language into
 * the query string.
 */
export const unmarkOrderSent = (placeId: string, token: string, supplierId: string, days: OrderDays, lang: Lang) =>
  requestWhole<StockOrder>(
    token,
    path(placeId, `stock/order/sent/${encodeURIComponent(supplierId)}?days=${days}&lang=${lang}`),
    ORDER_LISTS,
    { method: "DELETE" },
  );

/**
 * Shared by the top match and the other results, which have the same shape.
 */
const FOUND_LISTS = { figures: [], check: { items: [], methods: [] } } satisfies Lists<ReportFound>;

/**
 * Without encoding, a typed "a&b" would end the q parameter at "a"; encoded, it travels as
 * "a%26b".
 */
export const searchReports = (placeId: string, token: string, q: string, signal?: AbortSignal) =>
  readAnalytics<ReportSearch>(
    placeId,
    token,
    `search?q=${encodeURIComponent(q)}`,
    { top: FOUND_LISTS, results: [FOUND_LISTS] },
    signal,
  );

/**
 * Both ends of the span are passed on as they are, under the server's names first_day and
 * last_day.
 */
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

/**
 * The token comes before the venue id here, the reverse of the requests above. Both are strings,
 * so the compiler won't catch a swap.
 */
export const inviteAccountant = (
  token: string,
  placeId: string,
  name: string,
  email: string,
  key: string,
): Promise<IssuedInvite> => inviteMember(token, { name, email, venue_role: "accountant", place_ids: [placeId] }, key);
