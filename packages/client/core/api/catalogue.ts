import type { PlaceProfile } from "./profile";

export type CuisineCode =
  | "kazakh"
  | "uyghur"
  | "uzbek"
  | "central_asian"
  | "russian"
  | "european"
  | "italian"
  | "french"
  | "spanish"
  | "greek"
  | "german"
  | "georgian"
  | "mediterranean"
  | "turkish"
  | "asian"
  | "pan_asian"
  | "japanese"
  | "chinese"
  | "korean"
  | "thai"
  | "indian"
  | "american"
  | "steakhouse"
  | "seafood"
  | "burgers"
  | "grill"
  | "street_food"
  | "chefs";
export type CuisineCounts = { cuisines?: { cuisine: CuisineCode; places: number }[] };
export type PublicPlace = {
  id: string;
  name: string;
  address: string;
  district?: string | null; // a code or a label
} & PlaceProfile;
export type PublicPlacePage = { items?: PublicPlace[] };
