import type { PublishedDish, PublishedMenu } from "../../../client/core/api/content";
import { tillToday } from "../../till/history/historyOf";
import type { Place, World } from "../../world";
import { demoMenu } from "./demoMenus";
import type { StoredDish, StoredMenu } from "./record";

/** Venues of one name are one brand, with one menu. */
export const branchesOf = (world: World, place: Place): Place[] =>
  world.places.filter(({ name }) => name === place.name);

export function menuOf(world: World, place: Place): StoredMenu {
  const menu = world.content.menus.get(place.name) ?? demoMenu(place.name, world.clock());
  world.content.menus.set(place.name, menu);
  return menu;
}

/** The brand's menu as this branch has it today, deleted dishes and sections included. */
export function publishedMenu(world: World, place: Place): PublishedMenu {
  const menu = menuOf(world, place);
  const today = tillToday(world, place.id);
  const published = ({ photo, ...dish }: StoredDish): PublishedDish => ({
    ...dish,
    has_photo: photo !== null,
    photo_preview_url:
      photo &&
      ("drawn" in photo
        ? `/api/v1/pictures/dishes/${photo.drawn}/${dish.id}`
        : `/api/v1/pictures/media/${photo.media_id}`),
    unavailable_today: world.content.soldOut.get(`${place.id} ${dish.id}`) === today,
  });
  return { ...menu, sections: menu.sections.map((section) => ({ ...section, items: section.items.map(published) })) };
}

/** What the branch sells, in the menu's order, each dish with the title of its section. */
export function dishesOnSale(world: World, place: Place): (PublishedDish & { section: string })[] {
  return publishedMenu(world, place)
    .sections.filter(({ deleted }) => !deleted)
    .flatMap(({ title, items }) =>
      items.filter(({ deleted }) => !deleted).map((dish) => ({ ...dish, section: title })),
    );
}

/** The mark ends with the till's day, and holds at this branch only. */
export function markSoldOut(world: World, placeId: string, dishId: string, soldOut: boolean): void {
  if (soldOut) world.content.soldOut.set(`${placeId} ${dishId}`, tillToday(world, placeId));
  else world.content.soldOut.delete(`${placeId} ${dishId}`);
}
