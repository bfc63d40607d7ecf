/*
 * Downloads a picture at a requested size and wraps the bytes in an object URL. The size goes into
 * the query first, then exportUrl makes the address absolute, and the kind of token decides
 * whether a bearer header is sent.
 */
import { ApiError } from "../http/ApiError";
import { WEB_SESSION_PREFIX } from "../http/rawApiRequest";
import { exportUrl } from "./openExport";

/**
 * Whole pixels from 1 to 1440: 0.3 gives 1, 2000 gives 1440.
 */
const side = (pixels: number) => Math.min(1440, Math.max(1, Math.round(pixels)));

export const sizedPicture = (path: string, width: number, height: number): string =>
  `${path}${path.includes("?") ? "&" : "?"}width=${side(width)}&height=${side(height)}`;

/** A private picture as a local address, which the caller releases. */
export async function fetchPreview(
  path: string,
  token: string,
  width: number,
  height: number,
  signal?: AbortSignal,
): Promise<string> {
  // A browser session gets no bearer header; its cookies go along through `credentials`.
  const headers = token.startsWith(WEB_SESSION_PREFIX) ? undefined : { Authorization: `Bearer ${token}` };
  const init = { headers, credentials: "include", cache: "no-store", signal } as const;
  const answer = await fetch(exportUrl(token, sizedPicture(path, width, height)), init);
  if (!answer.ok) throw new ApiError(answer.status);
  return URL.createObjectURL(await answer.blob());
}
