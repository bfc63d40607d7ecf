/*
 * Carries the requests about a venue's outside POS: its connection, table names, dispatch options
 * and the operations of a booking. A call builds its path on posPath and goes out through `read`
 * or `write`, which hand the account's token to accountRequest. Answers typed as Sparse may lack
 * fields, so those with lists pass a completer before the caller gets them. A failed request skips
 * the completer and rejects to the caller.
 */
import type { Sparse } from "../../core/api/common";
import type {
  PosConnection,
  PosConnectionPayload,
  PosDispatchOptions,
  PosInspection,
  PosOperations,
  PosResolutionRequest,
  PosTableLabels,
  PosTableNames,
} from "../../core/api/pos";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { completeComposition, completeDishes } from "../../core/b2b/completeBooking";

type Token = string | null;

const posPath = (placeId: string) => `${placePath(placeId)}/pos`;

/**
 * Encoding keeps an id within its own path segment: "a/b" becomes "a%2Fb". The venue's id is left
 * to placePath.
 */
const operationsPath = (placeId: string, bookingId: string) =>
  `${posPath(placeId)}/bookings/${encodeURIComponent(bookingId)}/operations`;

const operationPath = (placeId: string, bookingId: string, operationId: string) =>
  `${operationsPath(placeId, bookingId)}/${encodeURIComponent(operationId)}`;

/**
 * The type argument is the caller's word for what the path answers; nothing is checked against it
 * here.
 */
const read = <T>(token: Token, path: string, signal?: AbortSignal): Promise<Sparse<T>> =>
  accountRequest(token, path, { signal });

/**
 * `body` stays undefined for requests that carry nothing, such as a deletion or a recheck.
 */
const write = <T>(
  method: "POST" | "PUT" | "DELETE",
  token: Token,
  path: string,
  body?: object,
  signal?: AbortSignal,
): Promise<Sparse<T>> => accountRequest(token, path, { method, body, signal });

/**
 * The list comes after the spread, or a null from the answer would overwrite the empty list.
 */
const completeTables = (list: Sparse<PosTableLabels>): PosTableLabels => ({ ...list, tables: list.tables ?? [] });

/**
 * order_defaults may still be missing afterwards; the picker allows for that.
 */
const completeOptions = (options: Sparse<PosDispatchOptions>): PosDispatchOptions => ({
  ...options,
  table_ids: options.table_ids ?? [],
  table_codes: options.table_codes ?? [],
  tables: options.tables ?? [],
});

/**
 * Passes on the items alone and drops whatever else the answer holds.
 */
const completeOperations = ({ items }: Sparse<PosOperations>): PosOperations => ({ items: items ?? [] });

/**
 * A missing report stays missing, and so does a missing composition within a report, so callers
 * must check for both. The items of a report always go through completeDishes.
 */
const completeInspection = ({ can_check, report }: Sparse<PosInspection>): PosInspection => ({
  can_check,
  report: report && {
    ...report,
    composition: report.composition && completeComposition(report.composition),
    items: completeDishes(report.items),
  },
});

/**
 * The connection goes to the caller as it came, without a completer.
 */
export const getPosConnection = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosConnection> =>
  read(token, posPath(placeId), signal);

export const savePosConnection = (
  placeId: string,
  token: Token,
  connection: PosConnectionPayload,
  signal?: AbortSignal,
): Promise<PosConnection> => write("PUT", token, posPath(placeId), connection, signal);

/**
 * The undefined holds the place of the body, so that the signal lands in its own parameter.
 */
export const deletePosConnection = (placeId: string, token: Token, signal?: AbortSignal): Promise<void> =>
  write("DELETE", token, posPath(placeId), undefined, signal);

export const getPosTables = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosTableLabels> =>
  read<PosTableLabels>(token, `${posPath(placeId)}/tables`, signal).then(completeTables);

/**
 * Uses the path and the completer of getPosTables, so the answer to saving has the same shape as a
 * read.
 */
export const savePosTableLabels = (
  placeId: string,
  token: Token,
  names: PosTableNames,
  signal?: AbortSignal,
): Promise<PosTableLabels> =>
  write<PosTableLabels>("PUT", token, `${posPath(placeId)}/tables`, names, signal).then(completeTables);

export const getPosDispatchOptions = (
  placeId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosDispatchOptions> =>
  read<PosDispatchOptions>(token, `${posPath(placeId)}/dispatch-options`, signal).then(completeOptions);

export const getPosOperations = (
  placeId: string,
  bookingId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosOperations> =>
  read<PosOperations>(token, operationsPath(placeId, bookingId), signal).then(completeOperations);

/**
 * Answers in the shape of getPosOperations, not with the one operation. It takes no signal, so a
 * caller cannot abort it once sent; the same goes for resolvePosOperation.
 */
export const recheckPosOperation = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
): Promise<PosOperations> =>
  write<PosOperations>("POST", token, `${operationPath(placeId, bookingId, operationId)}/recheck`).then(
    completeOperations,
  );

export const resolvePosOperation = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  resolution: PosResolutionRequest,
): Promise<PosOperations> =>
  write<PosOperations>("POST", token, `${operationPath(placeId, bookingId, operationId)}/resolve`, resolution).then(
    completeOperations,
  );

export const getPosInspection = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosInspection> =>
  read<PosInspection>(token, `${operationPath(placeId, bookingId, operationId)}/inspection`, signal).then(
    completeInspection,
  );

/**
 * Posts to the path that getPosInspection reads, and completes the answer in the same way.
 */
export const inspectPosOrder = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosInspection> =>
  write<PosInspection>(
    "POST",
    token,
    `${operationPath(placeId, bookingId, operationId)}/inspection`,
    undefined,
    signal,
  ).then(completeInspection);
