import { type Area, cookieAlone, inPlace, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { readFeatures } from "./features";
import { placePicture } from "./placePicture";

function side(asked: string | null): number {
  const pixels = Number(asked ?? 480);
  if (!Number.isInteger(pixels) || pixels < 1 || pixels > 1440) {
    throw new Refusal(422, "VALIDATION_ERROR", "Width and height go from 1 to 1440.");
  }
  return pixels;
}

export const venueArea: Area = {
  routes: [
    signedIn("GET", "/api/v1/b2b/features", null, ({ world }) => world.features),
    signedIn("GET", "/api/v1/b2b/my-places", null, ({ world, account }) =>
      world.places.filter(({ id }) => account.place_ids.includes(id)),
    ),
    cookieAlone(
      inPlace("GET", "/photos/:index", null, ({ place, query }) => {
        const picture = placePicture(place.name, side(query.get("width")), side(query.get("height")));
        return new Response(picture, {
          headers: { "Content-Type": "image/png", "Cache-Control": "private, max-age=3600" },
        });
      }),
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
