/*
 * Answers requests for pictures, either with an uploaded file or with one drawn on the spot. Sizes
 * matter for drawn pictures alone and are checked before any drawing starts. What can't be served
 * is thrown as a Refusal: 404 for an unknown picture, 422 for a bad size.
 */
import { Refusal } from "../../Refusal";
import type { Place, World } from "../../world";
import { cardOf } from "../content/cards";
import { dishPicture, isDishLook } from "./dishPicture";
import { placePicture } from "./placePicture";

/** Drawing holds up every other call, so a drawn picture has the shape asked for, but no longer side than this. */
const LONGEST_DRAWN = 640;

function side(asked: string | null): number {
  // No size means 480. An empty text becomes 0 and a word NaN, and both are refused, as is 12.5.
  const pixels = Number(asked ?? 480);
  if (!Number.isInteger(pixels) || pixels < 1 || pixels > 1440) {
    throw new Refusal(422, "VALIDATION_ERROR", "Width and height go from 1 to 1440.");
  }
  return pixels;
}

const picture = (bytes: Uint8Array<ArrayBuffer>, type: string) =>
  new Response(bytes, { headers: { "Content-Type": type, "Cache-Control": "private, max-age=3600" } });

function drawn(query: URLSearchParams, draw: (width: number, height: number) => Uint8Array<ArrayBuffer>): Response {
  const [width, height] = [side(query.get("width")), side(query.get("height"))];
  // 1440 by 960 is drawn as 640 by 427. Sizes within the limit keep a scale of 1, and rounding up
  // keeps a very thin side at 1 pixel or more.
  const scale = Math.min(1, LONGEST_DRAWN / Math.max(width, height));
  return picture(draw(Math.ceil(width * scale), Math.ceil(height * scale)), "image/png");
}

const missing = () => new Refusal(404, "NOT_FOUND", "No such picture.");

/** As it came, whatever size is asked for. */
export function uploadedPhoto(world: World, id: string): Response {
  const media = world.content.media.get(id);
  if (!media) throw missing();
  return picture(media.bytes, media.type);
}

export function cardPhoto(world: World, place: Place, index: string, query: URLSearchParams): Response {
  // Compared as text, so "01" doesn't find photo 1.
  const photo = cardOf(world, place).photos.find((each) => String(each.index) === index);
  if (!photo) throw missing();
  // An uploaded photo leaves before the query is read, so a bad size isn't refused here.
  if (photo.media_id) return uploadedPhoto(world, photo.media_id);
  return drawn(query, (width, height) => placePicture(place.name, photo.index, width, height));
}

export function dishPhoto(look: string, dishId: string, query: URLSearchParams): Response {
  if (!isDishLook(look)) throw missing();
  return drawn(query, (width, height) => dishPicture(look, dishId, width, height));
}
