/*
 * Draws the upper part of a dish card: the photo as a button that opens the dish, with the
 * availability pill, a status tag and the button for replacing the photo laid over it. Nothing
 * here changes the menu itself; a press goes out through `act` with the dish's id, and the caller
 * decides what follows. What is shown rests on the edited dish, the published dish it is compared
 * with, and the state of the stop list and of a running upload.
 */
import { StyleSheet, View } from "react-native";
import type { PublishedDish } from "../../../../core/api/content";
import { FocusPressable } from "../../../../ui/buttons/press";
import { colors, radii, spacing } from "../../../../ui/tokens";
import { type EditorCopy, useEditorCopy } from "../../copy/editorCopy";
import { AddPhotoArt, AvailabilityPill, Note, SmallButton, Tag, type TagProps } from "../../kit";
import { PreviewImage } from "../../media/PreviewImage";
import { dishChanged, type MenuDishForm } from "../menuForm";

/**
 * "available" and "soldOut" name the state wanted, not the present one. The photo part sends these
 * two, "open" and "upload"; the other three share the type because one handler in the list takes
 * them all.
 */
export type DishAction = "open" | "upload" | "earlier" | "later" | "available" | "soldOut" | "arrived";

export type DishCardPhotoProps = {
  dish: MenuDishForm;
  before: PublishedDish | undefined;
  width: number;
  token: string;
  branchTitle: string;
  editable: boolean;
  /**
   * "closed" hides the pill, "waiting" shows it disabled, and "open" lets it be pressed.
   */
  stopList: "open" | "waiting" | "closed";
  /** whose photo is on its way */
  upload: "idle" | "own" | "other";
  act: (action: DishAction, id: string) => void;
};

/**
 * Keeps the photo at 4:3 in whole units: a width of 260 gives 195, and 262 gives 197 from 196.5.
 * The card for adding a dish builds its height on the same function, so a new ratio changes both.
 */
export const photoHeight = (width: number) => Math.round(width * 0.75);

/**
 * The first match wins, so the order of the tests is the order of importance: a deleted dish with
 * a new photo is tagged only as deleted. The general comparison with the published dish comes
 * last, and null leaves the tag out.
 */
function dishTag(dish: MenuDishForm, before: PublishedDish | undefined, { tag }: EditorCopy): TagProps | null {
  if (dish.deleted) return { label: tag.deleted };
  if (!dish.published) return { label: tag.fresh, tone: "warn" };
  if (dish.photoMediaId) return { label: tag.newPhoto, tone: "warn" };
  if (dish.removePhoto) return { label: tag.noPhoto };
  return dishChanged(dish, before) ? { label: tag.changed } : null;
}

export function DishCardPhoto({
  dish,
  before,
  width,
  token,
  branchTitle,
  editable,
  stopList,
  upload,
  act,
  label,
}: DishCardPhotoProps & { label: string }) {
  const copy = useEditorCopy();
  const height = photoHeight(width);
  // Besides showing the pill, this decides whether a sold-out photo fades, so the photo is not
  // dimmed for being sold out without the pill that explains it.
  const stoppable = stopList !== "closed" && dish.published && !dish.deleted;
  const soldOut = dish.unavailableToday;
  const tag = dishTag(dish, before, copy);

  return (
    <View style={{ height }}>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={editable ? copy.editA11y(label) : copy.openDishPhoto(label)}
        onPress={() => act("open", dish.id)}
        style={[styles.photo, dish.deleted && styles.deleted]}
      >
        {dish.hasPhoto && dish.preview ? (
          <PreviewImage
            path={dish.preview}
            token={token}
            width={width}
            height={height}
            label={label}
            fallback={<AddPhotoArt size={72} />}
            style={stoppable && soldOut && styles.soldOut}
          />
        ) : (
          <>
            <AddPhotoArt size={72} />
            {editable && !dish.deleted ? <Note text={copy.addDishPhoto} /> : null}
          </>
        )}
      </FocusPressable>
      <View style={styles.marks}>
        {stoppable ? (
          <AvailabilityPill
            available={!soldOut}
            text={soldOut ? copy.unavailable : copy.available}
            label={copy.availability(branchTitle, label)}
            disabled={stopList === "waiting"}
            onPress={() => act(soldOut ? "available" : "soldOut", dish.id)}
          />
        ) : null}
        {tag ? (
          <View style={styles.tag}>
            <Tag {...tag} />
          </View>
        ) : null}
      </View>
      {editable && dish.hasPhoto && !dish.deleted ? (
        <SmallButton
          variant="dark"
          label={upload === "own" ? copy.uploading : copy.replacePhoto}
          accessibilityLabel={copy.replacePhotoA11y(label)}
          disabled={upload !== "idle"}
          onPress={() => act("upload", dish.id)}
          style={styles.replace}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // Only the photo fades: faded text could not be read.
  deleted: { opacity: 0.55 },
  photo: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.sm,
    borderTopLeftRadius: radii.card,
    borderTopRightRadius: radii.card,
    overflow: "hidden",
    backgroundColor: colors.accentPale,
  },
  soldOut: { opacity: 0.5 },
  marks: {
    position: "absolute",
    top: spacing.sm,
    left: spacing.sm,
    right: spacing.sm,
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: spacing.xs,
    pointerEvents: "box-none",
  },
  tag: { marginLeft: "auto", pointerEvents: "none" },
  replace: { position: "absolute", right: spacing.sm, bottom: spacing.sm, paddingHorizontal: spacing.sm },
});
