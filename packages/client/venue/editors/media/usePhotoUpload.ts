/*
 * Runs one photo from the file picker through preparation to upload, and reports the result to the
 * desk or to `onUploaded`. The target travels with the file in the write's arguments, so both
 * outcomes reach the dish or card it was picked for.
 */
import { useState } from "react";
import type { MediaPurpose } from "../../../core/api/content";
import { canPickFiles as canUploadImages, pickFile } from "../../../core/files/pick";
import { useWrite } from "../../../core/write/useWrite";
import { useEditorCopy } from "../copy/editorCopy";
import { uploadMedia } from "../draftClient";
import type { EditorDesk } from "../useEditorDesk";
import { useLatest } from "../useLatest";
import { prepareImage } from "./prepareImage";

const pickImageFile = () => pickFile("image/*,.heic,.heif");

/** Picks, prepares and uploads one photo at a time. `target` names what it is for: a dish, or the card. */
export function usePhotoUpload(
  desk: EditorDesk,
  purpose: MediaPurpose,
  onUploaded: (mediaId: string, target: string) => void,
) {
  const { placeId, token, setNote, noteFailure } = desk;
  const copy = useEditorCopy();
  const [lastTarget, setLastTarget] = useState<string | null>(null);
  const uploaded = useLatest(onUploaded);
  const write = useWrite({
    // Preparing inside the call lets its errors reach `onError` just like those of the upload.
    call: async ({ file }: { file: File; target: string }) =>
      uploadMedia(placeId, token, purpose, await prepareImage(file)),
    onSuccess: ({ id }, { target }) => uploaded(id, target),
    onError: (failure, { target }) => noteFailure(failure, target),
  });

  const start = async (target: string) => {
    if (!canUploadImages()) return setNote({ text: copy.uploadWebOnly, tone: "alert" });
    const file = await pickImageFile();
    // A cancelled pick leaves the previous note standing.
    if (!file) return;
    setNote(null);
    setLastTarget(target);
    write.send({ file, target });
  };

  // `lastTarget` outlives the upload, so it counts only while the write is pending.
  return { start, uploading: write.pending ? lastTarget : null };
}
