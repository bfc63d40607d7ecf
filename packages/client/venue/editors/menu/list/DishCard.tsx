import { memo, useEffect, useRef } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { PublishedDish } from "../../../../core/api/content";
import { FocusPressable } from "../../../../ui/buttons/press";
import { focusView } from "../../../../ui/focus";
import { colors, radii, shadows, spacing, textStyle } from "../../../../ui/tokens";
import { type EditorCopy, useEditorCopy } from "../../copy/editorCopy";
import { AddPhotoArt, AvailabilityPill, Note, OrderButtons, SmallButton, Tag, type TagProps } from "../../kit";
import { PreviewImage } from "../../media/PreviewImage";
import { dishChanged, type MenuDishForm } from "../menuForm";
import { dishPrice, editorMoney } from "../prices";

export type DishAction = "open" | "upload" | "earlier" | "later" | "available" | "soldOut" | "arrived";

type DishCardProps = {
  dish: MenuDishForm;
  before: PublishedDish | undefined;
  width: number;
  token: string;
  branchTitle: string;
  editable: boolean;
  first: boolean;
  last: boolean;
  /** how it has just been moved */
  moved: "earlier" | "later" | null;
  stopList: "open" | "waiting" | "closed";
  /** whose photo is on its way */
  upload: "idle" | "own" | "other";
  act: (action: DishAction, id: string) => void;
};

export const photoHeight = (width: number) => Math.round(width * 0.75);

function dishTag(dish: MenuDishForm, before: PublishedDish | undefined, { tag }: EditorCopy): TagProps | null {
  if (dish.deleted) return { label: tag.deleted };
  if (!dish.published) return { label: tag.fresh, tone: "warn" };
  if (dish.photoMediaId) return { label: tag.newPhoto, tone: "warn" };
  if (dish.removePhoto) return { label: tag.noPhoto };
  return dishChanged(dish, before) ? { label: tag.changed } : null;
}

/** Every letter typed in the sheet makes a new list; without `memo` it would draw every mounted card. */
export const DishCard = memo(function DishCard(props: DishCardProps) {
  const { dish, before, width, editable, first, last, moved, act } = props;
  const copy = useEditorCopy();
  const label = dish.name.trim() || copy.newDish;
  const price = dishPrice(dish);
  const earlier = useRef<View>(null);
  const later = useRef<View>(null);

  // In another line the card is mounted anew; the focus goes along, to the arrow that can go on.
  useEffect(() => {
    if (!moved) return;
    focusView(last || (moved === "earlier" && !first) ? earlier : later);
    act("arrived", dish.id);
  }, [moved, first, last, act, dish.id]);

  return (
    <View testID={`dish-${dish.id}`} style={[styles.card, { width }]}>
      <DishCardPhoto {...props} label={label} />
      <View style={styles.body}>
        <Text numberOfLines={2} style={[textStyle("body", colors.ink, "700"), dish.deleted && styles.struck]}>
          {label}
        </Text>
        {dish.description ? (
          <Text numberOfLines={2} style={styles.muted}>
            {dish.description}
          </Text>
        ) : null}
        {dish.alcohol ? <Note tone="warn" text={copy.alcohol} /> : null}
        <View style={styles.figures}>
          <Text numberOfLines={1} style={[styles.muted, styles.portion]}>
            {dish.portion}
          </Text>
          <Text style={styles.price}>
            {before && price !== (before.price_minor ?? null) ? (
              <>
                <Text style={styles.oldPrice}>{editorMoney(before.price_minor, copy)}</Text>{" "}
              </>
            ) : null}
            {price === "invalid" ? dish.price : editorMoney(price, copy)}
          </Text>
        </View>
      </View>
      {editable ? (
        <View style={styles.foot}>
          <OrderButtons
            earlier={{
              ref: earlier,
              label: copy.dishUp(label),
              disabled: first,
              onPress: () => act("earlier", dish.id),
            }}
            later={{ ref: later, label: copy.dishDown(label), disabled: last, onPress: () => act("later", dish.id) }}
          />
          <SmallButton
            icon="pencil-outline"
            label={copy.edit}
            accessibilityLabel={copy.editA11y(label)}
            onPress={() => act("open", dish.id)}
            testID={`dish-edit-${dish.id}`}
          />
        </View>
      ) : null}
    </View>
  );
});

function DishCardPhoto({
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
}: DishCardProps & { label: string }) {
  const copy = useEditorCopy();
  const height = photoHeight(width);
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
  card: {
    flexShrink: 1,
    overflow: "hidden",
    borderRadius: radii.card,
    backgroundColor: colors.surface,
    ...shadows.card,
  },
  // Only the photo fades: faded text could not be read.
  deleted: { opacity: 0.55 },
  struck: { color: colors.muted, textDecorationLine: "line-through" },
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
  body: { flexGrow: 1, gap: spacing.xs, padding: spacing.md },
  muted: textStyle("meta", colors.muted),
  figures: { marginTop: "auto", flexDirection: "row", alignItems: "baseline", gap: spacing.sm, paddingTop: spacing.xs },
  portion: { flex: 1 },
  price: { ...textStyle("body", colors.ink, "700"), flexShrink: 1 },
  oldPrice: { ...textStyle("meta", colors.muted), textDecorationLine: "line-through" },
  foot: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.md,
  },
});
