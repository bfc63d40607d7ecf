/*
 * Shows the card's photos with their tools in PhotosCard, and one photo enlarged in PhotoViewer.
 * Both read the photo list from the editor's form and change nothing themselves: a button computes
 * a new list with movePhoto or setPhotoVisible and hands it to edit, and the changed form then
 * comes back through props. PhotoTools and PhotoViewer take their button props from
 * usePhotoActions, so the rules for moving, hiding and showing are the same in both places.
 * Opening a photo passes its key up through onOpen.
 */
import { StyleSheet, Text, View } from "react-native";
import { formStyles } from "../../../ui/formStyles";
import { colors, layoutWidths, radii, spacing } from "../../../ui/tokens";
import { useEditorCopy } from "../copy/editorCopy";
import { AddPhotoArt, EditorCard, Note, SmallButton } from "../kit";
import { PreviewImage } from "../media/PreviewImage";
import { Gallery, photoTitle } from "./Gallery";
import { movePhoto, type ProfilePhoto, setPhotoVisible, visiblePhotos } from "./profilePhotos";
import type { ProfileEditorModel } from "./useProfileEditor";

/**
 * onOpen takes a photo's key rather than the photo, because edits replace photo objects while the
 * key stays the same.
 */
type PhotosProps = { editor: ProfileEditorModel; onOpen: (key: string) => void };
type PhotoProps = PhotosProps & { photo: ProfilePhoto };

export function PhotosCard({ editor, onOpen }: PhotosProps) {
  const { editable, busy, uploading, addPhoto, desk } = editor;
  const { photos } = editor.form;
  const copy = useEditorCopy();
  // Falls back to the first photo while the selected key matches none. With an empty list this is
  // undefined, and the tools are left out.
  const selected = photos.find(({ key }) => key === editor.selectedPhoto) ?? photos[0];
  // Shared by the header button and the gallery, so both ways of adding a photo are disabled
  // together while the editor is busy.
  const add = { disabled: busy, onPress: addPhoto };

  // On a card that can't be edited the tools and both ways to add a photo disappear, while the
  // gallery still gets its select and open handlers.
  return (
    <EditorCard
      title={copy.photos}
      subtitle={copy.photosSub(visiblePhotos(photos), photos.length)}
      action={
        editable ? (
          <SmallButton {...add} label={uploading ? copy.uploading : copy.addPhoto} testID="editor-add-photo" />
        ) : null
      }
      testID="editor-gallery"
    >
      {editable && selected ? <PhotoTools editor={editor} photo={selected} onOpen={onOpen} /> : null}
      <Gallery
        photos={photos}
        token={desk.token}
        selected={selected?.key}
        onSelect={editor.selectPhoto}
        onOpen={onOpen}
        add={editable ? add : null}
      />
      <Note text={copy.photoHelp} />
      <Note text={copy.photoRights} />
    </EditorCard>
  );
}

/** What can be done with a photo, as the props of its buttons. */
function usePhotoActions({ form: { photos }, limits, edit, selectPhoto }: ProfileEditorModel, photo: ProfilePhoto) {
  const { key, visible } = photo;
  const copy = useEditorCopy();
  // Found by identity, so the photo must be the very object held in this form's list. A copy would
  // give -1, and the name and all the disabled rules below would be wrong.
  const position = photos.indexOf(photo);
  const name = copy.photoName(position + 1);
  const limit = limits.max_visible_photos;
  // Builds a press handler for one direction. With photos A and B and no selection, A has the
  // tools; moving it down gives B, A, and without the selection the tools would jump to B.
  const move = (where: "cover" | "up" | "down") => () => {
    // The first photo counts as selected until one is: the choice must go along with it.
    selectPhoto(key);
    edit({ photos: movePhoto(photos, key, where) });
  };
  // The ends of the list disable the moves that movePhoto would answer with an unchanged list. The
  // ban on making a hidden photo the cover stands here alone, since movePhoto doesn't look at
  // visibility. Hiding is open at any count; showing stops once the number of visible photos
  // reaches the limit.
  return {
    position,
    name,
    cover: {
      label: copy.coverAction,
      accessibilityLabel: copy.makeCover(name),
      disabled: position === 0 || !visible,
      onPress: move("cover"),
    },
    earlier: {
      label: copy.earlier,
      accessibilityLabel: copy.moveEarlier(name),
      disabled: position === 0,
      onPress: move("up"),
    },
    later: {
      label: copy.later,
      accessibilityLabel: copy.moveLater(name),
      disabled: position === photos.length - 1,
      onPress: move("down"),
    },
    toggle: {
      label: visible ? copy.hideAction : copy.showAction,
      accessibilityLabel: visible ? copy.hidePhoto(name) : copy.showPhoto(name),
      disabled: !visible && visiblePhotos(photos) >= limit,
      onPress: () => edit({ photos: setPhotoVisible(photos, key, !visible, limit) }),
    },
  };
}

