/*
 * Lets only the admin role load the console screen; everyone else, a session without an admin
 * record included, is redirected to bookings.
 */
import { Redirect } from "expo-router";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { DeferredScreen } from "../../ui/loading/deferred";

const load = async () => ({ default: (await import("../../console/ManageScreen")).ManageScreen });

export default function VorodazeManageRoute() {
  const isAdmin = useAdminAuthStore((state) => state.admin?.role === "admin");
  return isAdmin ? <DeferredScreen load={load} /> : <Redirect href="/b2b/bookings" />;
}
