/*
 * Turns a stored content request, for a venue's card or for its menu, into the short line and the
 * full detail that staff read. The detail starts with the line and then adds one of two bodies,
 * chosen by the request's kind. Both bodies carry the same keys, with an empty list or null where
 * a key doesn't apply, so a reader needs no branch of its own. Nothing here writes to the world or
 * to the request.
 */
import { cuisineName, isCuisine } from "../../../client/venue/vocabulary/cuisines";
import { CARD_FIELDS } from "../../../client/venue/vocabulary/profileFields";
import { instantOrNull } from "../../instant";
import type { World } from "../../world";
import { type DishChange, dishChanges, menuChanges, sectionsOf } from "./menuChanges";
import type { CardRequest, ContentRequest, MenuRequest } from "./record";
import { isOpen, placeOfRequest, staleFields } from "./requests";

// A request as the service's staff see it.

const changedFields = ({ profile }: CardRequest) => CARD_FIELDS.filter((field) => profile[field] !== undefined);

export function contentLine(world: World, request: ContentRequest) {
  const { id, kind, status, author_name, submitted_at } = request;
  const { name, branch_title = null } = placeOfRequest(world, request);
  const fields = request.kind === "menu" ? ["menu" as const] : changedFields(request);
  return {
    id,
    place_name: name,
    branch_title,
    kind,
    status,
    author_name,
    submitted_at: instantOrNull(submitted_at),
    fields,
  };
}

/**
 * isOpen gates the comparison with what is published, so a decided request gets an empty stale
 * list whatever has changed since.
 */
export function contentDetail(world: World, request: ContentRequest) {
  return {
    line: contentLine(world, request),
    place_id: request.place_id,
    note: request.note,
    stale: isOpen(request) ? staleFields(world, request) : [],
    ...(request.kind === "menu" ? menuDetail(request) : cardDetail(request)),
  };
}

const FEATURES: Record<string, string> = {
  terrace: "Терраса",
  veranda: "Веранда",
  "live music": "Живая музыка",
  parking: "Парковка",
  wifi: "Wi-Fi",
  "kids area": "Детская зона",
};

/**
 * Cuisines are tried first, then features. A text that is neither comes back unchanged.
 */
const codeText = (code: string) => (isCuisine(code) ? cuisineName(code, "ru") : (FEATURES[code] ?? code));

/**
 * Null, undefined and an empty string all become null.
 */
function valueText(value: string | (string | { visible: boolean })[] | null | undefined): string | null {
  if (!Array.isArray(value)) return value || null;
  const photos = value.filter((each) => typeof each !== "string");
  // An empty list lands here too and joins to an empty text, hence null: removing the last photo
  // shows no value, not a count of 0. Three photos with two visible give "3 фото, видно 2".
  if (photos.length === 0)
    return (
      value
        .filter((each) => typeof each === "string")
        .map(codeText)
        .join(", ") || null
    );
  return `${photos.length} фото, видно ${photos.filter(({ visible }) => visible).length}`;
}

function cardDetail(request: CardRequest) {
  const { profile, base } = request;
  // A photo with a media_id key counts as new; the others drop out.
  const new_photos = (profile.photos ?? []).flatMap((photo) =>
    "media_id" in photo ? { media_id: photo.media_id } : [],
  );
  return {
    changes: changedFields(request).map((field) => ({
      field,
      before: valueText(base[field]),
      after: valueText(profile[field]),
    })),
    new_photos,
    menu: null,
    photo_lines: new_photos.map((_, index) => `Новое фото ${index + 1}: формат и размер подходят`),
    menu_lines: [],
    menu_alcohol: [],
  };
}

const WORDS = { added: "Новое", changed: "Изменено", moved: "Перенесено", deleted: "Удалено", restored: "Возвращено" };
/**
 * Amounts are in hundredths: 50000 gives 500 ₸. Zero is a price; null is the lack of one.
 */
const price = (minor: number | null) => (minor === null ? "без цены" : `${(minor / 100).toLocaleString("ru-RU")} ₸`);

function dishLine({ what, dish, before }: DishChange): string {
  const edited = what === "changed" || what === "added";
  // With no earlier dish, before?.price_minor is undefined and differs even from null, so a new
  // dish without a price still says so. Its description is compared with null instead, so a
  // missing one adds nothing.
  const details = [
    before && before.name !== dish.name && `было «${before.name}»`,
    before?.price_minor !== dish.price_minor &&
      `${before ? `${price(before.price_minor)} → ` : ""}${price(dish.price_minor)}`,
    (before?.description ?? null) !== dish.description && `описание: ${dish.description ?? "убрано"}`,
  ].filter((detail) => edited && detail);
  return [`${WORDS[what]}: ${dish.name}`, ...details].join(" · ");
}

function menuDetail({ menu, base }: MenuRequest) {
  const sections = sectionsOf(menu, base);
  const { added, changed, moved, deleted, restored } = menuChanges(base.sections, sections);
  const changes = dishChanges(base.sections, sections);
  // Both photo lists below are made from this one, so their entries match by position.
  const withPhoto = menu.sections
    .flatMap(({ items }) => items)
    .flatMap(({ name, photo_media_id }) => (photo_media_id ? { name, media_id: photo_media_id } : []));
  // Of the dishes flagged as alcohol, just the added ones are named; a changed one isn't.
  return {
    changes: [],
    new_photos: withPhoto.map(({ media_id }) => ({ media_id })),
    menu: { added, changed, moved, deleted, restored },
    photo_lines: withPhoto.map(({ name }) => `Новое фото: ${name}`),
    menu_lines: changes.map(dishLine),
    menu_alcohol: changes.filter(({ what, dish }) => what === "added" && dish.alcohol).map(({ dish }) => dish.name),
  };
}
