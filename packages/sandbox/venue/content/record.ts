import type { Day, Uuid } from "../../../client/core/api/common";
import type {
  MenuChangeSummary,
  MenuDraft,
  MenuSource,
  ProfilePatch,
  PublishedDish,
  PublishedProfile,
  SectionHours,
} from "../../../client/core/api/content";

/** What the venues show to guests, and the changes on their way there. Types only: `world.ts` imports this file. */
export type ContentRecord = {
  /** By venue; made when first asked for, so read them through `cardOf`. */
  cards: Map<Uuid, StoredCard>;
  /** By brand, which is the venues' name; read them through `menuOf`. */
  menus: Map<string, StoredMenu>;
  /** "venue dish": the day for which the dish is sold out there. */
  soldOut: Map<string, Day>;
  /** Oldest first. */
  requests: ContentRequest[];
  media: Map<string, StoredMedia>;
};

export type StoredCard = Omit<PublishedProfile, "photos"> & {
  booking_enabled: boolean;
  /** Without a media id the sandbox draws the photo. */
  photos: { index: number; visible: boolean; media_id: string | null }[];
};

export type DishLook =
  | "meat"
  | "sliced"
  | "rice"
  | "dumplings"
  | "noodles"
  | "soup"
  | "broth"
  | "salad"
  | "beets"
  | "skewers"
  | "fish"
  | "eggs"
  | "bread"
  | "buns"
  | "cake"
  | "tea"
  | "coffee"
  | "juice"
  | "milk"
  | "wine";
export type StoredDish = Omit<PublishedDish, "has_photo" | "photo_preview_url" | "unavailable_today"> & {
  photo: { drawn: DishLook } | { media_id: string } | null;
};
export type StoredSection = { title: string; deleted: boolean; hours: SectionHours | null; items: StoredDish[] };
/** A publication puts a new record in place of the old one: none is ever changed. */
export type StoredMenu = {
  revision: number | null;
  checked_at: Day | null;
  source_kind: MenuSource | null;
  sections: StoredSection[];
};

export type StoredMedia = { place_id: Uuid; type: string; bytes: Uint8Array<ArrayBuffer> };

type RequestBase = {
  id: Uuid;
  /** The venue at which it was written; a menu request holds for the whole brand. */
  place_id: Uuid;
  status: "draft" | "submitted" | "published" | "rejected" | "discarded";
  version: number;
  author_name: string;
  submitted_at: number | null;
  decided_at: number | null;
  note: string | null;
};
export type CardRequest = RequestBase & {
  kind: "profile";
  profile: ProfilePatch;
  /** The published card when the draft began. */
  base: StoredCard;
};
export type MenuRequest = RequestBase & {
  kind: "menu";
  menu: MenuDraft;
  /** The published menu when the draft began. */
  base: StoredMenu;
  publication: {
    revision: number;
    self_published: boolean;
    changes: MenuChangeSummary;
    rolled_back_at: number | null;
  } | null;
};
export type ContentRequest = CardRequest | MenuRequest;
