import type { AdminAccount, Capability } from "../core/api/session";
import type { B2BFeatures, FeatureFlag, MyPlace } from "../core/api/venues";
import { venueRoleOf, vorodazeCapabilities } from "./roles";
import type { PageTarget } from "./routes";

/** What a business page works on: the venue, what the account may do there, and the ways to other pages. */
export type VorodazeVenue = VenueRights & {
  place: MyPlace;
  places: readonly MyPlace[];
  token: string;
  managerId: string;
  /** Each of these asks first when an editor holds unsaved changes. */
  open: (target: PageTarget) => void;
  back: (target: PageTarget) => void;
  choose: (placeId: string) => void;
  signOut: () => void;
  signingOut: boolean;
  /** For a session that has ended: the page stays, with what was typed. */
  signIn: () => void;
  signingIn: boolean;
};

export type SignOut = Pick<VorodazeVenue, "signOut" | "signingOut">;
export type SignIn = Pick<VorodazeVenue, "signIn" | "signingIn">;

export type VenueRights = ReturnType<typeof venueRights>;

export function venueRights(account: AdminAccount, features: B2BFeatures | undefined) {
  const capabilities = vorodazeCapabilities(account);
  const can = (capability: Capability) => capabilities.has(capability);
  const on = (...flags: FeatureFlag[]) => flags.every((flag) => features?.[flag] === true);

  const venueRole = venueRoleOf(account);
  const managesVenue = (account.role === "admin" || account.role === "venue_manager") && can("venue");
  return {
    role: account.role,
    venueRole,
    can,
    ownsTeam: venueRole === "owner",
    editorEnabled: on("editor"),
    editor: on("editor") && managesVenue,
    managesVenue,
    posAvailable: features?.pos !== false,
    tillAvailable: on("till"),
    stockAvailable: on("till", "stock"),
    promosAvailable: on("till", "promotions"),
    guestOrdersAvailable: on("till", "guest_orders"),
    deliveryAvailable: on("till", "delivery"),
    loyaltyAvailable: on("till", "loyalty"),
    soloPromotions: on("solo_promotions"),
    reviewsOn: on("reviews"),
    answersReviews: on("reviews") && account.role === "venue_manager" && can("venue"),
    analyticsOn: on("analytics"),
    controlOn: on("analytics", "control"),
    readsNumbers: on("analytics") && (can("owner") || can("venue") || can("till")),
    sliceC: on("analytics", "analytics_slice_c"),
    reportsOnly: venueRole === "accountant",
  };
}
