/*
 * Draws a dish form as one row in the guests' style: photo, name, portion with price, and a plus
 * icon. Everything shown is derived from the dish on each render, so the row holds no state of its
 * own and follows whatever form its parent passes in. The plus is a plain icon in a View and has
 * no press handler.
 */
import { StyleSheet, Text, View } from "react-native";
import { dotted } from "../../../../core/format/joined";
import { formStyles } from "../../../../ui/formStyles";
import { AppIcon } from "../../../../ui/icons/AppIcon";
import { colors, radii, spacing } from "../../../../ui/tokens";
import { useEditorCopy } from "../../copy/editorCopy";
import { Note } from "../../kit";
import { PreviewImage } from "../../media/PreviewImage";
import type { MenuDishForm } from "../menuForm";
import { dishPrice, editorMoney } from "../prices";

/** The dish as a line of the guests' menu. */
export function GuestLine({ dish, token }: { dish: MenuDishForm; token: string }) {
  const copy = useEditorCopy();
  // A name of spaces trims to an empty string, so the placeholder takes its place, here and as the
  // label of the photo.
  const name = dish.name.trim() || copy.guestRowName;
  // This can be "invalid" instead of a price. The row then hands false to dotted, and editorMoney
  // is not called.
  const price = dishPrice(dish);
  return (
    <View style={formStyles.group}>
      <Text style={formStyles.groupLabel}>{copy.guestRow}</Text>
      <View style={styles.line}>
        {dish.hasPhoto && dish.preview ? (
          <View style={styles.thumbnail}>
            <PreviewImage path={dish.preview} token={token} width={64} height={64} label={name} />
          </View>
        ) : null}
        <View style={styles.texts}>
          <Text numberOfLines={2} style={formStyles.itemTitle}>
            {name}
          </Text>
          <Note text={dotted(dish.portion.trim(), price !== "invalid" && editorMoney(price, copy))} />
        </View>
        <View style={styles.plus}>
          <AppIcon name="plus" size={18} color={colors.brandDark} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    padding: spacing.md,
    borderWidth: 1,
    borderColor: colors.surfaceTertiary,
    borderRadius: radii.control,
    backgroundColor: colors.surface,
  },
  thumbnail: { width: 64, height: 64, overflow: "hidden", borderRadius: radii.inner },
  texts: { flex: 1 },
  plus: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: radii.pill,
    backgroundColor: colors.accentSoft,
  },
});
