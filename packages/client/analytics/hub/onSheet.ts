import { StyleSheet } from "react-native";
import { colors } from "../../ui/tokens";

/** A field's own grey would vanish on a sheet of the reports. */
export const onSheet = StyleSheet.create({ field: { backgroundColor: colors.surface } });
