import type { Capability } from "../../client/core/api/session";
import type { FeatureFlag } from "../../client/core/api/venues";
import { inPlace, type Method, type PlaceCall, type Route } from "../area";
import { Refusal } from "../Refusal";

/** For `createOnce` and `changeVersion`. */
export const TILL_CONFLICT = "TILL_VERSION_CONFLICT";

type Needs = { flag?: FeatureFlag; capability?: Capability };

/** A route behind `/places/:placeId/till`. It needs the flag and the capability "till", or what `needs` says. */
export function inTill(method: Method, path: string, handle: (call: PlaceCall) => unknown, needs: Needs = {}): Route {
  const { flag = "till", capability = "till" } = needs;
  return inPlace(method, `/till${path}`, capability, (call) => {
    const { features } = call.world;
    if (!features.till || !features[flag]) throw new Refusal(503, "FEATURE_DISABLED", "This is switched off here.");
    return handle(call);
  });
}
