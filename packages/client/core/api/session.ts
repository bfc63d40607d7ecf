import type { Instant } from "./common";

export type AccountRole = "admin" | "curator" | "venue_manager"; // the first two: the service's own staff
export type VenueRole = "owner" | "manager" | "hostess" | "accountant";
export type Capability = "bookings" | "venue" | "till" | "owner" | "reports";
export type AdminAccount = {
  id: string;
  email: string;
  role: AccountRole;
  is_active: boolean;
  venue_role?: VenueRole | null; // only with role "venue_manager"; missing counts as "owner"
  capabilities?: string[]; // when sent, even empty, it replaces what follows from the roles
};
export type SignInBody = { email: string; password: string }; // e-mail trimmed, password as typed
export type AppSignInBody = SignInBody & { platform: "android"; device_name: "Android" };
export type SecondStepBody = { challenge: string; code: string }; // app code or backup code, trimmed only
export type InvitationBody = { invite_token: string; password: string };
export type WebSessionBody = { admin: AdminAccount; expires_at: Instant; csrf_token: string };
export type AppSessionBody = {
  access_token: string;
  access_expires_at: Instant;
  refresh_token: string;
  admin: AdminAccount;
};
export type RenewedSession = { web?: WebSessionBody; app?: AppSessionBody }; // the kind of session that asked
