import type { Href } from "expo-router";

/** Opened as /b2b/page?placeId=venue. */
export const VORODAZE_PAGES = [
  "home",
  "bookings",
  "menu",
  "reviews",
  "analytics",
  "restaurant",
  "profile",
  "schedule",
  "tables",
  "order-settings",
  "manage",
  "till",
  "team",
  "security",
  "telegram",
  "promotion",
] as const;

/** Opened as /b2b/page/venue. */
export const PATH_PAGES = ["pos", "edit"] as const;

type VenuePage = (typeof VORODAZE_PAGES)[number];
type PathPage = (typeof PATH_PAGES)[number];

export type PageTarget = {
  page: VenuePage | PathPage;
  /** Tables: the marks of occupied tables. */
  view?: "blocks";
  /** Bookings: the booking to open. */
  request?: string;
  /** Analytics: the tab to open. */
  tab?: string;
  /** Security: the part to open. */
  section?: string;
};

export type CabinetPath = Extract<Href, string>;

// The router's types can't follow an address that is put together at run time.
const path = (text: string) => text as CabinetPath;

/** The public claim of a venue: open without an account, and bound to no venue. */
export const CLAIM_PATH = path("/b2b/claim");

const isOneOf = <P extends string>(pages: readonly P[], text: string): text is P => pages.some((page) => page === text);

const isVenueId = (text: string) => /^[\da-f]{8}-[\da-f]{4}-[\da-f]{4}-[\da-f]{4}-[\da-f]{12}$/i.test(text);

function extraOf({ page, view, request, tab, section }: PageTarget): string {
  if (page === "tables" && view === "blocks") return "view=blocks";
  if (page === "bookings" && request) return `request=${encodeURIComponent(request)}`;
  if (page === "analytics" && tab) return `tab=${tab}`;
  if (page === "security" && section) return `section=${section}`;
  return "";
}

export function vorodazeHref(target: PageTarget, venueId: string): CabinetPath {
  const id = encodeURIComponent(venueId);
  if (isOneOf(PATH_PAGES, target.page)) return path(`/b2b/${target.page}/${id}`);
  const extra = extraOf(target);
  return path(`/b2b/${target.page}?placeId=${id}${extra && `&${extra}`}`);
}

/** A page that may be reopened after signing in, with nothing in its address but the venue and the view; else null. */
export function safeReturnPath(value: unknown): CabinetPath | null {
  if (typeof value !== "string" || value.length > 300 || !value.startsWith("/b2b/")) return null;
  if (/[\\#:\s]|\/\//.test(value)) return null;
  const [address = "", query = "", ...moreQueries] = value.split("?");
  const [first = "", id, ...moreSegments] = address.slice("/b2b/".length).split("/");
  if (moreQueries.length > 0 || moreSegments.length > 0) return null;
  if (isOneOf(PATH_PAGES, first)) return id && isVenueId(id) ? vorodazeHref({ page: first }, id.toLowerCase()) : null;
  const params = new URLSearchParams(query);
  const page = first === "dashboard" ? dashboardSection(params.get("tab")) : first;
  if (id !== undefined || !isOneOf(VORODAZE_PAGES, page)) return null;
  const target: PageTarget = page === "tables" && params.get("view") === "blocks" ? { page, view: "blocks" } : { page };
  const venueId = params.get("placeId") ?? "";
  if (isVenueId(venueId)) return vorodazeHref(target, venueId.toLowerCase());
  return path(`/b2b/${page}${target.view ? "?view=blocks" : ""}`);
}

export function signInHref(returnTo: unknown): CabinetPath {
  const safe = safeReturnPath(returnTo);
  return path(safe ? `/login?next=${encodeURIComponent(safe)}` : "/login");
}

/** Where an account lands that asked for no page. */
export function vorodazeLanding(analyticsOn: boolean, readsNumbers: boolean, readsReports = false): CabinetPath {
  if (analyticsOn && readsReports) return path("/b2b/analytics");
  return path(analyticsOn && readsNumbers ? "/b2b/home" : "/b2b/bookings");
}

/** The page that took over a tab of the former dashboard. */
export function dashboardSection(tab: string | null): VenuePage {
  if (tab === "analytics") return "analytics";
  return tab === "management" ? "restaurant" : "bookings";
}

export function dashboardAlias(tab: string | null, venueId: string | null): CabinetPath {
  const page = dashboardSection(tab);
  return venueId && isVenueId(venueId) ? vorodazeHref({ page }, venueId.toLowerCase()) : path(`/b2b/${page}`);
}

/** The venue chosen in this session goes before the one that the address names. */
export function resolveVenue<V extends { id: string }>(
  venues: readonly V[],
  routeId: string | null,
  chosenId: string | null,
): V | null {
  const byId = (id: string | null) => venues.find((venue) => venue.id === id);
  return byId(chosenId) ?? byId(routeId) ?? venues[0] ?? null;
}

/** A parameter of the address: the first when it is repeated, null when empty. */
export function routeParam(value: string | readonly string[] | undefined): string | null {
  return (typeof value === "string" ? value : value?.[0]) || null;
}
