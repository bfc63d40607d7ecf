/*
 * Holds the editor's model of a photo and the pure operations on a list of them. Stored and
 * published references are turned into ProfilePhoto objects, which the editor reorders and hides,
 * and draftPhotos turns them back into references for the patch. The functions leave their input
 * untouched, and a refused move or showing returns the same array.
 */
import type { ProfilePhotoRef, PublishedProfile, StoredPhotoRef } from "../../../core/api/content";
import { placePath } from "../../../core/b2b/accountRequest";
import { mediaPreview } from "../draftClient";

export type ProfilePhoto = {
  /**
   * The prefix tells uploads from published photos. A published photo gets the same key from
   * either source, which is how lists from both can be merged.
   */
  key: string;
  /** A published photo has an index, an uploaded one a media id. */
  index: number | null;
  mediaId: string | null;
  visible: boolean;
  preview: string | null;
  fresh: boolean;
};

/**
 * A media id takes precedence over an index, and a reference without a visible flag counts as
 * visible.
 */
export function storedPhoto(placeId: string, { media_id, index = null, visible }: StoredPhotoRef): ProfilePhoto {
  return media_id
    ? {
        key: `media:${media_id}`,
        index: null,
        mediaId: media_id,
        visible: visible ?? true,
        preview: mediaPreview(placeId, media_id),
        fresh: true,
      }
    : {
        key: `index:${index}`,
        index,
        mediaId: null,
        visible: visible ?? true,
        preview: `${placePath(placeId)}/photos/${index}`,
        fresh: false,
      };
}

export const publishedPhotos = ({ photos }: Partial<PublishedProfile>): ProfilePhoto[] =>
  (photos ?? []).map(({ index, visible, preview_url }) => ({
    key: `index:${index}`,
    index,
    mediaId: null,
    visible,
    preview: preview_url ?? null,
    fresh: false,
  }));

export const draftPhotos = (photos: ProfilePhoto[]): ProfilePhotoRef[] =>
  photos.flatMap(({ mediaId, index, visible }): ProfilePhotoRef[] => {
    if (mediaId) return [{ media_id: mediaId, visible }];
    // Tested against null because 0 is a valid index. A photo with neither id is dropped.
    return index === null ? [] : [{ index, visible }];
  });

export const visiblePhotos = (photos: ProfilePhoto[]): number => photos.filter(({ visible }) => visible).length;

export function movePhoto(photos: ProfilePhoto[], key: string, where: "cover" | "up" | "down"): ProfilePhoto[] {
  const from = photos.findIndex((photo) => photo.key === key);
  const to = { cover: 0, up: from - 1, down: from + 1 }[where];
  const moved = photos[from];
  // An unknown key gives from -1 and so no photo, which also catches "cover" and "down", whose
  // target would be 0.
  if (!moved || to === from || to < 0 || to >= photos.length) return photos;
  const others = photos.filter((photo) => photo !== moved);
  // The target counts in the list without the moved photo: in 0, 1, 2, moving 2 up gives target 1,
  // and [0] + 2 + [1] is 0, 2, 1.
  return [...others.slice(0, to), moved, ...others.slice(to)];
}

export function setPhotoVisible(
  photos: ProfilePhoto[],
  key: string,
  visible: boolean,
  maximum: number,
): ProfilePhoto[] {
  // The limit stops showing but not hiding, so a list already above it can still be brought down.
  if (visible && visiblePhotos(photos) >= maximum) return photos;
  return photos.map((photo) => (photo.key === key ? { ...photo, visible } : photo));
}
