import { createContext, use, useSyncExternalStore } from "react";

/** What a page keeps for its booking cards while they come and go with polls, filters and scrolling. */
export type CardDrafts = { subscribe: (listener: () => void) => () => void; changed: () => void };

export function createCardDrafts(): CardDrafts {
  const listeners = new Set<() => void>();
  return {
    subscribe: (listener) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    changed: () => {
      for (const listener of listeners) listener();
    },
  };
}

export const CardDraftsContext = createContext(createCardDrafts());

export type DraftArea<T extends object> = {
  read: (drafts: CardDrafts, key: string) => T;
  change: (drafts: CardDrafts, key: string, fields: Partial<T>) => void;
};

/** One kind of form on the cards. Made once, beside the form: `const commentDraft = draftArea({ text: "" })`. */
export function draftArea<T extends object>(empty: T): DraftArea<T> {
  const kept = new WeakMap<CardDrafts, Map<string, T>>();
  const read = (drafts: CardDrafts, key: string) => kept.get(drafts)?.get(key) ?? empty;
  return {
    read,
    change: (drafts, key, fields) => {
      const values = kept.get(drafts) ?? new Map<string, T>();
      kept.set(drafts, values.set(key, { ...read(drafts, key), ...fields }));
      drafts.changed();
    },
  };
}

/**
 * A form's state that outlives its card. The key is the booking's id, with whatever else tells two forms apart.
 * `change` sets some fields on top of the latest ones, also after the card has gone.
 */
export function useCardDraft<T extends object>(area: DraftArea<T>, key: string): [T, (fields: Partial<T>) => void] {
  const drafts = use(CardDraftsContext);
  const read = () => area.read(drafts, key);
  return [useSyncExternalStore(drafts.subscribe, read, read), (fields) => area.change(drafts, key, fields)];
}
