import type { NativeIntent } from "expo-router";
import { safeReturnPath } from "../vorodaze/routes";

/** The router forgets a page of the cabinet while the session is checked, so the start page is told where to go on. */
export const redirectSystemPath: NativeIntent["redirectSystemPath"] = ({ path, initial }) => {
  const page = initial && safeReturnPath(path.replace(/^[a-z][a-z\d+.-]*:\/*/i, "/"));
  return page ? `/?next=${encodeURIComponent(page)}` : path;
};
