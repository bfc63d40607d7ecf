/*
 * Finds, edits and moves dishes within the form's sections without mutating them. Edits of a dish
 * go through aroundDish and edits of a section through updateSection; both copy just the section
 * concerned and pass the others on by reference. Moving a dish to another section combines the
 * two. A move that can't be made gives back the list it was given.
 */
import { isCounted, type MenuDishForm, type MenuSectionForm } from "./menuForm";

// Dishes that a change leaves alone stay the same objects, and their cards are not drawn anew.

type Sections = MenuSectionForm[];

/**
 * A null id matches no dish and gives undefined, so callers can pass the id of a dish that may not
 * be open.
 */
export const sectionOfDish = (sections: Sections, id: string | null) =>
  sections.find(({ items }) => items.some((dish) => dish.id === id));

export const findDish = (sections: Sections, id: string | null) =>
  sectionOfDish(sections, id)?.items.find((dish) => dish.id === id);

/**
 * The fields that change returns are laid over the section; the fields it omits stay as they were.
 */
export const updateSection = (
  sections: Sections,
  key: string,
  change: (section: MenuSectionForm) => Partial<MenuSectionForm>,
): Sections => sections.map((section) => (section.key === key ? { ...section, ...change(section) } : section));

function aroundDish(sections: Sections, id: string, change: (items: MenuDishForm[]) => MenuDishForm[]): Sections {
  return sections.map((section) =>
    section.items.some((dish) => dish.id === id) ? { ...section, items: change(section.items) } : section,
  );
}

export const updateDish = (
  sections: Sections,
  id: string,
  change: (dish: MenuDishForm) => Partial<MenuDishForm>,
): Sections =>
  aroundDish(sections, id, (items) => items.map((dish) => (dish.id === id ? { ...dish, ...change(dish) } : dish)));

/** Swaps two entries. */
export function moveInList<T>(list: T[], index: number, delta: number): T[] {
  // An index outside the list reads as undefined, so moving the first entry up or the last one
  // down returns the same list. In [a, b, c], index 2 with delta -1 gives [a, c, b].
  const [moved, other] = [list[index], list[index + delta]];
  if (moved === undefined || other === undefined) return list;
  return list.map((entry, place) => (place === index ? other : place === index + delta ? moved : entry));
}

export const moveDish = (sections: Sections, id: string, delta: number): Sections =>
  aroundDish(sections, id, (items) =>
    moveInList(
      items,
      items.findIndex((dish) => dish.id === id),
      delta,
    ),
  );

export const appendDish = (sections: Sections, key: string, dish: MenuDishForm): Sections =>
  updateSection(sections, key, ({ items }) => ({ items: [...items, dish] }));

const withoutDish = (sections: Sections, id: string) =>
  aroundDish(sections, id, (items) => items.filter((dish) => dish.id !== id));

export function moveDishTo(sections: Sections, id: string, key: string): Sections {
  const dish = findDish(sections, id);
  // The target must exist before the dish is taken out: with an unknown key, appendDish would find
  // no section and the dish would be lost.
  if (!dish || sectionOfDish(sections, id)?.key === key || !sections.some((section) => section.key === key))
    return sections;
  // Removal comes first. In the other order the dish would be in two sections for a moment, and
  // withoutDish would filter it out of both.
  return appendDish(withoutDish(sections, id), key, dish);
}

/** A new dish that was left without a name leaves no trace. */
export function dropEmptyNew(sections: Sections, id: string): Sections {
  // A published dish whose name was cleared is still counted, so it stays.
  const dish = findDish(sections, id);
  return dish && !isCounted(dish) ? withoutDish(sections, id) : sections;
}
