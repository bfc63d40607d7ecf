import type { CuisineCounts, PublicPlace } from "../../../client/core/api/catalogue";
import type { CuisineCode } from "../../../client/core/api/content";
import type { PlaceProfile } from "../../../client/core/api/profile";
import { type Area, type Call, inPlace, open, type PlaceCall } from "../../area";
import { flag, listOf, optional, record, text, whole } from "../../read";
import { found } from "../../refusals";
import type { Place, World } from "../../world";
import { cardOf, changeCard } from "../content/cards";

const PLACES = "/api/v1/places";

const DISTRICTS: Record<string, string> = {
  medeu: "Медеуский район",
  bostandyk: "Бостандыкский район",
  almaly: "Алмалинский район",
  auezov: "Ауэзовский район",
  turksib: "Турксибский район",
  zhetysu: "Жетысуский район",
  nauryzbay: "Наурызбайский район",
  alatau: "Алатауский район",
};

const readProfile = record({
  phone: optional(text(60)),
  website: optional(text(2048)),
  menu_url: optional(text(2048)),
  booking_url: optional(text(2048)),
  special_offer: optional(text(500)),
  branch_title: optional(text(150)),
  booking_enabled: optional(flag),
  features: optional(listOf(text(100, 1), 30)),
});

function profileOf(world: World, place: Place): PlaceProfile {
  const { phone, website, menu_url, booking_url, special_offer, branch_title, booking_enabled, features } = cardOf(
    world,
    place,
  );
  return { phone, website, menu_url, booking_url, special_offer, branch_title, booking_enabled, features };
}

function saveProfile({ world, place, body }: PlaceCall): PlaceProfile {
  changeCard(world, place, readProfile(body));
  return profileOf(world, place);
}

function publicPlace(world: World, place: Place): PublicPlace {
  const { id, name, address } = place;
  return { id, name, address, district: DISTRICTS[place.district ?? ""] ?? null, ...profileOf(world, place) };
}

function askedPlace({ world, param }: Call): Place {
  return found(world.places, param("placeId"), "venue");
}

/** The demo venues have no occasions, budget bands or coordinates: those filters narrow nothing. */
function foundPlaces({ world, query }: Call): Place[] {
  const words = (query.get("q") ?? "").trim().toLowerCase();
  const district = query.get("district");
  const cuisine = query.get("cuisine");
  return world.places.filter((place) => {
    const card = cardOf(world, place);
    return (
      [place.name, place.address].some((each) => each.toLowerCase().includes(words)) &&
      (!district || place.district === district) &&
      (!cuisine || card.cuisines.some((code) => code === cuisine)) &&
      query.getAll("features").every((feature) => card.features.includes(feature)) &&
      (!query.has("terrace_only") || card.features.includes("terrace")) &&
      (!query.has("booking_only") || card.booking_enabled)
    );
  });
}

function page({ world, query }: Call, places: Place[]) {
  const limit = whole(1, 100)(Number(query.get("limit") ?? 20), ["limit"]);
  return { items: places.slice(0, limit).map((place) => publicPlace(world, place)) };
}

function cuisineCounts(call: Call): CuisineCounts {
  const counts = new Map<CuisineCode, number>();
  for (const code of foundPlaces(call).flatMap((place) => cardOf(call.world, place).cuisines)) {
    counts.set(code, (counts.get(code) ?? 0) + 1);
  }
  return { cuisines: [...counts].map(([cuisine, places]) => ({ cuisine, places })) };
}

function branches(call: Call) {
  const { name } = askedPlace(call);
  return page(
    call,
    call.world.places.filter((place) => place.name === name),
  );
}

function similar(call: Call) {
  const { world } = call;
  const asked = askedPlace(call);
  const { cuisines } = cardOf(world, asked);
  const alike = (place: Place) =>
    place.name !== asked.name && cardOf(world, place).cuisines.some((code) => cuisines.includes(code));
  return page(call, world.places.filter(alike));
}

export const catalogueArea: Area = {
  routes: [
    inPlace("PUT", "/profile", "venue", saveProfile),
    open("GET", PLACES, (call) => page(call, foundPlaces(call))),
    open("GET", `${PLACES}/cuisine-counts`, cuisineCounts),
    open("GET", `${PLACES}/occasion-counts`, () => ({ occasions: [] })),
    open("GET", `${PLACES}/:placeId`, (call) => publicPlace(call.world, askedPlace(call))),
    open("GET", `${PLACES}/:placeId/branches`, branches),
    open("GET", `${PLACES}/:placeId/similar`, similar),
  ],
  acts: {},
};
