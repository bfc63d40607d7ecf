/*
 * Converts menus between the stored form and the editor's form state, in both directions. Reading
 * runs through menuForm, which joins each stored dish by id with its published counterpart;
 * writing runs through menuDraft, which trims texts, parses prices and gives null while something
 * is incomplete. The comparison of a request with the published menu makes the round trip for
 * both, so the two sides are normalised alike before sameJson sees them.
 */
import type {
  MenuDraft,
  MenuDraftDish,
  MenuEditorState,
  PublishedDish,
  SectionHours,
  StoredMenuDish,
  StoredMenuDraft,
} from "../../../core/api/content";
import { sameJson } from "../../../core/sameJson";
import { mediaPreview } from "../draftClient";
import { dishPrice, priceText } from "./prices";

export type MenuDishForm = {
  id: string;
  name: string;
  description: string;
  portion: string;
  /** Whole tenge, as typed. */
  price: string;
  /** The price that the text was made from, which may have tiyn. */
  storedPrice: number | null;
  /**
   * Set while an uploaded photo is part of the edit; null means that the dish keeps its published
   * photo or, with removePhoto, drops it.
   */
  photoMediaId: string | null;
  removePhoto: boolean;
  hasPhoto: boolean;
  preview: string | null;
  deleted: boolean;
  alcohol: boolean;
  unavailableToday: boolean;
  published: boolean;
};
export type MenuSectionForm = {
  /**
   * Made from the position at load, so the third section gets "section:2". It stays with the
   * section afterwards and is what moves and filters look up.
   */
  key: string;
  title: string;
  deleted: boolean;
  hours: SectionHours | null;
  items: MenuDishForm[];
};
export type LiveDishes = ReadonlyMap<string, PublishedDish>;

/**
 * If an id occurred twice, the later dish would win.
 */
export const liveDishes = ({ published }: Pick<MenuEditorState, "published">): LiveDishes =>
  new Map(published.sections.flatMap(({ items }) => items).map((dish) => [dish.id, dish]));

/** A dish's photo fields when it keeps the photo that guests see. */
export const livePhoto = (before: PublishedDish | undefined) => ({
  photoMediaId: null,
  removePhoto: false,
  hasPhoto: before?.has_photo ?? false,
  preview: before?.photo_preview_url ?? null,
});
export const REMOVED_PHOTO = { photoMediaId: null, removePhoto: true, hasPhoto: false, preview: null };
export const uploadedPhoto = (placeId: string, mediaId: string) => ({
  photoMediaId: mediaId,
  removePhoto: false,
  hasPhoto: true,
  preview: mediaPreview(placeId, mediaId),
});

/**
 * These marks come from the published dish even when a request's menu is being edited, and
 * draftDish doesn't send them back.
 */
export const liveMarks = (before: PublishedDish | undefined) => ({
  alcohol: before?.alcohol ?? false,
  unavailableToday: before?.unavailable_today ?? false,
  published: before !== undefined,
});

/** Forms are compared as JSON text, so every dish is made here. */
function dishForm(placeId: string, dish: StoredMenuDish, before: PublishedDish | undefined): MenuDishForm {
  // An upload outranks the removal mark: the spread below uses this value only when the stored
  // dish has no photo_media_id.
  const withoutUpload = dish.remove_photo ? REMOVED_PHOTO : livePhoto(before);
  return {
    id: dish.id,
    name: dish.name,
    description: dish.description ?? "",
    portion: dish.portion ?? "",
    price: priceText(dish.price_minor),
    storedPrice: dish.price_minor ?? null,
    ...(dish.photo_media_id ? uploadedPhoto(placeId, dish.photo_media_id) : withoutUpload),
    deleted: dish.deleted ?? false,
    ...liveMarks(before),
  };
}

/** The open request's menu, or without one the published menu. */
export function menuForm(
  placeId: string,
  state: Pick<MenuEditorState, "published">,
  requestMenu?: StoredMenuDraft | null,
): MenuSectionForm[] {
  // Built from the published menu whichever menu is shown, since the photo preview and the live
  // marks are read from there.
  const live = liveDishes(state);
  const menu: StoredMenuDraft = requestMenu ?? state.published;
  return menu.sections.map(({ title, deleted, hours, items }, position) => ({
    key: `section:${position}`,
    title,
    deleted: deleted ?? false,
    hours: hours ? { opens: hours.opens, closes: hours.closes } : null,
    items: (items ?? []).map((dish) => dishForm(placeId, dish, live.get(dish.id))),
  }));
}

