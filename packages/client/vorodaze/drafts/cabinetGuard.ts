import { anythingWaits, pageWaits } from "../../core/write/connection";

/** What an editor hands over with its unsaved changes, so that they outlive its removal. */
export type DraftKeep = {
  place: string;
  editor: string;
  /** The editor's mark of the server data that the edits were made against. */
  revision: string;
  edits: unknown;
};

export type KeptDraft = { revision: string; edits: unknown; at: number };

/** How long an editor that the user chose to leave may take to go, before its edits count again. */
const LEAVING_MS = 1000;

// Here it outlives the pages that go with an ended session.
const drafts = new Map<string, KeptDraft>();

export const forgetDrafts = () => drafts.clear();

export type CabinetGuard = ReturnType<typeof createCabinetGuard>;

/**
 * Knows which editors hold unsaved changes, asks before an action leaves them, and keeps the edits of editors that
 * went away unasked. `ask` shows or hides the leave question;
 * `holdsShownOnce` tells of links and codes that outlive their page, but not a reload.
 */
export function createCabinetGuard(ask: (open: boolean) => void, holdsShownOnce: () => boolean) {
  const dirty = new Map<string, { kept: boolean }>();
  const shown = new Set<string>();
  const leaving = new Set<string>();
  const listeners = new Set<() => void>();
  let account = "";
  let pending: (() => void) | null = null;

  const holds = () => dirty.size > 0 || pageWaits();

  const keyOf = (place: string, editor: string) => [account, place, editor].join("|");

  function publish() {
    for (const listener of [...listeners]) listener();
  }

  function settle(go: (() => void) | null) {
    pending = go;
    ask(go !== null);
  }

  return {
    /** Another account never sees the drafts of the one before. */
    signedIn(managerId: string | null) {
      account = managerId ?? "";
      for (const key of drafts.keys()) {
        if (account && !key.startsWith(`${account}|`)) drafts.delete(key);
      }
      leaving.clear();
      publish();
    },

    /** `kept`: the edits are offered again when the editor goes away unasked. */
    mark(id: string, isDirty: boolean, kept: boolean) {
      if (isDirty) dirty.set(id, { kept });
      else dirty.delete(id);
    },

    /** For a link or a code that is shown once. */
    markShown(id: string, isShown: boolean) {
      if (isShown) shown.add(id);
      else shown.delete(id);
    },

    /** A step back would lose something for good. */
    losesOnBack: () => pageWaits() || [...dirty.values()].some(({ kept }) => !kept),

    /** A reload takes kept drafts too, and what would outlive its page. */
    losesOnReload: () => holds() || drafts.size > 0 || anythingWaits() || shown.size > 0 || holdsShownOnce(),

    /** Runs `go` at once when nothing would be lost, else after the user agreed. Signing out takes kept drafts too. */
    confirm(go: () => void, signsOut = false) {
      if (holds() || (signsOut && drafts.size > 0)) settle(go);
      else go();
    },

    stay() {
      settle(null);
    },

    leave() {
      const go = pending;
      const left = [...dirty.keys()];
      const forget = () => {
        for (const id of left) leaving.delete(id);
      };
      for (const id of left) leaving.add(id);
      try {
        go?.();
        setTimeout(forget, LEAVING_MS);
      } catch (failure) {
        forget();
        throw failure;
      } finally {
        settle(null);
      }
    },

    /** An action that passed the question did not leave after all. */
    stayed() {
      leaving.clear();
    },

    /** The editor has gone; `keep` holds its unsaved changes, if it had any. The first draft stays. */
    stash(id: string, keep: DraftKeep | undefined) {
      if (keep && !leaving.has(id)) {
        const key = keyOf(keep.place, keep.editor);
        if (!drafts.has(key)) {
          drafts.set(key, { revision: keep.revision, edits: keep.edits, at: Date.now() });
          publish();
        }
      }
      leaving.delete(id);
    },

    read(place: string, editor: string): KeptDraft | null {
      return drafts.get(keyOf(place, editor)) ?? null;
    },

    drop(place: string, editor: string) {
      drafts.delete(keyOf(place, editor));
      publish();
    },

    /** What is left of a kept draft, when its editor went away during a save. */
    replace({ place, editor, revision, edits }: DraftKeep) {
      const key = keyOf(place, editor);
      const kept = drafts.get(key);
      if (!kept) return;
      drafts.set(key, { ...kept, revision, edits });
      publish();
    },

    /** Forgets the drafts of venues that the account no longer has. */
    keepVenues(ids: readonly string[]) {
      for (const key of drafts.keys()) {
        const place = key.split("|")[1];
        if (place === undefined || !ids.includes(place)) drafts.delete(key);
      }
      publish();
    },

    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
