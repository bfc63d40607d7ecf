import { use, useState, useSyncExternalStore } from "react";
import { CabinetGuardContext } from "./cabinetContext";

export type KeptDraftHandle<Edits> = {
  /** The edits made before the editor went away; null while there are none or the server data is still coming. */
  edits: Edits | null;
  /** The edits were made against the data that the editor shows now. */
  current: boolean;
  /** A draft waits for a decision: the editor takes no changes until then. */
  unresolved: boolean;
  take: () => { edits: Edits; revision: string } | null;
  drop: () => void;
  /** To be called after every successful save, with the edits made since and the revision that they rest on now. */
  saved: (since?: { edits: Edits; revision: string } | null) => void;
};

const neverChanges = () => () => {};

/** `revision` marks the editor's server data, and is null while that data is being fetched. */
export function useKeptDraft<Edits>(placeId: string, editor: string, revision: string | null): KeptDraftHandle<Edits> {
  const guard = use(CabinetGuardContext);
  const stored = useSyncExternalStore(guard?.subscribe ?? neverChanges, () => guard?.read(placeId, editor) ?? null);
  const [latest, setLatest] = useState(revision);
  if (revision !== null && revision !== latest) setLatest(revision);

  const draft = latest === null ? null : stored;
  const current = draft !== null && draft.revision === latest;
  // A draft is read back only by the editor that stored it under its own name.
  const edits = draft === null ? null : (draft.edits as Edits);
  const drop = () => guard?.drop(placeId, editor);

  return {
    edits,
    current,
    unresolved: stored !== null,
    take() {
      if (draft === null || edits === null || !current) return null;
      drop();
      return { edits, revision: draft.revision };
    },
    drop,
    saved(since) {
      if (since) guard?.replace({ place: placeId, editor, ...since });
      else if (draft === null || current) drop();
    },
  };
}
