import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { statusOf } from "../../core/http/failure";
import { useNewSession } from "../../core/session/useNewSession";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "./copy/editorCopy";
import { editorError } from "./editorError";

export type EditorVenue = Pick<VorodazeVenue, "place" | "token" | "managerId">;
export type EditorNote = { text: string; tone: "muted" | "alert"; signedOut?: boolean };
export type EditorDesk = ReturnType<typeof useEditorDesk>;

/** What all writes of one editor share: its venue, the key of its state, and its one line for messages. */
export function useEditorDesk(venue: EditorVenue, key: QueryKey) {
  const copy = useEditorCopy();
  const client = useQueryClient();
  const [note, setNote] = useState<EditorNote | null>(null);

  useNewSession(() => {
    if (note?.signedOut) setNote(null);
  });

  const noteFailure = (failure: unknown) =>
    setNote({ text: editorError(failure, copy), tone: "alert", signedOut: statusOf(failure) === 401 });
  const failed = (failure: unknown) => {
    noteFailure(failure);
    // After any other failure the page stays as it is, and the next visit reads anew: the write may have arrived.
    const overtaken = statusOf(failure) === 409 || statusOf(failure) === 404;
    void client.invalidateQueries({ queryKey: key, refetchType: overtaken ? "active" : "none" });
  };

  const { place, managerId, token } = venue;
  return { placeId: place.id, managerId, token, key, note, setNote, noteFailure, failed };
}
