/*
 * Sends the requests that read and change a place's till: settings, staff, floor, menu, sales
 * rules, stock and reports. Most exports come from small factories that fix the method, path and
 * answer type once and return a function taking the place, the token and, where needed, a record
 * id and a body. Those functions go through `get` or `send`, and both end in `request`, which adds
 * the place's till prefix. No state is kept between calls, so the place and token are passed each
 * time. Stock documents need an order: a save returns the version that posting must then name.
 */
import type { Day, ExportLink, Lang, Sparse, Uuid } from "../../core/api/common";
import type * as Setup from "../../core/api/ownTill/till";
import type * as Menu from "../../core/api/ownTill/tillCatalogue";
import type { TillJournalEntry } from "../../core/api/ownTill/tillJournal";
import type * as Reports from "../../core/api/ownTill/tillReports";
import type * as Sales from "../../core/api/ownTill/tillSalesRules";
import type * as Staff from "../../core/api/ownTill/tillStaff";
import type * as Stock from "../../core/api/ownTill/tillStock";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import type { SharedAnswer } from "./shared/sharedList";

export { getTillSummary } from "../../core/b2b/tillClient";

type Token = string | null;
type Method = "POST" | "PUT" | "DELETE";
type Versioned = Menu.Versioned;
/**
 * A new record's id is part of the body, so the caller must have chosen it before the create call
 * is sent.
 */
type New<Fields> = { id: Uuid } & Fields;
type Page = { next: string | null };
/**
 * Accepts a page's `next` just as it came, and also undefined for a first call that has no cursor
 * yet.
 */
type Cursor = string | null | undefined;
export type TillReportPeriod = { shiftId: string } | { from: Day; to: Day };

const encoded = encodeURIComponent;
/**
 * Joins the subpath as it stands, so it must start with "/" and have its ids and query values
 * encoded already. The answer type `A` is the caller's promise; nothing here compares it with what
 * arrives.
 */
const request = <A>(placeId: string, token: Token, subpath: string, call: Parameters<typeof accountRequest>[2]) =>
  accountRequest<A>(token, `${placePath(placeId)}/till${subpath}`, { ...call });

/**
 * Passes no method, unlike `send`, and takes a signal so that a page can drop a read it no longer
 * needs.
 */
export const get = <A>(placeId: string, token: Token, subpath: string, signal?: AbortSignal) =>
  request<A>(placeId, token, subpath, { signal });

/**
 * Has no signal parameter, so a write started through it can't be cancelled by the caller.
 */
export const send = <A>(placeId: string, token: Token, method: Method, subpath: string, body?: object) =>
  request<A>(placeId, token, subpath, { method, body });

/** "?from=…&to=…" of the values that are there. */
export function query(values: Record<string, string | number | boolean | null | undefined>): string {
  // The loose `== null` drops null and undefined but keeps 0, false and "". For example { before:
  // null, expected_version: 0 } leaves only "expected_version=0". Names are not encoded, so they
  // must be plain URL-safe words.
  const pairs = Object.entries(values).flatMap(([name, value]) => (value == null ? [] : `${name}=${encoded(value)}`));
  // With no pairs left the result is empty, so a path never ends in a bare "?".
  return pairs.length ? `?${pairs.join("&")}` : "";
}

// In the paths below "*" stands for the record's id.
const withId = (path: string, id: string) => path.split("*").join(encoded(id));

/**
 * `A` appears in no parameter and can't be inferred, so each use has to name it. The path is sent
 * unchanged: a "*" in it would stay a star, and `readsOne` is the one to use then.
 */
export const reads =
  <A>(path: string) =>
  (placeId: string, token: Token, signal?: AbortSignal) =>
    get<A>(placeId, token, path, signal);

export const readsOne =
  <A>(path: string) =>
  (placeId: string, token: Token, id: string, signal?: AbortSignal) =>
    get<A>(placeId, token, withId(path, id), signal);

/**
 * Both type arguments are given at each use: `B` is what the returned function demands as a body,
 * `A` what its promise holds.
 */
export const writes =
  <B extends object, A>(method: Method, path: string) =>
  (placeId: string, token: Token, body: B) =>
    send<A>(placeId, token, method, path, body);

