import type { Place, World } from "../../world";
import { demoCard } from "./demoCards";
import type { StoredCard } from "./record";

/** The venue's card as guests see it. */
export function cardOf(world: World, place: Place): StoredCard {
  const card = world.content.cards.get(place.id) ?? demoCard(place);
  world.content.cards.set(place.id, card);
  return card;
}

/** Publishes the given members at once; a draft that began earlier finds them in its `stale_fields`. */
export function changeCard(world: World, place: Place, change: Partial<StoredCard>): StoredCard {
  const card = { ...cardOf(world, place), ...change };
  world.content.cards.set(place.id, card);
  place.branch_title = card.branch_title;
  const cover = card.photos.find(({ visible }) => visible);
  place.photo_urls = cover ? [`/api/v1/b2b/places/${place.id}/photos/${cover.index}`] : [];
  return card;
}
