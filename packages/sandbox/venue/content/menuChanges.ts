/*
 * Converts menus between their stored form and the draft form, and works out what differs between
 * two lists of sections. `sectionsOf` fills in from the base menu what a draft does not carry, and
 * `draftOf` goes the other way. `dishChanges` compares dish by dish, and `menuChanges` condenses
 * its result into counts, prices and hours. The functions build new objects and leave their
 * arguments as they were.
 */
import type { MenuChangeSummary, MenuDraft } from "../../../client/core/api/content";
import { sameJson } from "../../../client/core/sameJson";
import type { StoredDish, StoredMenu, StoredSection } from "./record";

/**
 * The lookarounds demand a whole word, so "вино" matches but "виноград" does not. `\b` would not
 * do, since it knows only Latin letters.
 */
const ALCOHOL = /(?<!\p{L})(вино|пиво|водка|коньяк|виски|шампанское|wine|beer)(?!\p{L})/iu;

export const dishesOf = (sections: StoredSection[]) =>
  new Map(sections.flatMap(({ items }) => items).map((dish) => [dish.id, dish]));

/** The menu that a draft asks for. */
export function sectionsOf(draft: MenuDraft, base: StoredMenu): StoredSection[] {
  // The base decides for known dishes: renaming one leaves its alcohol mark alone, and only a new
  // dish is judged by its name. A new photo wins over `remove_photo`, and with neither the old
  // photo stays.
  const before = dishesOf(base.sections);
  return draft.sections.map((section) => ({
    ...section,
    items: section.items.map(({ photo_media_id, remove_photo, ...dish }) => ({
      ...dish,
      alcohol: before.get(dish.id)?.alcohol ?? ALCOHOL.test(dish.name),
      photo: photo_media_id ? { media_id: photo_media_id } : remove_photo ? null : (before.get(dish.id)?.photo ?? null),
    })),
  }));
}

export const draftOf = (sections: StoredSection[]): MenuDraft => ({
  sections: sections.map((section) => ({
    ...section,
    items: section.items.map(({ photo, alcohol, ...dish }) => ({ ...dish, photo_media_id: null, remove_photo: false })),
  })),
});

/** What a venue may publish by itself: photos and descriptions stay as they were. */
export function withoutReviewed(sections: StoredSection[], base: StoredMenu): StoredSection[] {
  // A dish that the base lacks comes out with neither description nor photo, while its name,
  // portion and price pass.
  const before = dishesOf(base.sections);
  return sections.map((section) => ({
    ...section,
    items: section.items.map((dish) => ({
      ...dish,
      description: before.get(dish.id)?.description ?? null,
      photo: before.get(dish.id)?.photo ?? null,
    })),
  }));
}

export type DishChange = {
  what: "added" | "changed" | "moved" | "deleted" | "restored";
  dish: StoredDish;
  before?: StoredDish;
};

const content = ({ name, description, portion, price_minor, photo }: StoredDish) => [
  name,
  description,
  portion,
  price_minor,
  photo,
];
/**
 * A dish in a deleted section is off sale even when it is not marked deleted itself.
 */
const onSale = (sections: StoredSection[]) =>
  new Set(
    sections.flatMap(({ deleted, items }) =>
      deleted ? [] : items.filter((dish) => !dish.deleted).map(({ id }) => id),
    ),
  );

/** Sections have no id: one is known by its title, or, when renamed, by its dishes. */
function earlierSection(section: StoredSection, from: StoredSection[], to: StoredSection[]) {
  // Only titles that have disappeared count as renamed, so a section still present under its own
  // title is not taken for another's past.
  const renamed = from.filter(({ title }) => !to.some((each) => each.title === title));
  return (
    from.find(({ title }) => title === section.title) ??
    renamed.find(({ items }) => items.some(({ id }) => section.items.some((dish) => dish.id === id)))
  );
}

export function dishChanges(from: StoredSection[], to: StoredSection[]): DishChange[] {
  const [earlier, sold, selling] = [dishesOf(from), onSale(from), onSale(to)];
  // Covers dishes marked deleted, dishes in a deleted section and dishes left out of the new list
  // altogether.
  const gone = [...earlier.values()].filter(({ id }) => sold.has(id) && !selling.has(id));
  const changes = to.flatMap((section) => {
    const ids = section.items.map(({ id }) => id);
    // Both orders keep only the dishes common to the two versions of the section, so an added or
    // removed neighbour does not make the others look moved.
    const orderBefore = (earlierSection(section, from, to)?.items ?? [])
      .map(({ id }) => id)
      .filter((id) => ids.includes(id));
    const order = ids.filter((id) => orderBefore.includes(id));
    return section.items.flatMap((dish): DishChange[] => {
      const before = earlier.get(dish.id);
      if (!selling.has(dish.id)) return [];
      if (!before) return [{ what: "added", dish }];
      // From A, B, C to C, A, B only C is moved: its place went from 2 to 0, while A and B went
      // down. A dish that came from another section is moved too.
      const moved = !order.includes(dish.id) || order.indexOf(dish.id) < orderBefore.indexOf(dish.id);
      const found = { restored: !sold.has(dish.id), changed: !sameJson(content(before), content(dish)), moved };
      return (["restored", "changed", "moved"] as const)
        .filter((what) => found[what])
        .map((what) => ({ what, dish, before }));
    });
  });
  return [...changes, ...gone.map((dish): DishChange => ({ what: "deleted", dish }))];
}

/**
 * A price is suspicious when it changes more than threefold: 1000 to 3000 is not, 1000 to 3001 is.
 * A null or zero price on either side is never suspicious, and added dishes are not among the
 * price changes.
 */
export function menuChanges(from: StoredSection[], to: StoredSection[]): MenuChangeSummary {
  const changes = dishChanges(from, to);
  const count = (kind: DishChange["what"]) => changes.filter(({ what }) => what === kind).length;
  return {
    added: count("added"),
    changed: count("changed"),
    moved: count("moved"),
    deleted: count("deleted"),
    restored: count("restored"),
    hours_changes: to
      .map((section) => ({
        section: section.title,
        before: earlierSection(section, from, to)?.hours ?? null,
        after: section.hours,
      }))
      .filter(({ before, after }) => !sameJson(before, after)),
    price_changes: changes
      .filter(({ what }) => what === "changed")
      .map(({ dish, before }) => ({ name: dish.name, before: before?.price_minor ?? null, after: dish.price_minor }))
      .filter(({ before, after }) => before !== after)
      .map(({ name, before, after }) => ({
        name,
        before,
        after,
        suspicious: !!before && !!after && Math.max(before, after) > 3 * Math.min(before, after),
      })),
  };
}