/**
 * The id goes into the path only; it is not added to the body, which is sent as the caller built
 * it.
 */
export const writesOne =
  <B extends object, A>(method: Method, path: string) =>
  (placeId: string, token: Token, id: string, body: B) =>
    send<A>(placeId, token, method, withId(path, id), body);

/** A write that the path says all about. */
export const actsOn =
  <A>(method: Method, path: string, body?: object) =>
  (placeId: string, token: Token, id: string) =>
    send<A>(placeId, token, method, withId(path, id), body);

export const saveTillSettings = writes<Setup.TillSettingsUpdate, Setup.TillSettings>("PUT", "/settings");
export const getTillFiscal = readsOne<Setup.TillFiscalStatus>("/fiscal/*");
export const connectTillFiscal = writesOne<Setup.TillFiscalCredentials, Setup.TillFiscalStatus>("PUT", "/fiscal/*");
export const checkTillFiscal = actsOn<Setup.TillFiscalStatus>("POST", "/fiscal/*/check");
/**
 * With no type argument the answer is `unknown`, so callers can wait for it but can't read fields
 * from it.
 */
export const removeTillFiscal = actsOn("DELETE", "/fiscal/*");

export const getTillStaff = reads<Sparse<Staff.TillStaffList>>("/staff");
export const createTillStaff = writes<Staff.NewTillStaffMember, Staff.TillStaffMember>("POST", "/staff");
export const updateTillStaff = writesOne<Staff.TillStaffUpdate, Staff.TillStaffMember>("PUT", "/staff/*");
export const setTillStaffPin = writesOne<Staff.TillStaffPin, Staff.TillStaffMember>("POST", "/staff/*/pin");
export const markTillStaffConsent = writesOne<Staff.TillStaffConsentMark, Staff.TillStaffMember>(
  "PUT",
  "/staff/*/consent",
);

export const getTillFloor = reads<Setup.TillFloor>("/floor");
export const saveTillFloor = writes<Setup.TillFloorUpdate, Setup.TillFloor>("PUT", "/floor");
export const getTableCodes = reads<Setup.TillTableCodes>("/table-codes");
/**
 * The `{}` makes this call carry an empty object as its body; the other uses of `actsOn` send no
 * body at all.
 */
export const renewTableCode = actsOn<Setup.TillTableCode>("POST", "/table-codes/*/renew", {});

export const getTillDevices = reads<{ devices: Setup.TillDevice[] }>("/devices");
export const createTillPairing = writes<Setup.TillPairingRequest, Setup.TillPairing>("POST", "/devices/pairing");
export const revokeTillDevice = actsOn<Setup.TillDevice>("POST", "/devices/*/revoke");

export const getTillStations = reads<Sparse<{ stations: Menu.TillStation[] }>>("/stations");
export const createTillStation = writes<New<Menu.TillStationFields>, Menu.TillStation>("POST", "/stations");
/**
 * An update has the id in the path and the `Versioned` part in the body, while a create has the id
 * in the body and no `Versioned` part. The modifier groups, payment methods and discounts below
 * follow the same split.
 */
export const updateTillStation = writesOne<Menu.TillStationFields & Versioned, Menu.TillStation>("PUT", "/stations/*");
export const getTillMenu = reads<Sparse<Menu.TillMenu>>("/menu");
export const saveTillMenuItem = writesOne<Menu.TillMenuItemUpdate, Sparse<Menu.TillMenuItem>>("PUT", "/menu/items/*");

/**
 * One constant serves the list, the create and the update path, so the three can't drift apart.
 */
const GROUPS = "/modifier-groups";
export const getTillModifierGroups = reads<Sparse<{ groups: Menu.TillModifierGroup[] }>>(GROUPS);
export const createTillModifierGroup = writes<New<Menu.TillModifierGroupFields>, Sparse<Menu.TillModifierGroup>>(
  "POST",
  GROUPS,
);
export const updateTillModifierGroup = writesOne<
  Menu.TillModifierGroupFields & Versioned,
  Sparse<Menu.TillModifierGroup>
>("PUT", `${GROUPS}/*`);

