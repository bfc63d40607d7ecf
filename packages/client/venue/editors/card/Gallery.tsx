/*
 * Lays out the profile photos as a grid of absolutely placed tiles, with an optional tile for
 * adding one more. The container's measured width gives the boxes, and the boxes give the
 * container its height. Selection belongs to the caller: a press reports a photo's key, and the
 * `selected` key comes back as a prop. The order of `photos` sets the numbering and the cover.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { selectionButton } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { type EditorCopy, useEditorCopy } from "../copy/editorCopy";
import { AddPhotoArt, Tag } from "../kit";
import { PreviewImage } from "../media/PreviewImage";
import { galleryGrid, type TileBox } from "./galleryGrid";
import type { ProfilePhoto } from "./profilePhotos";

/**
 * A disabled add tile still takes its place in the grid; a null `add` removes the tile.
 */
type Add = { disabled: boolean; onPress: () => void };
type GalleryProps = {
  /**
   * Position in this list has meaning: the first photo is labelled as the cover.
   */
  photos: ProfilePhoto[];
  token: string;
  selected: string | undefined;
  onSelect: (key: string) => void;
  onOpen: (key: string) => void;
  add: Add | null;
};

/**
 * `position` counts from zero. A hidden photo at position 0 is named as number 1 with both the
 * cover and the hidden suffix.
 */
export const photoTitle = ({ visible }: ProfilePhoto, position: number, copy: EditorCopy): string =>
  copy.photoName(position + 1) + (position === 0 ? copy.coverSuffix : "") + (visible ? "" : copy.hiddenSuffix);

export function Gallery({ photos, token, selected, onSelect, onOpen, add }: GalleryProps) {
  const copy = useEditorCopy();
  // Zero means not measured yet; `onLayout` sets the real width and sets it again when the
  // container is resized.
  const [width, setWidth] = useState(0);
  const boxOf = galleryGrid(width);
  // No boxes exist before the width is known, so nothing is drawn at a wrong size. Afterwards five
  // photos with an `add` give six boxes, the last for the add tile.
  const boxes = Array.from({ length: width > 0 ? photos.length + (add ? 1 : 0) : 0 }, (_, position) => boxOf(position));

  // Absolute children don't stretch their parent, so the height is set to the lowest tile edge.
  // The 0 in `Math.max` matters for an empty list, which would otherwise give -Infinity.
  return (
    <View
      role="group"
      accessibilityLabel={copy.photoOrder}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
      style={{ height: Math.max(0, ...boxes.map(({ top, height }) => top + height)) }}
      testID="editor-gallery-grid"
    >
      {boxes.map((box, position) => {
        // Undefined only at the extra position past the last photo, which belongs to the add tile.
        const photo = photos[position];
        if (!photo) return add && <AddTile key="add" box={box} {...add} />;
        // The first press on a photo selects it; a press on the one already selected opens it.
        const chosen = photo.key === selected;
        return (
          <Tile
            key={photo.key}
            photo={photo}
            position={position}
            box={box}
            token={token}
            selected={chosen}
            onPress={() => (chosen ? onOpen : onSelect)(photo.key)}
          />
        );
      })}
    </View>
  );
}

type TileProps = {
  photo: ProfilePhoto;
  position: number;
  box: TileBox;
  token: string;
  selected: boolean;
  onPress: () => void;
};

/**
 * Draws one photo with two rows of tags, the number at the top and the cover, hidden and fresh
 * marks at the bottom. A hidden photo is faded but can still be pressed, so it can be selected and
 * opened.
 */
function Tile({ photo, position, box, token, selected, onPress }: TileProps) {
  const copy = useEditorCopy();
  // One title serves both the button and the image, so position and visibility are also spoken.
  const title = photoTitle(photo, position, copy);
  return (
    <FocusPressable
      {...selectionButton(selected)}
      accessibilityLabel={title}
      onPress={onPress}
      style={[styles.tile, box, selected && styles.selected]}
      testID={`editor-photo-${position + 1}`}
    >
      <PreviewImage
        path={photo.preview}
        token={token}
        width={box.width}
        height={box.height}
        label={title}
        fallback={<AddPhotoArt size={Math.min(52, box.height / 2)} />}
        style={!photo.visible && styles.hidden}
      />
      <View style={styles.tags}>
        <Tag label={String(position + 1)} tone="dark" />
      </View>
      <View style={styles.tags}>
        {position === 0 ? <Tag label={copy.cover} /> : null}
        {photo.visible ? null : <Tag label={copy.hidden} tone="dark" />}
        {photo.fresh ? <Tag label={copy.fresh} tone="warn" /> : null}
      </View>
    </FocusPressable>
  );
}

/**
 * The picture is half the box height but at most 52: a box of 80 gets 40, a box of 120 gets 52.
 * The hint appears only from a height of 96, as shorter boxes have little room under the label.
 */
function AddTile({ box, disabled, onPress }: Add & { box: TileBox }) {
  const copy = useEditorCopy();
  return (
    <FocusPressable
      accessibilityRole="button"
      accessibilityLabel={copy.addPhoto}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, styles.add, box]}
    >
      <AddPhotoArt size={Math.min(52, box.height / 2)} />
      <Text style={textStyle("tileLabel")}>{copy.addTile}</Text>
      {box.height >= 96 ? <Text style={textStyle("tileLabel", colors.muted, "400")}>{copy.addTileHint}</Text> : null}
    </FocusPressable>
  );
}

/**
 * The `box` of each tile supplies its place and size. `space-between` pushes the two tag rows
 * apart; `add` comes after `tile` in the style list, so its centring and zero padding win.
 */
const styles = StyleSheet.create({
  tile: {
    position: "absolute",
    justifyContent: "space-between",
    overflow: "hidden",
    padding: spacing.xs - 1,
    borderRadius: radii.control,
  },
  selected: { borderWidth: 3, borderColor: colors.accent },
  hidden: { opacity: 0.45 },
  tags: { flexDirection: "row", flexWrap: "wrap", gap: 2 },
  add: {
    alignItems: "center",
    justifyContent: "center",
    padding: 0,
    borderWidth: 2,
    borderStyle: "dashed",
    borderColor: colors.subtle,
  },
});
