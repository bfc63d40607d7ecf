import { type RefObject, useEffect, useRef } from "react";
import type { Text } from "react-native";
import { focusWebHeading } from "./focus";

/** For a heading that the keyboard goes to when it appears, and again when it stands above other `news`. */
export function useFocusedHeading(news?: unknown): RefObject<Text | null> {
  const heading = useRef<Text>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the news itself is of no use here
  useEffect(() => focusWebHeading(heading.current), [news]);
  return heading;
}
