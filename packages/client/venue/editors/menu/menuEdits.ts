import type { MenuEditorState } from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { type LiveDishes, liveMarks, type MenuSectionForm, menuDraft, type StoredMenus } from "./menuForm";
import { dishPrice, priceSuspicious } from "./prices";

export type MenuEdits = {
  edited: MenuSectionForm[];
  /** The published revision on which they began. */
  editedOn: number | null;
  /** The server's state on which they rest, see `revisionKey`. */
  base: string;
};

export const liveRevision = ({ published }: StoredMenus): number | null => published.revision ?? null;

/** Every request counts its versions from 1. */
export const revisionKey = (state: StoredMenus): string =>
  [liveRevision(state) ?? "", state.request?.id ?? "", state.request?.version ?? 0].join("|");

/** The edits as they rest on `answer`. `publishedFrom`: the state from which the user's own publication led there. */
export const restingOn = (
  answer: MenuEditorState,
  edits: MenuEdits,
  publishedFrom: MenuEditorState | null,
): MenuEdits => ({
  ...edits,
  base: revisionKey(answer),
  editedOn: publishedFrom && edits.editedOn === liveRevision(publishedFrom) ? liveRevision(answer) : edits.editedOn,
});

export const hasSuspiciousPrice = ({ request }: MenuEditorState): boolean =>
  request?.status === "draft" && (request.menu_summary?.price_changes.some(({ suspicious }) => suspicious) ?? false);

export const hasSuspiciousEdit = (sections: MenuSectionForm[], live: LiveDishes): boolean =>
  sections
    .flatMap(({ items }) => items)
    .some((dish) => {
      const price = dishPrice(dish);
      return price !== "invalid" && priceSuspicious(live.get(dish.id)?.price_minor, price);
    });

/** What is left once `sent` has been stored: the edits made since, if any. They may be half done, like a dish without a name. */
export function editsAfterSending(edits: MenuEdits | null, sent: MenuSectionForm[]): MenuEdits | null {
  const draft = edits && menuDraft(edits.edited);
  return edits?.edited === sent || (draft && sameJson(draft, menuDraft(sent))) ? null : edits;
}

/** What is sold out and what guests see comes from the backend, also while the dish is being edited. */
export function withLiveMarks(sections: MenuSectionForm[], live: LiveDishes): MenuSectionForm[] {
  return sections.map((section) => ({
    ...section,
    items: section.items.map((dish) => {
      const { alcohol, unavailableToday, published } = dish;
      const marks = liveMarks(live.get(dish.id));
      return sameJson(marks, { alcohol, unavailableToday, published }) ? dish : { ...dish, ...marks };
    }),
  }));
}

/** The state in which the dishes that `marks` names are sold out, or not, as it says. */
export function withSoldOut(
  state: MenuEditorState,
  marks: ReadonlyMap<string, { unavailable_today: boolean }>,
): MenuEditorState {
  const sections = state.published.sections.map((section) => ({
    ...section,
    items: section.items.map((dish) => ({
      ...dish,
      unavailable_today: (marks.get(dish.id) ?? dish).unavailable_today,
    })),
  }));
  return { ...state, published: { ...state.published, sections } };
}

export type SectionName = Pick<MenuSectionForm, "key" | "title">;

export const sectionNames = (sections: MenuSectionForm[]): SectionName[] =>
  sections.map(({ key, title }) => ({ key, title: title.trim() }));

/**
 * Sections have no id, and a form from the backend names them by position. Here they take over the keys of those that
 * were on the screen, so that the filter and an open form stay with their section through a save.
 */
export function withKeysOf(sections: MenuSectionForm[], shown: readonly SectionName[]): MenuSectionForm[] {
  const free = [...shown];
  return sections.map((section) => {
    const place = free.findIndex(({ title }) => title === section.title.trim());
    const [earlier] = place < 0 ? [] : free.splice(place, 1);
    let key = section.key;
    while (shown.some((other) => other.key === key)) key += "+";
    return { ...section, key: earlier?.key ?? key };
  });
}
