/*
 * Builds the list of pages that the walks visit, each with its account, its address and what to
 * press there. Small helpers make the entries, so that a page, its variants and its name follow
 * one pattern. Some addresses are known at once; others are functions that first call the backend
 * to switch something on or create an invitation. A walk resolves an entry with addressOf, and
 * pathOf then tells where it should end, preferring leadsTo over the address stripped of its query
 * and hash.
 */
import { demoId, EIGHTH_PLACE, FIRST_PLACE, THIRD_PLACE } from "../../sandbox/demoPlaces";
import { METRICS, TOPICS } from "../analytics/guests/guestViews";
import { SALES_REPORTS, STOCK_REPORTS } from "../analytics/kit/reportNames";
import { TABS } from "../analytics/section/sectionRoute";
import { en as consoleTexts } from "../console/copy/en";
import type { ControlFeed, ControlFinding } from "../core/api/reports/control";
import type { B2BFeatures } from "../core/api/venues";
import { TILL_TABS } from "../till/hub/tillTabs";
import { OWNER, type OwnersApi } from "./ownersApi";

/** A page, or a part of one, that the walks open. */
export type Stop = {
  /** The route file, then what tells this stop from others of that file. */
  name: string;
  /** A function where the address holds what only the backend knows. */
  address: string | ((api: OwnersApi) => Promise<string>);
  /** null: a visitor */
  account: string | null;
  features?: B2BFeatures;
  /** Beginnings of test ids, pressed in turn. */
  presses?: string[];
  /** The address hands over to this one. */
  leadsTo?: string;
  /** Needs the console's mode, and so a passkey. */
  inConsole?: true;
};

const STAFF = "support@tavo.example";
const CHAIN_OWNER = "marat@meiram.example";
const WITHOUT_REPORTS = { features: { analytics: false } };

/**
 * The extras are spread last, so they can replace the account: passing null there makes the stop a
 * visitor's.
 */
const owners = (name: string, address: Stop["address"], more?: Partial<Stop>): Stop => ({
  name,
  address,
  account: OWNER,
  ...more,
});
/**
 * An empty query adds nothing, not even an ampersand. For "tables" and "view=blocks" the result is
 * /b2b/tables?placeId=, the first place's id, then &view=blocks.
 */
const at = (page: string, query = "", place = FIRST_PLACE) => `/b2b/${page}?placeId=${place}${query && `&${query}`}`;
/**
 * trim removes the space left by an empty query, so the plain home page is named "b2b/home".
 */
const page = (key: string, query = "") => owners(`b2b/${key} ${query}`.trim(), at(key, query));
const older = (key: string) => owners(`b2b/${key} without the reports`, at(key), WITHOUT_REPORTS);
const unused = (key: string) => owners(`b2b/${key} of a new venue`, at(key, "", THIRD_PLACE), { account: CHAIN_OWNER });
const report = (tab: string, view: string) => page("analytics", `tab=${tab}&view=${view}`);
/**
 * Replaces the report's address but keeps its name, so the id shows up in the address alone.
 */
const card = (tab: string, view: string, id: string) => ({
  ...report(tab, view),
  address: at("analytics", `tab=${tab}&view=${view}&id=${id}`),
});
/**
 * The presses become part of the name, because these stops share one address and could not be told
 * apart otherwise.
 */
const consolePart = (...presses: string[]) =>
  owners(`b2b/manage ${presses.join(" ")}`, at("manage"), { account: STAFF, inConsole: true, presses });

/** Switches Control on; `view` picks from the week's findings what to open. */
function control(name: string, view: (findings: ControlFinding[]) => string) {
  // The callback runs when a walk asks for the address, not when the list is built, so a backend
  // is at hand by then.
  return owners(`b2b/analytics control ${name}`, async (api) => {
    const path = `places/${FIRST_PLACE}/control`;
    // Comes before the feed is read: the findings that the address needs are those of a venue with
    // Control on.
    await api(`${path}/switch`, { version: 1, staff_consents: true });
    const { days = [] } = await api<ControlFeed>(`${path}/feed`);
    // The days' findings are joined into one list in the feed's order. A missing list of days or
    // findings counts as empty.
    return at("analytics", `tab=control${view(days.flatMap(({ findings = [] }) => findings))}`);
  });
}

/**
 * Opens the order or shift behind the first finding whose trail is of that kind. The address
 * carries both ids, the trail's own and that of the finding it was reached from.
 */
