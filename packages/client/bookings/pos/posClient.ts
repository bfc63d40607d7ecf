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

type Token = string | null;

const posPath = (placeId: string) => `${placePath(placeId)}/pos`;

const operationsPath = (placeId: string, bookingId: string) =>
  `${posPath(placeId)}/bookings/${encodeURIComponent(bookingId)}/operations`;

const operationPath = (placeId: string, bookingId: string, operationId: string) =>
  `${operationsPath(placeId, bookingId)}/${encodeURIComponent(operationId)}`;

const read = <T>(token: Token, path: string, signal?: AbortSignal): Promise<T> =>
  accountRequest(token, path, { signal });

const write = <T>(
  method: "POST" | "PUT" | "DELETE",
  token: Token,
  path: string,
  body?: object,
  signal?: AbortSignal,
): Promise<T> => accountRequest(token, path, { method, body, signal });

export const getPosConnection = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosConnection> =>
  read(token, posPath(placeId), signal);

export const savePosConnection = (
  placeId: string,
  token: Token,
  connection: PosConnectionPayload,
  signal?: AbortSignal,
): Promise<PosConnection> => write("PUT", token, posPath(placeId), connection, signal);

export const deletePosConnection = (placeId: string, token: Token, signal?: AbortSignal): Promise<void> =>
  write("DELETE", token, posPath(placeId), undefined, signal);

export const getPosTables = (placeId: string, token: Token, signal?: AbortSignal): Promise<PosTableLabels> =>
  read(token, `${posPath(placeId)}/tables`, signal);

export const savePosTableLabels = (
  placeId: string,
  token: Token,
  names: PosTableNames,
  signal?: AbortSignal,
): Promise<PosTableLabels> => write("PUT", token, `${posPath(placeId)}/tables`, names, signal);

export const getPosDispatchOptions = (
  placeId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosDispatchOptions> => read(token, `${posPath(placeId)}/dispatch-options`, signal);

export const getPosOperations = (
  placeId: string,
  bookingId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosOperations> => read(token, operationsPath(placeId, bookingId), signal);

export const recheckPosOperation = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
): Promise<PosOperations> => write("POST", token, `${operationPath(placeId, bookingId, operationId)}/recheck`);

export const resolvePosOperation = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  resolution: PosResolutionRequest,
): Promise<PosOperations> =>
  write("POST", token, `${operationPath(placeId, bookingId, operationId)}/resolve`, resolution);

export const getPosInspection = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosInspection> => read(token, `${operationPath(placeId, bookingId, operationId)}/inspection`, signal);

export const inspectPosOrder = (
  placeId: string,
  bookingId: string,
  operationId: string,
  token: Token,
  signal?: AbortSignal,
): Promise<PosInspection> =>
  write("POST", token, `${operationPath(placeId, bookingId, operationId)}/inspection`, undefined, signal);