function PhotoTools({ editor, photo, onOpen }: PhotoProps) {
  const copy = useEditorCopy();
  const { position, name, cover, earlier, later, toggle } = usePhotoActions(editor, photo);
  // The const assertion keeps the variant as the literal "light" instead of widening it to string.
  const look = { variant: "light", style: styles.tool } as const;
  return (
    <View role="toolbar" accessibilityLabel={name} style={styles.tools} testID="editor-photo-tools">
      <Text style={formStyles.subTitle}>{photoTitle(photo, position, copy)}</Text>
      <View style={formStyles.wrap}>
        <SmallButton {...look} {...cover} icon="star-outline" testID="editor-photo-cover" />
        <SmallButton {...look} {...earlier} />
        <SmallButton {...look} {...later} testID="editor-photo-later" />
        <SmallButton {...look} {...toggle} testID="editor-photo-toggle" />
        <SmallButton
          {...look}
          label={copy.openAction}
          accessibilityLabel={copy.openPhoto(name)}
          onPress={() => onOpen(photo.key)}
        />
      </View>
    </View>
  );
}

export function PhotoViewer({ editor, photo, onOpen }: PhotoProps) {
  const copy = useEditorCopy();
  const { position, name, cover, toggle } = usePhotoActions(editor, photo);
  const look = { variant: "light", style: styles.paired } as const;
  // Past either end the lookup gives undefined, as for position 0 with delta -1, and that disables
  // the button. A press opens the neighbour's key, so the viewer moves on without closing.
  const neighbour = (delta: number) => {
    const other = editor.form.photos[position + delta];
    return { disabled: !other, onPress: () => other && onOpen(other.key) };
  };
  // The arrows stay for a card that can't be edited; the cover and visibility buttons go. The
  // preview is asked for at 4:3, the same ratio as the box that clips it.
  return (
    <View style={formStyles.stack}>
      <View style={styles.large}>
        <PreviewImage
          path={photo.preview}
          token={editor.desk.token}
          width={layoutWidths.readable}
          height={layoutWidths.readable * 0.75}
          label={name}
          fallback={<AddPhotoArt size={96} />}
        />
      </View>
      <View style={formStyles.wrap}>
        <SmallButton {...look} {...neighbour(-1)} icon="arrow-left" label={copy.previousPhoto} />
        <SmallButton {...look} {...neighbour(1)} icon="arrow-right" label={copy.nextPhoto} />
        {editor.editable ? <SmallButton {...look} {...cover} icon="star-outline" /> : null}
        {editor.editable ? <SmallButton {...look} {...toggle} /> : null}
      </View>
    </View>
  );
}

/**
 * The viewer's buttons stand in pairs: two with a basis of 40% fit a row and grow to fill it,
 * while a third would need 120%.
 */
const styles = StyleSheet.create({
  tools: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radii.control,
    backgroundColor: colors.surfaceSecondary,
  },
  tool: { flexGrow: 1, paddingHorizontal: spacing.sm },
  paired: { flexGrow: 1, flexBasis: "40%", alignSelf: "stretch", paddingHorizontal: 0 },
  large: { aspectRatio: 4 / 3, overflow: "hidden", borderRadius: radii.card },
});
