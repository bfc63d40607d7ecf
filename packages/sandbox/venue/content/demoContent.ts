/*
 * Builds the starting content: no stored cards, menus or sold-out marks, and up to three sample
 * requests. One is a price change already published, the other two wait for a decision. Their
 * dates count back from `now`.
 */
import { DAY, HOUR } from "../../almaty";
import { demoId, placeId } from "../../demoPlaces";
import type { Place } from "../../world";
import { demoCard } from "./demoCards";
import { demoMenu, dishId } from "./demoMenus";
import { draftOf, menuChanges } from "./menuChanges";
import type { ContentRecord, ContentRequest, StoredDish, StoredMenu } from "./record";

/**
 * Returns new sections and dishes, so the menu passed in stays as it was and can serve as the
 * other side of a comparison.
 */
const withDish = ({ sections }: StoredMenu, number: number, change: Partial<StoredDish>) =>
  sections.map((section) => ({
    ...section,
    items: section.items.map((dish) => (dish.id === dishId(number) ? { ...dish, ...change } : dish)),
  }));

/**
 * The fields of a submitted request. Callers spread it first, so `raisedPrice` can replace
 * `status` and `decided_at`.
 */
const sent = (number: number, place: Place, author_name: string, submitted_at: number) =>
  ({
    id: demoId("c0a70000", number),
    place_id: place.id,
    status: "submitted",
    version: 2,
    author_name,
    submitted_at,
    decided_at: null,
    note: null,
  }) as const;

function raisedPrice(place: Place, now: number): ContentRequest {
  const menu = demoMenu(place.name, now);
  // The sample menu is the result here, so the earlier one is made up: the same menu with dish 1
  // at 550,000, as revision 1.
  const base = { ...menu, revision: 1, sections: withDish(menu, 1, { price_minor: 550_000 }) };
  const at = now - 12 * DAY;
  return {
    ...sent(1, place, "Алия Сеитова", at),
    status: "published",
    decided_at: at,
    kind: "menu",
    menu: draftOf(menu.sections),
    base,
    publication: {
      revision: 2,
      self_published: true,
      changes: menuChanges(base.sections, menu.sections),
      rolled_back_at: null,
    },
  };
}

function waitingMenu(place: Place, now: number): ContentRequest {
  // The other way round from `raisedPrice`: the sample menu is the base and the draft holds the
  // change.
  const base = demoMenu(place.name, now);
  const sections = withDish(base, 104, {
    price_minor: 145_000,
    description: "Пшеничный, двое суток холодного брожения",
  });
  return {
    ...sent(2, place, "Марат Байжанов", now - 5 * HOUR),
    kind: "menu",
    menu: draftOf(sections),
    base,
    publication: null,
  };
}

function waitingCard(place: Place, now: number): ContentRequest {
  // Only the changed fields; `publishPatch` keeps the rest of the card.
  const profile = {
    hook: "Сорок сортов чая, домашние сладости и тихий двор под старым карагачом.",
    features: ["terrace", "wifi"],
  };
  return { ...sent(3, place, "Марат Байжанов", now - 2 * HOUR), kind: "profile", profile, base: demoCard(place) };
}

/**
 * Place numbers with the request each one gets.
 */
const DEMO_REQUESTS = [
  [1, raisedPrice],
  [6, waitingMenu],
  [10, waitingCard],
] as const;

/**
 * The card map can start empty because `cardOf` fills it on first use. A place absent from
 * `places` simply yields no request.
 */
export const demoContent = (places: Place[], now: number): ContentRecord => ({
  cards: new Map(),
  menus: new Map(),
  soldOut: new Map(),
  requests: DEMO_REQUESTS.flatMap(([number, request]) =>
    places.filter(({ id }) => id === placeId(number)).map((place) => request(place, now)),
  ),
  media: new Map(),
});