const trail = (kind: "order" | "shift") =>
  control(kind, (findings) => {
    const finding = findings.find((each) => each.trail.kind === kind);
    return `&view=${kind}&id=${finding?.trail.id}&finding=${finding?.id}`;
  });

async function invitation(api: OwnersApi) {
  const member = { name: "Жанар", email: "zhanar@tamyz.example", venue_role: "manager", place_ids: [FIRST_PLACE] };
  const { invite } = await api<{ invite: { url: string } }>("team/invites", member);
  // Only the hash, which holds the invitation's token, is kept from the backend's link. Joined to
  // a bare path, it opens in whichever application the walk is driving.
  return `/invite${new URL(invite.url).hash}`;
}

/**
 * Entries made from imported lists grow with them, so a new till tab or report gets its stop
 * without a change here. The page helper is wrapped in an arrow inside map because its second
 * parameter is a query: passed directly, it would receive the array index there. The older and
 * unused helpers take one argument and can be passed as they are.
 */
export const STOPS: Stop[] = [
  owners("index", "/", { leadsTo: "/b2b/home" }),
  owners("login", "/login", { account: null }),
  owners("invite", invitation, { account: null }),
  owners("+not-found", "/nowhere"),
  owners("b2b/claim", "/b2b/claim", { account: null }),
  owners("b2b/dashboard", at("dashboard", "tab=management"), { leadsTo: "/b2b/restaurant" }),
  owners("b2b/bookings without a venue", "/b2b/bookings", { account: "gulnara@oris.example" }),
  owners("b2b/edit/[id]", `/b2b/edit/${FIRST_PLACE}`, { features: { editor: false } }),
  owners("b2b/pos/[id]", `/b2b/pos/${FIRST_PLACE}`),
  owners("b2b/pos/[id] connected", `/b2b/pos/${EIGHTH_PLACE}`, { account: CHAIN_OWNER }),
  owners("b2b/order-settings connected", at("order-settings", "", EIGHTH_PLACE), { account: CHAIN_OWNER }),
  ...["home", "bookings", "menu", "reviews", "restaurant", "profile", "schedule", "tables"].map((key) => page(key)),
  ...["order-settings", "team", "security", "telegram", "promotion"].map((key) => page(key)),
  page("tables", "view=blocks"),
  page("security", "section=two-factor"),
  ...["analytics", "bookings", "restaurant", "reviews", "schedule", "tables", "till"].map(older),
  ...["home", "bookings", "menu", "analytics", "tables", "till"].map(unused),

  ...TILL_TABS.map((tab) => owners(`b2b/till ${tab}`, at("till"), { presses: [`till-tab-${tab}`] })),

  ...TABS.map((tab) => page("analytics", `tab=${tab}`)),
  ...[...METRICS, ...TOPICS].map((view) => report("guests", view)),
  ...SALES_REPORTS.map((view) => report("sales", view)),
  ...STOCK_REPORTS.map((view) => report("stock", view)),
  card("sales", "dish", demoId("d15a0000", 1)),
  card("sales", "staff", demoId("57aff000", 3)),
  card("stock", "product", demoId("600d5000", 1)),
  card("stock", "supplier", demoId("50991e00", 1)),
  page("analytics", "view=settings"),
  page("analytics", "view=find&q=%D0%B1%D0%B0"),
  control("feed", () => ""),
  control("marked", () => "&view=marked"),
  control("finding", ([finding]) => `&view=finding&id=${finding?.id}`),
  trail("order"),
  trail("shift"),

  owners("b2b/manage", at("manage"), { account: STAFF }),
  ...Object.keys(consoleTexts.sections).map((section) => consolePart(`manage-tab-${section}`)),
  consolePart("manage-tab-content", "manage-content-open-"),
  consolePart("manage-tab-reviews", "manage-chip-complaints"),
  consolePart("manage-tab-reviews", "manage-chip-history"),
  consolePart("manage-tab-till", "manage-till-open-"),
  consolePart("manage-tab-till", "manage-chip-publications"),
  consolePart("manage-tab-till", "manage-chip-guests"),
];

/**
 * Always gives a promise, so a walk awaits fixed and computed addresses alike. A failed backend
 * call reaches the caller as a rejection. Resolving an invitation creates a new one each time, so
 * the result should be kept and reused within a walk.
 */
export const addressOf = async ({ address }: Stop, api: OwnersApi) =>
  typeof address === "string" ? address : address(api);

/** Where the stop ends, without its query. */
export const pathOf = ({ leadsTo }: Stop, address: string) => leadsTo ?? address.replace(/[?#].*/, "");
