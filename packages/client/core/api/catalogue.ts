/*
 * Shapes of the public catalogue: a place joins its identity with its profile, and lists may be
 * missing.
 */
import type { CuisineCode } from "./content";
import type { PlaceProfile } from "./profile";

export type CuisineCounts = { cuisines?: { cuisine: CuisineCode; places: number }[] };
export type PublicPlace = {
  id: string;
  name: string;
  address: string;
  district?: string | null; // a code or a label
} & PlaceProfile;
export type PublicPlacePage = { items?: PublicPlace[] };
