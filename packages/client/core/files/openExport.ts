import { resolveApiUrl } from "../http/endpoints";
import { pageOrigin } from "../http/page";
import { WEB_SESSION_PREFIX } from "../http/rawApiRequest";
import { openFile } from "./open";

/** A browser session lives at the page's origin, so its files do too. */
export function exportUrl(token: string, url: string): string {
  const origin = token.startsWith(WEB_SESSION_PREFIX) ? pageOrigin() : null;
  if (origin !== null) return new URL(url, origin).href;
  return /^[a-z][a-z\d+.-]*:/i.test(url) ? url : resolveApiUrl(url);
}

/** Opens a file that the backend has prepared; rejects when nothing could be opened. */
export async function openExport(token: string, url: string): Promise<void> {
  const address = exportUrl(token, url);
  if (!url || !/^https?:\/\//i.test(address)) throw new Error("The file has no web address");
  await openFile(address);
}
