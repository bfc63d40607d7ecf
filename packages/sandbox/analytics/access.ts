import type { AnalyticsAccess, AnalyticsHead, AnalyticsTab } from "../../client/core/api/reports/analytics";
import { capabilitiesOf } from "../account/capabilities";
import { inPlace, type Method, type PlaceCall, type Route } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import type { Account, World } from "../world";

export const OPEN: AnalyticsAccess = { open: true };
export const BY_ROLE: AnalyticsAccess = { open: false, reason: "role" };

type Asker = Pick<PlaceCall, "world" | "account" | "place">;

export const isAccountant = (account: Account): boolean => capabilitiesOf(account).includes("reports");

/** For whatever is counted from the service's own till. */
export function tillAccess(world: World, placeId: string): AnalyticsAccess {
  if (world.tills.get(placeId)?.settings) return OPEN;
  const provider = world.bookings.venues[placeId]?.pos?.provider;
  return { open: false, reason: "till", till: provider === "iiko" ? "later" : provider ? "check" : "none" };
}

/** The role goes before the till. */
export function tabAccess({ world, account, place }: Asker, tab: AnalyticsTab): AnalyticsAccess {
  const given = world.analytics.access.get(`${place.id} ${tab}`);
  if (given) return given;
  if (isAccountant(account) && tab !== "sales" && tab !== "stock") return BY_ROLE;
  if (tab === "control" && !capabilitiesOf(account).includes("owner")) return BY_ROLE;
  return tab === "guests" ? OPEN : tillAccess(world, place.id);
}

function answerHead(world: World, access: AnalyticsAccess = OPEN): AnalyticsHead {
  return { generated_at: instant(world.clock()), access };
}

/** A call of somebody who reads the venue's numbers: everybody but the hostess. */
export function inReports(method: Method, path: string, handle: (call: PlaceCall) => unknown): Route {
  return inPlace(method, path, null, (call) => {
    if (capabilitiesOf(call.account).every((capability) => capability === "bookings")) {
      throw new Refusal(403, "FORBIDDEN", "This role reads no reports.");
    }
    return handle(call);
  });
}

/** A read of a tab: the head alone while the tab is closed, else the head and what `body` gives. */
export function inTab(tab: AnalyticsTab, path: string, body: (call: PlaceCall) => object): Route {
  return inReports("GET", path, (call) => {
    const head = answerHead(call.world, tabAccess(call, tab));
    return head.access.open ? { ...head, ...body(call) } : head;
  });
}
