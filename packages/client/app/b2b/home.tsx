/*
 * Opens the home screen where the analytics feature is on, and otherwise sends the user to
 * bookings.
 */
import { Redirect, useLocalSearchParams } from "expo-router";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { DeferredScreen, ScreenLoadState } from "../../ui/loading/deferred";
import { useB2BFeatures } from "../../vorodaze/gate/useB2BFeatures";
import { routeParam, vorodazeHref } from "../../vorodaze/routes";

const load = async () => ({ default: (await import("../../analytics/screens")).VorodazeHomeScreen });

export default function VorodazeHomeRoute() {
  const isHydrated = useAdminAuthStore((state) => state.isHydrated);
  const token = useAdminAuthStore((state) => state.token);
  const { features, settled } = useB2BFeatures(token);
  const placeId = routeParam(useLocalSearchParams().placeId);
  // Both the stored session and the features must be known first; a redirect made earlier would
  // take a user with analytics away from home.
  if (!isHydrated || !settled) return <ScreenLoadState />;
  if (features?.analytics === true) return <DeferredScreen load={load} />;
  // The place from the address is carried along when there is one.
  return <Redirect href={placeId ? vorodazeHref({ page: "bookings" }, placeId) : "/b2b/bookings"} />;
}
