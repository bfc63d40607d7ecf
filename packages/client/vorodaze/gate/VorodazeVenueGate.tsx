/*
 * Finds the venue a page works on and hands it over with the commands for moving about. The list
 * of places, the address and the earlier choice meet in `resolveVenue`; the page is first drawn
 * when the features are settled and the address doesn't name another venue. Effects write the
 * result back into the choice and the address, and the render that follows finds them in step.
 * Until then, and after a failure, a state view stands in front.
 */
import { useQuery } from "@tanstack/react-query";
import { router, useLocalSearchParams } from "expo-router";
import { type ReactNode, useEffect, useEffectEvent } from "react";
import type { AdminAccount } from "../../core/api/session";
import { listMyPlaces } from "../../core/b2b/b2bClient";
import { useStandingError } from "../../core/cache/useStandingError";
import { statusOf } from "../../core/http/failure";
import { useI18n } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { useSignIn } from "../../core/session/useSignIn";
import { Behind } from "../../ui/loading/Kept";
import { useDraftVenues } from "../drafts/useDraftVenues";
import { useLeaveGuard } from "../drafts/useLeaveGuard";
import { CLAIM_PATH, resolveVenue, routeParam, vorodazeHref } from "../routes";
import { vorodazeShellCopy } from "../shellCopy";
import { type VorodazeVenue, venueRights } from "../vorodazeVenue";
import { CabinetState } from "./CabinetState";
import { useB2BFeatures } from "./useB2BFeatures";
import { useShortHistory } from "./useShortHistory";
import { useSignOut } from "./useSignOut";
import { useVenueChoice } from "./useVenueChoice";

type VenueGateProps = {
  /** Where the route names the venue: in `?placeId=`, or in the segment `[id]` of its path. */
  venueFrom?: "query" | "path";
  children: (venue: VorodazeVenue) => ReactNode;
};

/** Hands the page the venue to work on, or shows why there is none. */
export function VorodazeVenueGate(props: VenueGateProps) {
  useShortHistory();
  const copy = vorodazeShellCopy[useI18n().locale];
  const token = useAdminAuthStore((state) => state.token);
  const account = useAdminAuthStore((state) => state.admin);
  // Past this line `AccountVenue` can run its hooks with a token and an account that aren't null.
  if (!token || !account) return <CabinetState copy={copy} loading />;
  return <AccountVenue {...props} token={token} account={account} />;
}

type AccountVenueProps = VenueGateProps & { token: string; account: AdminAccount };

