/*
 * Draws the foot of an editor: its save and reload actions with the notes on how the last read and
 * write went. It keeps no state, so the texts, the write's progress and both handlers come from
 * the caller.
 */
import type { ReactNode } from "react";
import type { WriteState } from "../core/write/useWrite";
import { Button } from "../ui/buttons/Button";
import { changedElsewhere } from "./changedElsewhere";
import { Card, LinkAction, Note } from "./kit";

type SaveCardProps = {
  copy: Record<"loadError" | "stale" | "error" | "saved" | "save" | "saving" | "refresh", string>;
  write: WriteState;
  /**
   * Blocks saving but not reloading, which is the way out of a failed read.
   */
  readFailed: boolean;
  /**
   * Disables both actions. `write.pending` alone changes the save button's label and spinner, not
   * the reload link.
   */
  busy: boolean;
  /** null while there is nothing that could be saved */
  onSave: (() => void) | null;
  onReload: () => void;
  children?: ReactNode;
};

/** Saves an editor's record as a whole, or brings the saved one back. */
export function SaveCard({ copy, write, readFailed, busy, onSave, onReload, children }: SaveCardProps) {
  return (
    <Card>
      {children}
      {readFailed ? <Note tone="alert">{copy.loadError}</Note> : null}
      {write.error ? <Note tone="alert">{changedElsewhere(write.error) ? copy.stale : copy.error}</Note> : null}
      {write.succeeded ? (
        <Note tone="success" live>
          {copy.saved}
        </Note>
      ) : null}
      <Button
        label={write.pending ? copy.saving : copy.save}
        loading={write.pending}
        disabled={busy || readFailed || !onSave}
        onPress={onSave}
      />
      <LinkAction icon="refresh" label={copy.refresh} disabled={busy} onPress={onReload} />
    </Card>
  );
}