/**
 * Keeps the hexadecimal digits, in lower case, cut or padded to exactly 16 characters: "AB-12"
 * becomes "ab12" followed by twelve zeros.
 */
export const newDishId = (hexadecimal: string): string =>
  hexadecimal
    .replace(/[^\da-f]/gi, "")
    .toLowerCase()
    .slice(0, 16)
    .padEnd(16, "0");

/**
 * The empty place id goes unused, because a dish without photo_media_id doesn't reach
 * uploadedPhoto.
 */
export const newDishForm = (id: string): MenuDishForm => dishForm("", { id, name: "" }, undefined);

/**
 * Returns a list of one dish, or an empty list for a dish that can't be sent, so that flatMap in
 * menuDraft leaves it out and the shorter list gives the fault away.
 */
function draftDish(dish: MenuDishForm): MenuDraftDish[] {
  // An untouched price keeps its tiyn: 150050 is shown as "1501" and still goes out as 150050. A
  // null price is valid and means that there is none.
  const price = dishPrice(dish);
  const name = dish.name.trim();
  if (price === "invalid" || !name) return [];
  return [
    {
      id: dish.id,
      name,
      description: dish.description.trim() || null,
      portion: dish.portion.trim() || null,
      price_minor: price,
      photo_media_id: dish.photoMediaId,
      remove_photo: dish.removePhoto,
      deleted: dish.deleted,
    },
  ];
}

/** Null while the form can't be sent; what is marked as deleted must be in order too. */
export function menuDraft(form: readonly MenuSectionForm[]): MenuDraft | null {
  const sections = form.map(({ title, deleted, hours, items }) => ({
    title: title.trim(),
    deleted,
    hours,
    items: items.flatMap(draftDish),
  }));
  // The positions match because map kept the order. With three dishes in the form and one of them
  // nameless, two remain here, and the whole draft is refused rather than sent without that dish.
  const whole = sections.every(({ title, items }, position) => title && items.length === form[position]?.items.length);
  // At least one dish is required, though one marked as deleted is enough.
  return whole && sections.some(({ items }) => items.length > 0) ? { sections } : null;
}

export type StoredMenus = Pick<MenuEditorState, "published" | "request">;

/** The menu that the backend holds, as a draft. */
export const storedMenu = (state: StoredMenus): MenuDraft | null => menuDraft(menuForm("", state, state.request?.menu));

/**
 * Reduces a draft to what is compared as the offer. Descriptions, photos and anything marked as
 * deleted are left out, and a null draft counts as an empty menu.
 */
const onSale = (menu: MenuDraft | null) =>
  (menu?.sections ?? [])
    .filter(({ deleted }) => !deleted)
    .map(({ title, hours, items }) => ({
      title,
      hours,
      items: items
        .filter(({ deleted }) => !deleted)
        .map(({ id, name, portion, price_minor }) => ({ id, name, portion, price_minor })),
    }));

/** The open request changes what guests can order, and not only how it is shown. */
export const changesOffer = (state: StoredMenus): boolean =>
  !sameJson(onSale(storedMenu(state)), onSale(storedMenu({ ...state, request: null })));

/** Photos and the deleted mark don't count. */
export function dishChanged(dish: MenuDishForm, before: PublishedDish | undefined): boolean {
  // A dish without a published version is new, not changed.
  if (!before) return false;
  return (
    dish.name.trim() !== before.name ||
    dish.description.trim() !== (before.description ?? "") ||
    dish.portion.trim() !== (before.portion ?? "") ||
    dishPrice(dish) !== (before.price_minor ?? null)
  );
}

/** A new dish counts once it has a name. */
export const isCounted = ({ published, name }: MenuDishForm): boolean => published || name.trim() !== "";

/**
 * Dishes marked as deleted are counted too.
 */
export const countedDishes = (sections: readonly MenuSectionForm[]): number =>
  sections.flatMap(({ items }) => items).filter(isCounted).length;
