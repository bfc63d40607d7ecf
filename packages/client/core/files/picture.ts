import type { ImageURISource } from "react-native";
import { API_BASE_URL, resolveApiUrl } from "../http/endpoints";

/** A picture of the account, for an image view. The session goes to the backend's own address only. */
export function accountPicture(path: string, token: string): ImageURISource[] {
  const uri = resolveApiUrl(path);
  const headers = uri.startsWith(`${API_BASE_URL}/`) ? { Authorization: `Bearer ${token}` } : undefined;
  // A list of one: Android drops the headers of a plain source.
  return [{ uri, headers }];
}
