import { useState } from "react";
import { sameJson } from "../../../core/sameJson";

/**
 * The version that an open form's save names; 0 for a new record. The list may be read again under the form. While
 * the listed record still gives the same fields (it was only moved, shared or marked), its version is as good as the
 * first. Once they differ the save must be refused, or it would undo that change unseen.
 */
export function useDraftVersion<R extends { version: number }>(
  listed: R | null | undefined,
  fieldsOf: (record: R) => unknown,
): number {
  const [opened] = useState(listed);
  if (!listed || !opened) return 0;
  return sameJson(fieldsOf(listed), fieldsOf(opened)) ? listed.version : opened.version;
}
