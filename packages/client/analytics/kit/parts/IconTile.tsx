/*
 * Draws a decorative square tile with a picture in its middle, hidden from screen readers, so the
 * text beside it must carry the meaning.
 */
import { StyleSheet, View } from "react-native";
import { SoftIcon, type SoftIconName } from "../../../ui/icons/SoftIcon";
import { colors, tileRadius } from "../../../ui/tokens";
import { Art, type ArtName } from "./Art";

export type IconTileProps = { icon?: SoftIconName; art?: ArtName };

/**
 * `art` wins where both are given; with neither the tile stays, empty.
 */
export function IconTile({ icon, art }: IconTileProps) {
  return (
    <View aria-hidden style={styles.tile}>
      {art ? <Art name={art} size={32} /> : icon ? <SoftIcon name={icon} size={24} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 36,
    height: 36,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: tileRadius(36),
    backgroundColor: colors.surfaceSecondary,
  },
});