function AccountVenue({ venueFrom = "query", children, token, account }: AccountVenueProps) {
  const copy = vorodazeShellCopy[useI18n().locale];
  const leaveGuard = useLeaveGuard();
  const exit = useSignOut();
  const entry = useSignIn();
  const { chosen, choose } = useVenueChoice();
  const { features, settled } = useB2BFeatures(token);

  // The account's id is in the key, so another account doesn't find this list in the cache.
  const places = useQuery({
    queryKey: ["b2b", account.id, "places"],
    queryFn: () => listMyPlaces(token),
    retry: false,
    // A failure would hide the page in use, and a connection that has just come back fails easily.
    meta: { onlyWhenAsked: true },
    // "always" repeats a failed read whatever the age of its data; a successful one is left alone.
    refetchOnReconnect: ({ state }) => state.status === "error" && "always",
    // Who has no venue yet may have had a claim approved meanwhile.
    refetchOnWindowFocus: ({ state }) => state.data?.length === 0,
  });
  useDraftVenues(places.data);
  const failure = useStandingError(places);

  const routeKey = venueFrom === "path" ? "id" : "placeId";
  const routeVenue = routeParam(useLocalSearchParams()[routeKey]);
  // Null both before the list has arrived and when it is empty; `state` tells the two apart by
  // `isPending`.
  const place = places.data ? resolveVenue(places.data, routeVenue, chosen) : null;
  // An address without a venue agrees with whatever was found. With `three` in the address and
  // `two` chosen before, `place` is `two` and the page waits until the address is rewritten.
  const routeAgrees = routeVenue === null || routeVenue === place?.id;
  const showInRoute = (placeId: string) => router.setParams({ [routeKey]: placeId });
  useInStep(place?.id ?? null, routeVenue, showInRoute);

  // Exists only together with `place`, so the commands can use `place.id` unchecked.
  const venue: VorodazeVenue | undefined =
    settled && places.data && place && routeAgrees
      ? {
          ...venueRights(account, features),
          place,
          places: places.data,
          token,
          managerId: account.id,
          open: (target) => leaveGuard(() => router.push(vorodazeHref(target, place.id))),
          back: (target) =>
            leaveGuard(() => {
              // `target` counts only when there is no page to go back to, as after opening an
              // address directly.
              if (router.canGoBack()) router.back();
              else router.replace(vorodazeHref(target, place.id));
            }),
          choose: (placeId) => {
            // Picking the venue already shown never reaches the leave guard.
            if (placeId === place.id) return;
            // Choice and address change in one guarded step. With the address alone, the earlier
            // choice would win in `resolveVenue` and the effect below would write the old id back.
            leaveGuard(() => {
              choose(placeId);
              showInRoute(placeId);
            });
          },
          ...exit,
          ...entry,
        }
      : undefined;

  const state = () => {
    // Comes first because after a failed repeat `places.data` still holds the old list, and
    // `place` would hide the failure.
    if (failure) {
      if (statusOf(failure) === 401) {
        const signIn = { label: copy.login, run: entry.signIn, busy: entry.signingIn };
        return <CabinetState copy={copy} alert={copy.sessionExpired} action={signIn} />;
      }
      // A read paused for want of a connection isn't `idle` either, so it shows as busy.
      const retry = { label: copy.retry, run: () => void places.refetch(), busy: places.fetchStatus !== "idle" };
      return <CabinetState copy={copy} alert={copy.placesError} action={retry} exit={exit} />;
    }
    if (!settled || places.isPending) return <CabinetState copy={copy} loading />;
    if (!place) {
      const claim = { label: copy.claimPlace, run: () => router.push(CLAIM_PATH) };
      return (
        <CabinetState copy={copy} title={copy.noPlacesTitle} text={copy.noPlacesHint} action={claim} exit={exit} />
      );
    }
    // Covers the short time until the effect has corrected the address.
    return routeAgrees ? null : <CabinetState copy={copy} loading />;
  };

  // A list that could not be read again hides the page, but keeps it: nothing typed is lost.
  return <Behind front={state()}>{venue && children(venue)}</Behind>;
}

/** Lets the account's choice and the route follow the venue that is shown. */
function useInStep(placeId: string | null, routeVenue: string | null, showInRoute: (placeId: string) => void) {
  const { chosen, choose } = useVenueChoice();
  // `showInRoute` is a new function at each render. As a dependency it would restart the timer
  // below every time; an effect event stays out of the list and still calls the latest one.
  const follow = useEffectEvent(showInRoute);
  const remember = useEffectEvent(choose);

  useEffect(() => {
    // Null is skipped, so a list that is loading or empty doesn't erase the earlier choice.
    if (placeId !== null && placeId !== chosen) remember(placeId);
  }, [placeId, chosen]);

  useEffect(() => {
    // A route without a venue differs from any id, so `/b2b/bookings` becomes
    // `/b2b/bookings?placeId=one`.
    if (placeId === null || placeId === routeVenue) return;
    // The router drops parameters that are set while its first screen is still being mounted.
    const timer = setTimeout(() => follow(placeId));
    // Drops a waiting write when the venue or the route changes first, so an outdated id can't
    // land later.
    return () => clearTimeout(timer);
  }, [placeId, routeVenue]);
}
