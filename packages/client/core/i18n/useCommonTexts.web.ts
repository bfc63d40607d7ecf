import { useSyncExternalStore } from "react";
import { latePart } from "../latePart";
import { generalTexts } from "./generalTexts";
import type { Locale } from "./locale";
import type { CommonTexts } from "./ru";

// The guest app's texts are no part of the first load: the first one that is asked for fetches them all.
const all = latePart(async () => (await import("./commonTexts")).commonTexts);

export function useCommonTexts(): (locale: Locale, key: keyof CommonTexts) => string {
  const loaded = useSyncExternalStore(all.subscribe, all.current, all.current);
  return (locale, key) => {
    const texts: Partial<CommonTexts> = (loaded ?? generalTexts)[locale];
    const text = texts[key];
    if (text === undefined) all.ask();
    return text ?? "";
  };
}
