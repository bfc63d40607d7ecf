import { useI18n } from "../../../core/i18n/I18nProvider";
import { en } from "./en";
import { kk } from "./kk";
import { type EditorCopy, ru } from "./ru";

export type { EditorCopy };

export const vorodazeEditorCopy = { ru, kk, en };

export function useEditorCopy(): EditorCopy {
  return vorodazeEditorCopy[useI18n().locale];
}

/** The text for a code of the backend, which may know more codes than the group. */
export const textOfCode = (group: Record<string, string>, code: string | null | undefined): string | undefined =>
  code != null && Object.hasOwn(group, code) ? group[code] : undefined;
