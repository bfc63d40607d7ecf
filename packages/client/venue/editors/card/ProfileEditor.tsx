/*
 * Lays out the whole profile editor around a single editor model. ProfileEditor creates the model
 * from the venue, puts the page inside the frame and the side sheet, and decides which photo the
 * sheet shows. ProfileCards spreads the same model over the cards and arranges them by the size
 * class of the layout. The cards hold no copy of the form: each edit goes to the model, and the
 * new form flows down to the cards, the guest preview and the open viewer alike.
 */
import { useState } from "react";
import { View } from "react-native";
import { dotted } from "../../../core/format/joined";
import { useI18n } from "../../../core/i18n/I18nProvider";
import type { Locale } from "../../../core/i18n/locale";
import { formStyles } from "../../../ui/formStyles";
import { PageScroll } from "../../../ui/PageScroll";
import { VorodazeSideSheet } from "../../../ui/sheets/VorodazeSideSheet";
import { useLayout } from "../../../ui/useLayout";
import { DraftStrip } from "../../../vorodaze/drafts/DraftStrip";
import { VorodazeFrame } from "../../../vorodaze/frame/VorodazeFrame";
import { RESTAURANT_BACK } from "../../../vorodaze/frame/VorodazeScreen";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { useEditorCopy } from "../copy/editorCopy";
import { EditorRead } from "../EditorRead";
import { PageHead, StatusPill } from "../kit";
import { SwitchCard } from "../SwitchCard";
import { useOpened } from "../useOpened";
import { CuisineCard, FeaturesCard } from "./ChoiceCards";
import { GuestPreview } from "./GuestPreview";
import { PhotosCard, PhotoViewer } from "./PhotosCard";
import { profileForm } from "./profileForm";
import { describeProfile } from "./profileRules";
import { ReviewCard } from "./ReviewCard";
import { ContactsCard, DescriptionCard } from "./TextCards";
import { type ProfileEditorModel, useProfileEditor } from "./useProfileEditor";

export function ProfileEditor({ venue }: { venue: VorodazeVenue }) {
  const { locale } = useI18n();
  const copy = useEditorCopy();
  const editor = useProfileEditor(venue);
  const { state, form } = editor;
  // Holds the key of the photo in the viewer, or null once closed. A gallery tile, the tools and
  // the viewer's arrows all set it through openPhoto.
  const [opened, openPhoto] = useOpened();
  // Looked up anew on each render, because hiding or showing a photo replaces its object. This
  // gives the viewer the current one, which it must have to find the photo's position. A key that
  // matches nothing leaves the sheet closed.
  const photo = form.photos.find(({ key }) => key === opened);
  const title = venue.analyticsOn ? copy.venueProfileTitle : copy.profileTitle;

  // The viewer's title counts from 1, with 0 standing in while no photo is open. For the draft
  // strip a separate form is built from the edits it passes in, laid over the request's patch and
  // the published card, so its description doesn't depend on what the current form shows.
  return (
    <VorodazeSideSheet
      wide
      open={photo !== undefined}
      title={copy.viewerTitle(photo ? form.photos.indexOf(photo) + 1 : 0, form.photos.length)}
      closeLabel={copy.close}
      onClose={() => openPhoto(null)}
      sheet={photo && <PhotoViewer editor={editor} photo={photo} onOpen={openPhoto} />}
    >
      <VorodazeFrame venue={venue} section="restaurant" head={RESTAURANT_BACK()}>
        <EditorRead title={title} read={editor.read} venue={venue}>
          <PageScroll wide>
            <PageHead
              eyebrow={dotted(state.place_name, state.published.branch_title)}
              title={title}
              lead={copy.profileLead}
              right={<StatusPill label={editor.status.label} tone={editor.status.tone} />}
            />
            <DraftStrip
              draft={editor.kept}
              onRestore={editor.restoreKept}
              describe={(edits) =>
                describeProfile(
                  profileForm(venue.place.id, state.published, state.request?.profile, edits),
                  copy,
                  locale,
                )
              }
            />
            <ProfileCards editor={editor} venue={venue} onOpenPhoto={openPhoto} />
          </PageScroll>
        </EditorRead>
      </VorodazeFrame>
    </VorodazeSideSheet>
  );
}

type ProfileCardsProps = { editor: ProfileEditorModel; venue: VorodazeVenue; onOpenPhoto: (key: string) => void };

/**
 * The two nested views exist in every layout and change only their styles, and a null holds the
 * slot of a block that stands elsewhere. React matches children by position, so the field cards
 * keep their state when the size class changes. Moving them into a branch of their own would mount
 * them again.
 */
function ProfileCards({ editor, venue, onOpenPhoto }: ProfileCardsProps) {
  const { state, form, limits, editable, edit, booking } = editor;
  const copy = useEditorCopy();
  const { sizeClass } = useLayout();
  // The language of the texts being edited, apart from the locale of the interface. It is kept
  // here because the description card switches it and the guest preview has to follow.
  const [language, setLanguage] = useState<Locale>("ru");
  const expanded = sizeClass === "expanded";

  // Built once and placed by layout: between photos and description when compact, beside the
  // decisions when medium, in the aside when expanded.
  const preview = <GuestPreview editor={editor} place={venue.place} language={language} />;
  // Booking isn't part of the draft: its value comes from the state and a change goes out through
  // booking.send, not edit. It is disabled while such a change is pending or a kept draft is
  // unresolved.
  const decisions = (
    <>
      <ReviewCard editor={editor} />
      <SwitchCard
        title={state.booking_enabled ? copy.bookingOn : copy.bookingOff}
        help={copy.bookingHelp}
        label={copy.bookingOn}
        value={state.booking_enabled}
        disabled={booking.pending || editor.kept.unresolved}
        onChange={booking.send}
        testID="editor-booking"
      />
    </>
  );

  // The fields keep their place in every layout, so turning a tablet leaves the keyboard where it is.
  return (
    <View style={expanded ? formStyles.columns : undefined}>
      <View style={expanded ? formStyles.column : formStyles.stack}>
        {sizeClass === "compact" ? decisions : null}
        {sizeClass === "medium" ? (
          <View style={formStyles.columns}>
            <View style={formStyles.column}>{preview}</View>
            <View style={formStyles.column}>{decisions}</View>
          </View>
        ) : null}
        <PhotosCard editor={editor} onOpen={onOpenPhoto} />
        {sizeClass === "compact" ? preview : null}
        <DescriptionCard editor={editor} language={language} onLanguage={setLanguage} />
        <CuisineCard chosen={form.cuisines} limit={limits.max_cuisines} editable={editable} edit={edit} />
        <FeaturesCard chosen={form.features} editable={editable} edit={edit} />
        <ContactsCard editor={editor} />
      </View>
      {expanded ? (
        <View style={formStyles.narrowAside}>
          {preview}
          {decisions}
        </View>
      ) : null}
    </View>
  );
}
