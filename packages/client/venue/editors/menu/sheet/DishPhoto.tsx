/*
 * Shows a dish's photo, or a pressable area for adding one, with the actions to replace, remove or
 * restore it. The component holds no state: the photo fields of the dish decide what is drawn,
 * uploads are handed to onUpload, and removal and restoring go out through onChange as a full set
 * of photo fields. Those sets come from menuForm, so the id, the flags and the preview change
 * together.
 */
import { StyleSheet, Text, View } from "react-native";
import type { PublishedDish } from "../../../../core/api/content";
import { FocusPressable } from "../../../../ui/buttons/press";
import { formStyles } from "../../../../ui/formStyles";
import { colors, layoutWidths, radii, spacing } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { AddPhotoArt, Note, SmallButton, Tag, TextAction } from "../../kit";
import { PreviewImage } from "../../media/PreviewImage";
import { livePhoto, type MenuDishForm, REMOVED_PHOTO } from "../menuForm";

type DishPhotoProps = {
  dish: MenuDishForm;
  /**
   * The published dish, which supplies the photo to go back to; undefined for a new dish, where
   * going back means having no photo.
   */
  before: PublishedDish | undefined;
  token: string;
  wide: boolean;
  editable: boolean;
  /** the dish whose photo is on its way */
  uploading: string | null;
  onUpload: () => void;
  /**
   * Receives only the fields to change, to be merged into the dish.
   */
  onChange: (fields: Partial<MenuDishForm>) => void;
};

export function DishPhoto({ dish, before, token, wide, editable, uploading, onUpload, onChange }: DishPhotoProps) {
  const copy = useEditorCopy();
  const label = dish.name.trim() || copy.newDish;
  // The height follows as three quarters of the width, 320 by 240 in the wide layout, which
  // matches the 4:3 box around the image.
  const width = wide ? 320 : layoutWidths.phone;
  // While any upload runs, starting another is disabled on every dish. Removal is blocked just for
  // the dish whose own photo is on its way.
  const own = uploading === dish.id;

  // Removing works in two steps. With a new upload in place, it discards that upload and returns
  // to the published photo; pressed on the published photo, it sets removePhoto. That clears
  // hasPhoto, so the area for adding a photo appears together with the row that offers to restore
  // the old one.
  return (
    <View style={formStyles.group}>
      {dish.hasPhoto && dish.preview ? (
        <View style={styles.box}>
          <PreviewImage
            path={dish.preview}
            token={token}
            width={width}
            height={width * 0.75}
            label={label}
            fallback={<AddPhotoArt size={96} />}
          />
          <View style={styles.tag}>
            {dish.photoMediaId ? <Tag label={copy.newPhotoTag} tone="warn" /> : <Tag label={copy.live} />}
          </View>
        </View>
      ) : (
        <FocusPressable
          accessibilityRole="button"
          accessibilityLabel={copy.addDishPhotoA11y(label)}
          disabled={!editable || uploading !== null}
          onPress={onUpload}
          style={[styles.box, styles.drop]}
        >
          <AddPhotoArt size={96} />
          <Text style={formStyles.subTitle}>{own ? copy.uploading : copy.dropTitle}</Text>
          <Note text={copy.dropHint} style={styles.centred} />
        </FocusPressable>
      )}
      {editable && dish.hasPhoto ? (
        <View style={styles.actions}>
          <SmallButton
            variant="light"
            icon="pencil-outline"
            label={own ? copy.uploading : copy.replacePhoto}
            disabled={uploading !== null}
            onPress={onUpload}
            style={styles.replace}
          />
          <TextAction
            danger
            icon="delete"
            label={copy.removePhoto}
            disabled={own}
            onPress={() => onChange(dish.photoMediaId ? livePhoto(before) : REMOVED_PHOTO)}
          />
        </View>
      ) : null}
      {dish.removePhoto ? (
        <View style={[formStyles.itemRow, styles.removed]}>
          <Note tone="warn" text={copy.photoRemoved} style={formStyles.itemBody} />
          {editable ? (
            <SmallButton
              variant="light"
              icon="undo"
              label={copy.restorePhoto}
              onPress={() => onChange(livePhoto(before))}
            />
          ) : null}
        </View>
      ) : null}
    </View>
  );
}

/**
 * The box has the same proportions with and without a photo, so the sheet doesn't jump when one is
 * added or removed.
 */
const styles = StyleSheet.create({
  box: { aspectRatio: 4 / 3, overflow: "hidden", borderRadius: radii.card },
  drop: {
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.sm,
    padding: spacing.lg,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: colors.subtle,
    backgroundColor: colors.surface,
  },
  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-evenly",
    columnGap: spacing.sm,
    borderRadius: radii.control,
    backgroundColor: colors.surface,
  },
  replace: { paddingHorizontal: spacing.xs, marginHorizontal: -spacing.xs - 2 },
  centred: { textAlign: "center" },
  tag: { position: "absolute", top: spacing.md, left: spacing.md, pointerEvents: "none" },
  removed: { padding: spacing.md, borderRadius: radii.control, backgroundColor: colors.warningSoft },
});
