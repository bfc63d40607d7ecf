/*
 * Pairs cuisine codes with their pictures. A lookup goes through `cuisineArt`, which falls back to
 * the `all` entry, so callers get a picture even for a cuisine that has none here.
 */
import type { ImageSourcePropType } from "react-native";
import type { CuisineCode } from "../../core/api/content";
import type { Illustration } from "../../ui/icons/IllustratedIcon";

/**
 * `image` is the bundled picture itself, `tile` the name of an illustration. The type can't tell
 * whether the two belong to the same cuisine, so change them together.
 */
type CuisineArt = { image: ImageSourcePropType; tile: Illustration };

/**
 * Partial lets a code be left out: "uzbek", "turkish" and "thai", for instance, have no entry and
 * take the general picture. `all` is added as a required key, because the fallback would otherwise
 * possibly be undefined. Each `require` is written out with a literal path since the Metro bundler
 * collects assets at build time; a path put together from the code would not be found. For a new
 * cuisine add the file first, as a path without a file breaks the build.
 */
export const CUISINE_ART: Partial<Record<CuisineCode, CuisineArt>> & { all: CuisineArt } = {
  all: { image: require("../../assets/icons/tile/cuisine_all.png"), tile: "cuisine_all" },
  kazakh: { image: require("../../assets/icons/tile/cuisine_kazakh.png"), tile: "cuisine_kazakh" },
  uyghur: { image: require("../../assets/icons/tile/cuisine_uyghur.png"), tile: "cuisine_uyghur" },
  central_asian: { image: require("../../assets/icons/tile/cuisine_central_asian.png"), tile: "cuisine_central_asian" },
  european: { image: require("../../assets/icons/tile/cuisine_european.png"), tile: "cuisine_european" },
  italian: { image: require("../../assets/icons/tile/cuisine_italian.png"), tile: "cuisine_italian" },
  french: { image: require("../../assets/icons/tile/cuisine_french.png"), tile: "cuisine_french" },
  spanish: { image: require("../../assets/icons/tile/cuisine_spanish.png"), tile: "cuisine_spanish" },
  greek: { image: require("../../assets/icons/tile/cuisine_greek.png"), tile: "cuisine_greek" },
  german: { image: require("../../assets/icons/tile/cuisine_german.png"), tile: "cuisine_german" },
  georgian: { image: require("../../assets/icons/tile/cuisine_georgian.png"), tile: "cuisine_georgian" },
  mediterranean: { image: require("../../assets/icons/tile/cuisine_mediterranean.png"), tile: "cuisine_mediterranean" },
  pan_asian: { image: require("../../assets/icons/tile/cuisine_pan_asian.png"), tile: "cuisine_pan_asian" },
  japanese: { image: require("../../assets/icons/tile/cuisine_japanese.png"), tile: "cuisine_japanese" },
  steakhouse: { image: require("../../assets/icons/tile/cuisine_steakhouse.png"), tile: "cuisine_steakhouse" },
  seafood: { image: require("../../assets/icons/tile/cuisine_seafood.png"), tile: "cuisine_seafood" },
  burgers: { image: require("../../assets/icons/tile/cuisine_burgers.png"), tile: "cuisine_burgers" },
  grill: { image: require("../../assets/icons/tile/cuisine_grill.png"), tile: "cuisine_grill" },
  street_food: { image: require("../../assets/icons/tile/cuisine_street_food.png"), tile: "cuisine_street_food" },
  chefs: { image: require("../../assets/icons/tile/cuisine_chefs.png"), tile: "cuisine_chefs" },
};

/** A cuisine without a picture of its own takes the general one. */
export const cuisineArt = (code: CuisineCode): CuisineArt => CUISINE_ART[code] ?? CUISINE_ART.all;
