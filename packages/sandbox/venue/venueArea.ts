import { type Area, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { readFeatures } from "./features";

export const venueArea: Area = {
  routes: [
    signedIn("GET", "/api/v1/b2b/features", null, ({ world }) => world.features),
    signedIn("GET", "/api/v1/b2b/my-places", null, ({ world, account }) =>
      world.places.filter(({ id }) => account.place_ids.includes(id)),
    ),
    signedIn("GET", "/api/v1/b2b/manage/status", null, ({ account }) => {
      if (account.role !== "admin") throw new Refusal(403, "FORBIDDEN", "The console is for the service's staff.");
      return { keys: 0, session: null };
    }),
  ],
  acts: {
    features: (world, body) => {
      Object.assign(world.features, readFeatures(body));
    },
  },
};
