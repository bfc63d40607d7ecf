import type { ImageURISource } from "react-native";
import { resolveApiUrl } from "../http/endpoints";

/** The browser sends its session by itself. */
export function accountPicture(path: string, _token: string): ImageURISource {
  return { uri: resolveApiUrl(path) };
}