const METHODS = "/payment-methods";
export const getTillPaymentMethods = reads<Sparse<{ methods: Sales.TillPaymentMethod[] }> & SharedAnswer>(METHODS);
export const createTillPaymentMethod = writes<New<Sales.TillPaymentMethodFields>, Sales.TillPaymentMethod>(
  "POST",
  METHODS,
);
export const updateTillPaymentMethod = writesOne<Sales.TillPaymentMethodFields & Versioned, Sales.TillPaymentMethod>(
  "PUT",
  `${METHODS}/*`,
);
export const getTillDiscounts = reads<Sparse<{ discounts: Sales.TillDiscount[] }> & SharedAnswer>("/discounts");
export const createTillDiscount = writes<New<Sales.TillDiscountFields>, Sales.TillDiscount>("POST", "/discounts");
export const updateTillDiscount = writesOne<Sales.TillDiscountFields & Versioned, Sales.TillDiscount>(
  "PUT",
  "/discounts/*",
);
export const getTillPromotions = reads<Sparse<{ promotions: Sales.TillPromotion[] }> & SharedAnswer>("/promotions");
/**
 * Promotions have no POST here, unlike discounts: the caller supplies the id in the path on every
 * save.
 */
export const saveTillPromotion = writesOne<Sales.TillPromotionFields & Versioned, Sparse<Sales.TillPromotion>>(
  "PUT",
  "/promotions/*",
);
export const getTillDelivery = reads<Sales.TillDelivery>("/delivery");
/**
 * Only the zones can be sent, together with the `Versioned` part, though the answer is the whole
 * delivery record.
 */
export const saveTillDelivery = writes<Versioned & Pick<Sales.TillDelivery, "zones">, Sales.TillDelivery>(
  "PUT",
  "/delivery",
);

export const getTillStock = reads<Sparse<Stock.TillStock>>("/stock");
export const saveTillStockItem = writesOne<Stock.TillStockItemFields & Versioned, Sparse<Stock.TillStockItem>>(
  "PUT",
  "/stock/items/*",
);
export const saveTillWarehouse = writesOne<
  Pick<Stock.TillWarehouse, "name" | "active"> & Versioned,
  Stock.TillWarehouse
>("PUT", "/stock/warehouses/*");
export const saveTillSupplier = writesOne<Stock.TillSupplierFields & Versioned, Stock.TillSupplier>(
  "PUT",
  "/stock/suppliers/*",
);
export const getTillDishCosts = reads<Stock.TillDishCosts>("/stock/costs");
export const exportTillStock = writes<{ lang: Lang }, ExportLink>("POST", "/stock/export");
export const exportTillStockTemplate = writes<{ lang: Lang }, ExportLink>("POST", "/stock/import/template");
/**
 * Calls `request` directly because it has to set `upload`, for which `send` has no parameter.
 */
export const importTillStock = (placeId: string, token: Token, body: { file: string; apply: boolean }) =>
  request<Stock.TillStockImport>(placeId, token, "/stock/import", { method: "POST", body, upload: true });

/**
 * Two parts of this path vary, so the one-star factories don't fit it. `kind` goes in unencoded,
 * which holds while its type allows only the plain word "dish"; the id is encoded.
 */
const recipePath = (kind: "dish", id: string) => `/stock/recipes/${kind}/${encoded(id)}`;
export const getTillRecipe = (placeId: string, token: Token, kind: "dish", id: string, signal?: AbortSignal) =>
  get<Sparse<Menu.TillRecipe>>(placeId, token, recipePath(kind, id), signal);
export const saveTillRecipe = (
  placeId: string,
  token: Token,
  kind: "dish",
  id: string,
  body: Versioned & Pick<Menu.TillRecipe, "lines">,
) => send<Sparse<Menu.TillRecipe>>(placeId, token, "PUT", recipePath(kind, id), body);

/**
 * An empty `from` or `to` is turned into null, which `query` leaves out; as "" it would be sent as
 * a bare "from=". The range may be omitted altogether, but a caller who wants to pass only a
 * signal must still give `{}` before it.
 */
export const getTillStockMoves = (
  placeId: string,
  token: Token,
  item_id: string,
  { from, to, before }: { from?: Day; to?: Day; before?: Cursor } = {},
  signal?: AbortSignal,
) =>
  get<Sparse<Stock.TillStockMovePage>>(
    placeId,
    token,
    `/stock/moves${query({ item_id, from: from || null, to: to || null, before })}`,
    signal,
  );

