import { type QueryKey, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { statusOf } from "../../core/http/failure";
import { useNewSession } from "../../core/session/useNewSession";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "./copy/editorCopy";
import { editorError } from "./editorError";

export type EditorVenue = Pick<VorodazeVenue, "place" | "token" | "managerId">;
export type EditorNote = {
  text: string;
  tone: "muted" | "alert";
  signedOut?: boolean;
  /** of a photo that did not arrive: the dish that it was for, or the card */
  photoFor?: string;
};
export type EditorDesk = ReturnType<typeof useEditorDesk>;

/** What all writes of one editor share: its venue, the key of its state, and its one line for messages. */
export function useEditorDesk(venue: EditorVenue, key: QueryKey) {
  const copy = useEditorCopy();
  const client = useQueryClient();
  const [note, setNote] = useState<EditorNote | null>(null);

  useNewSession(() => {
    if (note?.signedOut) setNote(null);
  });

  const noteFailure = (failure: unknown, photoFor?: string) =>
    setNote({ text: editorError(failure, copy), tone: "alert", signedOut: statusOf(failure) === 401, photoFor });
  /** The message was about what stood there before the edit. Only why a photo is missing still has to be read. */
  const dropNote = () => setNote((now) => (now?.photoFor ? now : null));
  const failed = (failure: unknown) => {
    noteFailure(failure);
    // After any other failure the page stays as it is, and the next visit reads anew: the write may have arrived.
    const overtaken = statusOf(failure) === 409 || statusOf(failure) === 404;
    void client.invalidateQueries({ queryKey: key, refetchType: overtaken ? "active" : "none" });
  };

  const { place, managerId, token } = venue;
  return { placeId: place.id, managerId, token, key, note, setNote, dropNote, noteFailure, failed };
}
