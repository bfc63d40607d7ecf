/*
 * Reads the public venue catalogue: the filtered list, one venue with its branches and similar
 * venues, and the counts for the filters. The functions build an address under one base path and
 * hand it to `apiRequest` with the caller's abort signal. Filters that are not set go to
 * `withQuery` as undefined and stay out of the address.
 */
import type { CuisineCounts, PublicPlace, PublicPlacePage } from "../../core/api/catalogue";
import { apiRequest } from "../../core/http/apiRequest";
import { withQuery } from "../../core/http/withQuery";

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

export function listPlaces(query: PlaceListQuery = {}, signal?: AbortSignal): Promise<PublicPlacePage> {
  // The order written here is the order in the address: a caller's `{ limit: 6, q }` still gives
  // `q` first.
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

/**
 * Encoding keeps an id to one path segment: "a/b" becomes "a%2Fb".
 */
const placePath = (placeId: string) => `${PLACES}/${encodeURIComponent(placeId)}`;

export const getPlace = (placeId: string, signal?: AbortSignal): Promise<PublicPlace> =>
  apiRequest(placePath(placeId), { signal });

export const getPlaceBranches = (placeId: string, signal?: AbortSignal): Promise<PublicPlacePage> =>
  apiRequest(`${placePath(placeId)}/branches`, { signal });

export const getSimilarPlaces = (placeId: string, limit = 6, signal?: AbortSignal): Promise<PublicPlacePage> =>
  apiRequest(withQuery(`${placePath(placeId)}/similar`, { limit }), { signal });

/**
 * The chosen occasion is not sent, so it cannot narrow the counts. The result is `unknown`: a
 * caller has to check its shape before use.
 */
export const getOccasionCounts = ({ district, cuisine }: PlaceListQuery = {}, signal?: AbortSignal): Promise<unknown> =>
  apiRequest(withQuery(`${PLACES}/occasion-counts`, { district, cuisine }), { signal });

/**
 * Leaves out the cuisine in the same way, but keeps the bands.
 */
export const getCuisineCounts = (
  { occasion, bands, district }: PlaceListQuery = {},
  signal?: AbortSignal,
): Promise<CuisineCounts> =>
  apiRequest(withQuery(`${PLACES}/cuisine-counts`, { occasion, bands, district }), { signal });