/**
 * Without a cursor the path is plain "/stock/docs"; with the cursor "c1" it becomes
 * "/stock/docs?before=c1".
 */
export const getTillStockDocs = (placeId: string, token: Token, cursor?: Cursor, signal?: AbortSignal) =>
  get<{ docs: Stock.TillStockDoc[] } & Page>(placeId, token, `/stock/docs${query({ before: cursor || null })}`, signal);
export const saveTillStockDoc = writesOne<Stock.TillStockDocUpdate, Stock.TillStockDoc>("PUT", "/stock/docs/*");
/**
 * Builds the version-checked steps of a stock document. The step name becomes the last path
 * segment unencoded, so it must be a plain word, and the version the caller last saw goes in the
 * body.
 */
const docStep = (step: string) => (placeId: string, token: Token, id: string, expected_version: number) =>
  send<Stock.TillStockDoc>(placeId, token, "POST", `/stock/docs/${encoded(id)}/${step}`, { expected_version });
export const postTillStockDoc = docStep("post");
export const reverseTillStockDoc = docStep("reverse");
/**
 * The version travels in the query here, not in a body as in `docStep`: the id "d1" at version 3
 * gives "/stock/docs/d1?expected_version=3".
 */
export const deleteTillStockDoc = (placeId: string, token: Token, id: string, expected_version: number) =>
  send(placeId, token, "DELETE", `/stock/docs/${encoded(id)}${query({ expected_version })}`);

/**
 * Saves a document and posts it, unless an attempt whose answer was lost has posted it already. `onSaved` gets the
 * version with which the next attempt must save, should the posting fail.
 */
export async function saveAndPostTillStockDoc(
  placeId: string,
  token: Token,
  id: string,
  body: Stock.TillStockDocUpdate,
  onSaved: (version: number) => void,
) {
  // If the save fails, the rejection leaves the function here: `onSaved` isn't called and nothing
  // is posted.
  const saved = await saveTillStockDoc(placeId, token, id, body);
  // `onSaved` is skipped on this path too, since no posting is left that could fail.
  if (saved.status === "posted") return saved;
  // Must come before the posting. If the save answers with version 5 and the posting then fails,
  // the caller already holds 5 for its next try; called afterwards, it would be left with the
  // version from before the save.
  onSaved(saved.version);
  // Posts with the version the save has just returned, not one from `body`, which the save may
  // have outdated. A rejection reaches the caller, and a success gives the posted document.
  return postTillStockDoc(placeId, token, id, saved.version);
}

/**
 * The presence of the `shiftId` key picks the case, not its value. { shiftId: "s1" } becomes {
 * shift_id: "s1" } and ends as "?shift_id=s1"; a period of days passes its two ends on.
 */
const periodValues = (period: TillReportPeriod) =>
  "shiftId" in period ? { shift_id: period.shiftId } : { from: period.from, to: period.to };
export const getTillReport = (placeId: string, token: Token, period: TillReportPeriod, signal?: AbortSignal) =>
  get<Reports.TillSalesReport>(placeId, token, `/report${query(periodValues(period))}`, signal);
export const getTillReportShifts = (placeId: string, token: Token, from: Day, to: Day, signal?: AbortSignal) =>
  get<{ shifts: Reports.TillReportShift[] }>(placeId, token, `/shifts${query({ from, to })}`, signal);
/**
 * `all: false` is turned into null because `query` would otherwise keep it as "all=false"; so the
 * flag is either "all=true" or absent. To read further, pass the page's `next` as `before` with
 * the same period and flag.
 */
export const getTillJournal = (
  placeId: string,
  token: Token,
  period: TillReportPeriod,
  { all, before }: { all?: boolean; before?: Cursor },
  signal?: AbortSignal,
) =>
  get<{ entries: TillJournalEntry[] } & Page>(
    placeId,
    token,
    `/journal${query({ ...periodValues(period), all: all || null, before: before || null })}`,
    signal,
  );
export const exportTillReport = writes<Reports.TillExportRequest, ExportLink>("POST", "/report/export");
