/*
 * Holds the whole state of the card editor and hands the screen one model to draw. The query cache
 * keeps the backend's state, `edits` keeps what the manager has changed, and the form and patch
 * are worked out from both on each render. Draft steps go through `run`, which decides whether a
 * save comes first and what becomes of the edits afterwards. The booking switch is written apart
 * from the draft and patched into the same cache entry. Edits kept from earlier are tied to a
 * revision of the state, and the editor stays locked while they are unresolved.
 */
import { useQuery, useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { ProfileEditorState, ProfilePatch } from "../../../core/api/content";
import { steadyRead } from "../../../core/cache/steadyRead";
import { useWrite } from "../../../core/write/useWrite";
import { useKeptDraft } from "../../../vorodaze/drafts/useKeptDraft";
import { useUnsavedChanges } from "../../../vorodaze/drafts/useUnsavedChanges";
import { useEditorCopy } from "../copy/editorCopy";
import {
  discardProfile,
  getProfileEditor,
  restoreProfile,
  saveProfileDraft,
  setBookingEnabled,
  submitProfile,
  withdrawProfile,
} from "../draftClient";
import { placeDetailKey, profileEditorKey } from "../editorClient";
import { usePhotoUpload } from "../media/usePhotoUpload";
import { type CommonStep, type DraftKind, useDraftSteps } from "../useDraftSteps";
import { type EditorVenue, useEditorDesk } from "../useEditorDesk";
import { useEdits } from "../useEdits";
import {
  editsAfterSending,
  editsOfPatch,
  isStored,
  type ProfileEdits,
  profileChanges,
  profileForm,
} from "./profileForm";
import { storedPhoto, visiblePhotos } from "./profilePhotos";
import { profileLimits, profileProblems, profileRevision, profileStatus } from "./profileRules";

export type ProfileEditorModel = ReturnType<typeof useProfileEditor>;

/**
 * Stands in until the first answer, so the form and the rules can run without null checks. Its
 * empty `limits` makes profileLimits use the defaults.
 */
const UNREAD: ProfileEditorState = {
  place_name: "",
  booking_enabled: false,
  published: {
    hook: null,
    hook_kk: null,
    hook_en: null,
    phone: null,
    website: null,
    menu_url: null,
    booking_url: null,
    special_offer: null,
    special_offer_kk: null,
    branch_title: null,
    branch_title_en: null,
    cuisines: [],
    features: [],
    photos: [],
  },
  request: null,
  last_decision: null,
  discarded: null,
  limits: {},
};

const CARD_DRAFT: DraftKind<ProfileEditorState> = {
  read: getProfileEditor,
  submit: submitProfile,
  withdraw: withdrawProfile,
  discard: discardProfile,
  restore: restoreProfile,
  // The switch is saved apart from the draft, so a step's answer takes `booking_enabled` from the
  // state given beside it and not from itself.
  withSwitchesOf: (answer, { booking_enabled }) => ({ ...answer, booking_enabled }),
};

export function useProfileEditor(venue: EditorVenue) {
  const copy = useEditorCopy();
  const client = useQueryClient();
  const desk = useEditorDesk(venue, profileEditorKey(venue.managerId, venue.place.id));
  const { placeId, token, key, setNote, dropNote } = desk;
  const [edits, changeEdits] = useEdits<ProfileEdits>();
  // Read beside the edits: when a save drops them, the same drawing already has its answer.
  const read = useQuery({
    queryKey: key,
    // The signal lets the query cancel a request whose answer is no longer wanted.
    queryFn: ({ signal }) => getProfileEditor(placeId, token, signal),
    retry: false,
    ...(edits && steadyRead),
  });
  const state = read.data ?? UNREAD;
  const { published, request, last_decision } = state;
  const limits = profileLimits(state);

  const [fixing, setFixing] = useState(false);
  const [selectedPhoto, setSelectedPhoto] = useState<string | null>(null);
  // A ref and not state, because the upload's callback must see the latest choice and no redraw
  // depends on it.
  const choseSinceUpload = useRef(false);
  const selectPhoto = (photo: string) => {
    choseSinceUpload.current = true;
    setSelectedPhoto(photo);
  };
  const form = profileForm(placeId, published, request?.profile, edits);
  // Takes the state as an argument so that save can work out the same edits against a newer state
  // than the one drawn.
  const patchOver = (now: ProfileEditorState) =>
    profileChanges(profileForm(placeId, now.published, now.request?.profile, edits), now.published);
  const patch = patchOver(state);
  const stored = isStored(patch, request?.profile);

  // The edits lie over the newest state, so that is the one they rest on.
  const revision = profileRevision(state);
  // The revision is withheld while a read is running, since cached data may be about to change and
  // kept edits would be matched against the wrong state.
  const kept = useKeptDraft<ProfileEdits>(placeId, "profile", read.data && !read.isFetching ? revision : null);
  // Edits that the stored draft already holds don't count as unsaved.
  const unsaved = edits !== null && !stored;
  useUnsavedChanges(unsaved, { place: placeId, editor: "profile", revision, edits });

  const edit = (fields: ProfileEdits) => {
    // Later fields replace earlier ones, and spreading null adds nothing, so the first edit needs
    // no special case.
    changeEdits((now) => ({ ...now, ...fields }));
    dropNote();
  };

  // Patches sent since the last successful save. A save may reach the backend though its answer is
  // lost, and this list lets the next try recognise that draft as its own.
  const sent = useRef<ProfilePatch[]>([]);
  /** `newest` is read anew after a failure: a draft in it that is neither known nor one's own stops the save. */
  const save = async (newest: ProfileEditorState, rebase: boolean) => {
    // With no request on either side both versions are undefined, which counts as known.
    const known = newest.request?.version === request?.version;
    const own = sent.current.some((earlier) => isStored(earlier, newest.request?.profile));
    // Say version 3 is drawn and the newest is 5. If 5 holds a patch sent from here, the save goes
    // out against 5; if it is someone else's, it goes out with the old 3, so the version no longer
    // matches.
    const from = known || own ? newest : state;
    const changes = patchOver(from);
    // Recorded before the call, because a failure skips the lines after it. Only a successful
    // answer empties the list.
    sent.current.push(changes);
    const answer = await saveProfileDraft(placeId, token, from.request?.version ?? 0, changes, rebase);
    sent.current = [];
    return answer;
  };

  const { take, ...steps } = useDraftSteps(desk, state, CARD_DRAFT);
  const run = (step: CommonStep | "rebase") => {
    // A submit saves first unless a request exists and already holds the patch. Withdraw, discard
    // and revive send no save.
    const saves = step === "save" || step === "rebase" || (step === "submit" && !(request && stored));
    take({
      save: saves ? (newest) => save(newest, step === "rebase") : null,
      finish: step === "rebase" ? "save" : step,
      settle: (answer) => {
        // Discard and revive put another draft in place, so local edits go. Withdraw leaves them
        // alone. The other steps compare the edits of now with those captured when the step began,
        // as the manager may have typed meanwhile.
        const replaced = step === "discard" || step === "revive";
        const left = changeEdits((now) =>
          step === "withdraw" ? now : replaced ? null : editsAfterSending(now, edits),
        );
        // What is left rests on the state just answered, so it is kept under that state's revision
        // and not the one drawn before.
        kept.saved(left && { edits: left, revision: profileRevision(answer) });
        setFixing(false);
      },
    });
  };

  const upload = usePhotoUpload(desk, "place_photo", (media_id) => {
    // With a limit of 10 and 9 visible photos the new one is shown; with 10 it is added hidden,
    // and a note says why.
    const photo = storedPhoto(placeId, { media_id, visible: visiblePhotos(form.photos) < limits.max_visible_photos });
    // A photo the manager picked during the upload stays selected.
    if (!choseSinceUpload.current) setSelectedPhoto(photo.key);
    // The photo is already in the form, so adding it again would make a duplicate key.
    if (form.photos.some((other) => other.key === photo.key)) return;
    edit({ photos: [...form.photos, photo] });
    if (!photo.visible) setNote({ text: copy.maxVisible, tone: "muted" });
  });
  const addPhoto = () => {
    choseSinceUpload.current = false;
    void upload.start("card");
  };

  // The direct card form would put the old switch back from its own cached record.
  const dropDirectForm = () => client.removeQueries({ queryKey: placeDetailKey(placeId) });
  const booking = useWrite({
    // The record goes after a failure too, because a failed call may still have changed the
    // switch.
    call: (enabled: boolean) => setBookingEnabled(placeId, token, enabled).finally(dropDirectForm),
    onSuccess: (_answer, booking_enabled) => {
      // A step's answer may cut the read short.
      client.setQueryData<ProfileEditorState>(key, (now) => now && { ...now, booking_enabled });
      // With edits open the entry is only marked stale; without them an active read starts again
      // at once.
      return client.invalidateQueries({ queryKey: key, refetchType: edits ? "none" : "active" });
    },
    onError: desk.failed,
  });

  // A rejection shows only while no newer request exists and the manager hasn't begun to fix it.
  const sentBack = !request && last_decision?.status === "rejected" && !fixing;
  const fix = () => {
    // The rejected values come back as edits, but anything changed since then lies on top and
    // wins.
    edit({ ...editsOfPatch(placeId, last_decision?.profile), ...edits });
    setFixing(true);
  };
  const restoreKept = () => {
    // Nothing may be kept, and then the form stays as it is.
    const taken = kept.take();
    if (taken) edit(taken.edits);
  };

  // A request that isn't a draft locks the form. `busy` covers a running step, an upload and an
  // unresolved kept draft, but not the booking write.
  return {
    desk,
    read,
    state,
    limits,
    form,
    patch,
    unsaved,
    kept,
    restoreKept,
    edit,
    fix,
    uploading: upload.uploading !== null,
    addPhoto,
    booking,
    selectedPhoto,
    selectPhoto,
    steps: { ...steps, run },
    problems: profileProblems(form),
    status: profileStatus(state, sentBack, patch, copy),
    teamNote: sentBack ? last_decision?.decision_note : null,
    editable: (!request || request.status === "draft") && !kept.unresolved,
    busy: steps.pending || upload.uploading !== null || kept.unresolved,
  };
}
