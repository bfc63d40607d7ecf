/*
 * Shows a picture on a square tile with a three-colour gradient. The illustration name picks the
 * colours from illustrationTiles, while the picture itself comes separately through source, so the
 * caller has to keep the two matched. The tile's size sets its width, height and corner radius,
 * and the picture fills it without being cropped or stretched.
 */
import { LinearGradient } from "expo-linear-gradient";
import { Image, type ImageSourcePropType, StyleSheet } from "react-native";
import { tileRadius } from "../tokens";

/** The three colours of each tile, from its top left to its bottom right. */
export const illustrationTiles = {
  all: ["#F1F8FF", "#E1EDF9", "#CBDEF1"],
  date: ["#FFF5F2", "#FBE5E4", "#F1CCDA"],
  friends: ["#F5F2FF", "#E8E1FA", "#D5CAEE"],
  family: ["#FFFAED", "#FAEBCF", "#EED8B8"],
  vorodaze: ["#EFF8FC", "#DCECF4", "#BED6E7"],
  dance: ["#F7F1FF", "#EBDDF8", "#D9C6EF"],
  bar: ["#EDFAF9", "#D5F0EF", "#B7DFDF"],
  karaoke: ["#FFF2F7", "#F5DFEE", "#E7C9E2"],
  nature: ["#F2FBEF", "#E1F0D9", "#CBE5C1"],
  food: ["#FFF7EB", "#FCE6CD", "#F1D1B3"],
  coffee: ["#FCF7F0", "#EDE1D3", "#DDC8B2"],
  breakfast: ["#FFFBEA", "#FBEFC8", "#F2DD9E"],
  lounge: ["#F3F5FE", "#E1E5F4", "#CDD4EA"],
  banquet: ["#FFF8EC", "#F9E9CE", "#EED6B4"],
  solo: ["#EDF9FF", "#D9EDF8", "#BEDCEA"],
  group: ["#F6F1FF", "#E9DFF7", "#D9C9EE"],
  qr: ["#EEF9FA", "#DCEFF0", "#C2DFE3"],
  history: ["#F2F6FE", "#E1EAF6", "#CBD9EC"],
  photo: ["#F0F7FD", "#DEEDF8", "#C7DFF0"],
  cuisine_all: ["#E5F8EC", "#CFF2DC", "#B9EACB"],
  cuisine_kazakh: ["#EEF8FF", "#DCEFFC", "#C2E1F5"],
  cuisine_uyghur: ["#FFF9EC", "#FBECCB", "#F1D9A6"],
  cuisine_italian: ["#FFF4F1", "#FCE3DD", "#F3C9C0"],
  cuisine_european: ["#F3F5FE", "#E1E5F4", "#CDD4EA"],
  cuisine_georgian: ["#EDFAF9", "#D5F0EF", "#B7DFDF"],
  cuisine_mediterranean: ["#F2FBEF", "#E1F0D9", "#CBE5C1"],
  cuisine_pan_asian: ["#FFF7EB", "#FCE6CD", "#F1D1B3"],
  cuisine_steakhouse: ["#EEF9FA", "#DCEFF0", "#C2DFE3"],
  cuisine_burgers: ["#FFF2F7", "#F5DFEE", "#E7C9E2"],
  cuisine_chefs: ["#FCF7F0", "#EDE1D3", "#DDC8B2"],
  cuisine_central_asian: ["#EFF8FC", "#DCECF4", "#BED6E7"],
  cuisine_german: ["#F5F2FF", "#E8E1FA", "#D5CAEE"],
  cuisine_seafood: ["#EDFAF9", "#D5F0EF", "#B7DFDF"],
  cuisine_street_food: ["#EEF8FF", "#DCEFFC", "#C2E1F5"],
  cuisine_french: ["#F3F5FE", "#E1E5F4", "#CDD4EA"],
  cuisine_greek: ["#FFF9EC", "#FBECCB", "#F1D9A6"],
  cuisine_grill: ["#FFF8EC", "#F9E9CE", "#EED6B4"],
  cuisine_spanish: ["#F5F2FF", "#E8E1FA", "#D5CAEE"],
  cuisine_japanese: ["#FFF4F1", "#FCE3DD", "#F3C9C0"],
} as const;

/**
 * Derived from the table's keys, so adding a tile there is enough to allow its name, and a
 * misspelt name fails to compile.
 */
export type Illustration = keyof typeof illustrationTiles;

type IllustratedIconProps = {
  source: ImageSourcePropType;
  /**
   * Without a name the tile takes the colours of "all".
   */
  illustration?: Illustration;
  size: number;
  /**
   * Lands on the image, not on the tile around it, so a test that finds it sees the picture's
   * props.
   */
  testID?: string;
};

/** A decorative picture on a softly coloured tile. */
export function IllustratedIcon({ source, illustration = "all", size, testID }: IllustratedIconProps) {
  // start and end are fractions of the tile: at size 100 the gradient runs from 15, 0 to 85, 100,
  // a little steeper than the diagonal.
  return (
    <LinearGradient
      colors={illustrationTiles[illustration]}
      start={{ x: 0.15, y: 0 }}
      end={{ x: 0.85, y: 1 }}
      style={[styles.tile, { width: size, height: size, borderRadius: tileRadius(size) }]}
    >
      <Image
        aria-hidden
        accessible={false}
        source={source}
        resizeMode="contain"
        style={styles.picture}
        testID={testID}
      />
    </LinearGradient>
  );
}

/**
 * The hidden overflow clips the picture to the rounded corners. With flexShrink at 0 the tile
 * stays square in a row that is short of room.
 */
const styles = StyleSheet.create({
  tile: { overflow: "hidden", flexShrink: 0 },
  picture: { width: "100%", height: "100%" },
});
