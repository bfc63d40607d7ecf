/*
 * Keeps the saved venues in memory and on the device. The stored list is read asynchronously, so a
 * venue can be toggled before it arrives, and `merge` then joins the two lists. Each toggle is
 * also recorded for the backend.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { create } from "zustand";
import { createJSONStorage, persist } from "zustand/middleware";
import { recordPlaceInteraction } from "./placeInteractions";

type SavedPlaces = {
  /** in the order in which they were saved */
  ids: readonly string[];
  /** whether the stored list has been read */
  loaded: boolean;
  toggle: (placeId: string) => void;
  contains: (placeId: string) => boolean;
};

/**
 * A stored value of another shape gives an empty list, and entries that are not strings are left
 * out.
 */
function storedIds(stored: unknown): string[] {
  const ids = typeof stored === "object" && stored !== null && "ids" in stored ? stored.ids : null;
  return Array.isArray(ids) ? ids.filter((id) => typeof id === "string") : [];
}

export const useSavedStore = create<SavedPlaces>()(
  persist(
    (set, get) => ({
      ids: [],
      loaded: false,
      contains: (placeId) => get().ids.includes(placeId),
      toggle: (placeId) => {
        // Read before `set`, which turns the answer round; read later, it would record the wrong
        // kind.
        const saved = get().contains(placeId);
        set(({ ids }) => ({ ids: saved ? ids.filter((id) => id !== placeId) : [...ids, placeId] }));
        recordPlaceInteraction({ kind: saved ? "unsaved" : "saved", place_id: placeId });
      },
    }),
    {
      name: "tavo.saved-places",
      storage: createJSONStorage(() => AsyncStorage),
      // Only the ids are stored, since `loaded` describes the current run.
      partialize: ({ ids }) => ({ ids }),
      // What was saved before the stored list had been read stays saved.
      merge: (stored, current) => ({
        ...current,
        ids: [...new Set([...storedIds(stored), ...current.ids])],
        loaded: true,
      }),
    },
  ),
);

/**
 * Selects a number, so a change of order alone renders nothing again.
 */
export const useSavedCount = (): number => useSavedStore(({ ids }) => ids.length);
