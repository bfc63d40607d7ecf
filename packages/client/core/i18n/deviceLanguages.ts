/*
 * Gives the phone's language tags, in the user's order of preference.
 */
import { getLocales } from "expo-localization";

export const deviceLanguages = () => getLocales().map((locale) => locale.languageTag);
