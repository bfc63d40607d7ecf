/*
 * Finds a venue in the catalogue by typed text and hands the chosen one to the parent. The text is
 * part of the query key, so typing is what starts a new search, and the results are drawn straight
 * from the query. The component remembers only the text and the focus; the choice itself lives
 * with the parent.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";
import type { PublicPlace } from "../../../core/api/catalogue";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { FocusPressable } from "../../../ui/buttons/press";
import { formStyles } from "../../../ui/formStyles";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { Spinner } from "../../../ui/loading/Spinner";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { listPlaces } from "../catalogueClient";

type CatalogueSearchProps = { label: string; onChoose: (place: PublicPlace) => void };

export function CatalogueSearch({ label, onChoose }: CatalogueSearchProps) {
  const { t } = useI18n();
  const [text, setText] = useState("");
  // Drives the border of the whole box, because the input's own outline has no width.
  const [focused, setFocused] = useState(false);
  // Each text has a cache entry of its own, so a late answer to "me" is not shown under "med", and
  // going back to an earlier text can reuse its answer. The length is counted without outer
  // spaces: " a " is one character and asks for nothing, while "ab" starts a search.
  const search = useQuery({
    queryKey: ["places-search-claim", text],
    queryFn: () => listPlaces({ q: text, limit: 6 }),
    enabled: text.trim().length >= 2,
  });

  return (
    <View style={styles.search}>
      <View style={[styles.box, focused && styles.focused]}>
        <AppIcon name="magnify" size={20} color={colors.muted} />
        <TextInput
          accessibilityLabel={label}
          placeholder={label}
          placeholderTextColor={colors.muted}
          autoCorrect={false}
          value={text}
          onChangeText={setText}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          style={styles.input}
        />
        {search.isLoading ? <Spinner label={t("loading")} /> : null}
      </View>
      {search.data?.items?.map((place) => (
        <FocusPressable key={place.id} accessibilityRole="button" onPress={() => onChoose(place)} style={styles.result}>
          <Text style={formStyles.subTitle}>{place.name}</Text>
          <Text style={formStyles.itemMeta}>
            {place.district ? `${place.address} (${place.district})` : place.address}
          </Text>
        </FocusPressable>
      ))}
    </View>
  );
}

/**
 * The box has its border of 2 even without focus, only transparent. Focus then changes just the
 * colour, and the content does not shift.
 */
const styles = StyleSheet.create({
  search: { gap: spacing.sm },
  box: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
  },
  focused: { borderColor: colors.ink },
  input: {
    ...textStyle("body"),
    fontSize: 16,
    flex: 1,
    minWidth: 0,
    minHeight: 48,
    outlineStyle: "solid",
    outlineWidth: 0,
  },
  result: {
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.border,
  },
});
