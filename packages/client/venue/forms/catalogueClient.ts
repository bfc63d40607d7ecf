import type { CuisineCounts, PublicPlace, PublicPlacePage } from "../../core/api/catalogue";
import { apiRequest } from "../../core/http/apiRequest";

const PLACES = "/api/v1/places";

export type PlaceListQuery = {
  occasion?: string;
  bands?: readonly number[];
  district?: string;
  lat?: number;
  lng?: number;
  radiusM?: number;
  order?: string;
  cursor?: string;
  q?: string;
  cuisine?: string;
  features?: readonly string[];
  bookingOnly?: boolean;
  terraceOnly?: boolean;
  minRating?: number;
  limit?: number;
};

type Value = string | number | boolean | undefined;

/** In the order given. A list repeats its name; an empty text and false are left out, a zero is not. */
function withQuery(path: string, parameters: Record<string, Value | readonly Value[]>): string {
  const query = new URLSearchParams();
  for (const [name, values] of Object.entries(parameters)) {
    for (const value of [values].flat()) {
      if (value || value === 0) query.append(name, String(value));
    }
  }
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}

export function listPlaces(query: PlaceListQuery = {}, signal?: AbortSignal): Promise<PublicPlacePage> {
  const path = withQuery(PLACES, {
    occasion: query.occasion,
    bands: query.bands,
    district: query.district,
    lat: query.lat,
    lng: query.lng,
    radius_m: query.radiusM,
    order: query.order,
    cursor: query.cursor,
    q: query.q,
    cuisine: query.cuisine,
    features: query.features,
    booking_only: query.bookingOnly,
    terrace_only: query.terraceOnly,
    min_rating: query.minRating,
    limit: query.limit ?? 20,
  });
  return apiRequest(path, { signal });
}

const placePath = (placeId: string) => `${PLACES}/${encodeURIComponent(placeId)}`;

export const getPlace = (placeId: string, signal?: AbortSignal): Promise<PublicPlace> =>
  apiRequest(placePath(placeId), { signal });

export const getPlaceBranches = (placeId: string, signal?: AbortSignal): Promise<PublicPlacePage> =>
  apiRequest(`${placePath(placeId)}/branches`, { signal });

export const getSimilarPlaces = (placeId: string, limit = 6, signal?: AbortSignal): Promise<PublicPlacePage> =>
  apiRequest(withQuery(`${placePath(placeId)}/similar`, { limit }), { signal });

export const getOccasionCounts = ({ district, cuisine }: PlaceListQuery = {}, signal?: AbortSignal): Promise<unknown> =>
  apiRequest(withQuery(`${PLACES}/occasion-counts`, { district, cuisine }), { signal });

export const getCuisineCounts = (
  { occasion, bands, district }: PlaceListQuery = {},
  signal?: AbortSignal,
): Promise<CuisineCounts> =>
  apiRequest(withQuery(`${PLACES}/cuisine-counts`, { occasion, bands, district }), { signal });
