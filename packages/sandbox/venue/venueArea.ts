/*
 * Tells a signed-in account which features are on and which venues are its own.
 */
import { type Area, signedIn } from "../area";
import { readFeatures } from "./features";

export const venueArea: Area = {
  routes: [
    signedIn("GET", "/api/v1/b2b/features", null, ({ world }) => world.features),
    signedIn("GET", "/api/v1/b2b/my-places", null, ({ world, account }) =>
      world.places.filter(({ id }) => account.place_ids.includes(id)),
    ),
  ],
  acts: {
    // Changes the existing object in place, so the route above answers with the new flags.
    features: (world, body) => {
      Object.assign(world.features, readFeatures(body));
    },
  },
};
