/*
 * Turns the backend's sparse answers into the full shapes the editors' types promise, so that
 * screens can map over lists without checks. Menus, publications, history and profiles each have
 * an entry point, and the menu ones share the helpers for dishes and summaries. The functions
 * return new objects and leave the answer itself unchanged.
 */
import type { Sparse } from "../../core/api/common";
import type {
  MenuChangeSummary,
  MenuEditorState,
  MenuHistoryEntry,
  MenuPublication,
  ProfileEditorState,
} from "../../core/api/content";

// The backend may leave out an empty list, or send null for it: the editors see an empty one.

type Sections<Dish, Section extends { items?: Dish[] | null }> = { sections?: Section[] | null };

/**
 * Returns only `sections`, so a caller that needs the menu's other fields must spread them first
 * and this result after them.
 */
const withDishes = <Dish, Section extends { items?: Dish[] | null }>({ sections }: Sections<Dish, Section>) => ({
  sections: (sections ?? []).map((section) => ({ ...section, items: section.items ?? [] })),
});

/**
 * A missing menu stays missing, as it isn't the same as a menu with no sections.
 */
const completeRequest = <Request extends Sparse<NonNullable<MenuEditorState["discarded"]>>>(request: Request) => ({
  ...request,
  menu: request.menu && withDishes(request.menu),
  stale_fields: request.stale_fields ?? [],
});

/**
 * The defaults come after the spread; before it, a null from the backend would overwrite them.
 */
const completeSummary = (changes: Sparse<MenuChangeSummary>): MenuChangeSummary => ({
  ...changes,
  hours_changes: changes.hours_changes ?? [],
  price_changes: changes.price_changes ?? [],
});

/**
 * No request stays no request, and likewise for `discarded`. Inside a request a missing summary
 * becomes null.
 */
export function completeMenu(state: Sparse<MenuEditorState>): MenuEditorState {
  const { published, request, discarded } = state;
  const summary = request?.menu_summary;
  return {
    ...state,
    published: { ...published, ...withDishes(published) },
    request: request && { ...completeRequest(request), menu_summary: summary ? completeSummary(summary) : null },
    discarded: discarded && completeRequest(discarded),
    branches: state.branches ?? [],
  };
}

/**
 * The menu here is a whole editor state, so it goes through completeMenu; absent changes stay
 * absent.
 */
export const completePublication = ({ menu, changes, ...answer }: Sparse<MenuPublication>): MenuPublication => ({
  ...answer,
  menu: completeMenu(menu),
  changes: changes && completeSummary(changes),
});

export const completeHistory = ({ entries }: Sparse<{ entries: MenuHistoryEntry[] }>) =>
  (entries ?? []).map(
    (entry): MenuHistoryEntry => ({ ...entry, changes: entry.changes && completeSummary(entry.changes) }),
  );

/**
 * Only the published lists and the request's `stale_fields` are filled in. The profile inside a
 * request is passed on as it came.
 */
export const completeProfile = (state: Sparse<ProfileEditorState>): ProfileEditorState => ({
  ...state,
  published: {
    ...state.published,
    cuisines: state.published.cuisines ?? [],
    features: state.published.features ?? [],
    photos: state.published.photos ?? [],
  },
  request: state.request && { ...state.request, stale_fields: state.request.stale_fields ?? [] },
});
