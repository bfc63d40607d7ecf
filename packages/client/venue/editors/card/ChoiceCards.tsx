/*
 * Draws the two multiple-choice cards of the profile form, cuisines and features. Neither keeps
 * state: the chosen list comes in, and a press sends the whole new list back through `edit`, to
 * return as props. Cuisines are bounded at both ends, features are not.
 */
import { StyleSheet, Text, View } from "react-native";
import type { CuisineCode } from "../../../core/api/content";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { toggled } from "../../../core/toggled";
import { selectionButton } from "../../../ui/a11y";
import { FocusPressable } from "../../../ui/buttons/press";
import { CheckPill } from "../../../ui/fields/CheckPill";
import { formStyles } from "../../../ui/formStyles";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { IllustratedIcon } from "../../../ui/icons/IllustratedIcon";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { cuisineArt } from "../../vocabulary/cuisineArt";
import { CUISINES, cuisineName } from "../../vocabulary/cuisines";
import { useEditorCopy } from "../copy/editorCopy";
import { EditorCard } from "../kit";
import { type ProfileEdits, VENUE_FEATURES } from "./profileForm";
import { featureName } from "./profileRules";

/**
 * `chosen` holds codes, not labels, and is replaced through `edit`, never changed in place here.
 */
type ChoiceProps<T> = { chosen: T[]; editable: boolean; edit: (fields: ProfileEdits) => void };

export function CuisineCard({ chosen, limit, editable, edit }: ChoiceProps<CuisineCode> & { limit: number }) {
  const { locale } = useI18n();
  const copy = useEditorCopy();
  return (
    <EditorCard title={copy.cuisine} subtitle={copy.cuisineHelp(limit)}>
      <View style={formStyles.wrap}>
        {CUISINES.map((code) => {
          const selected = chosen.includes(code);
          // The last chosen cuisine can't be removed, and no more can be added at the limit. With
          // a limit of 3 and three chosen, those three can still be pressed off while the rest are
          // disabled; with one chosen, that one is locked and the rest are open.
          const disabled = !editable || (selected ? chosen.length === 1 : chosen.length >= limit);
          const { image, tile } = cuisineArt(code);
          // The visible name is cut to one line, so the accessibility label carries the full form
          // of the name.
          return (
            <FocusPressable
              key={code}
              {...selectionButton(selected, disabled)}
              accessibilityLabel={cuisineName(code, locale, "full")}
              disabled={disabled}
              onPress={() => edit({ cuisines: toggled(chosen, code) })}
              style={[styles.cuisine, selected && styles.chosen]}
            >
              <IllustratedIcon source={image} illustration={tile} size={40} />
              <Text numberOfLines={1} style={styles.name}>
                {cuisineName(code, locale)}
              </Text>
              {selected ? <AppIcon name="check" size={18} color={colors.brandDark} /> : null}
            </FocusPressable>
          );
        })}
      </View>
    </EditorCard>
  );
}

/**
 * No minimum or limit applies, so a pill is disabled only when the whole form isn't editable, and
 * the list may become empty.
 */
export function FeaturesCard({ chosen, editable, edit }: ChoiceProps<string>) {
  const { locale } = useI18n();
  const copy = useEditorCopy();
  return (
    <EditorCard title={copy.features} subtitle={copy.featuresHelp}>
      <View style={formStyles.wrap}>
        {VENUE_FEATURES.map((feature) => (
          <CheckPill
            key={feature}
            label={featureName(feature, locale)}
            selected={chosen.includes(feature)}
            disabled={!editable}
            onPress={() => edit({ features: toggled(chosen, feature) })}
          />
        ))}
      </View>
    </EditorCard>
  );
}

/**
 * The outer radius adds the 2-point padding to the control radius, which keeps the tile's corner
 * in line with the artwork inside it.
 */
const styles = StyleSheet.create({
  cuisine: {
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    padding: 2,
    paddingRight: spacing.md,
    borderWidth: 2,
    borderColor: colors.border,
    borderRadius: radii.control + 2,
  },
  // Chosen stays plain to see, also when it can't be taken away.
  chosen: { opacity: 1, borderColor: colors.accent, backgroundColor: colors.accentPale },
  name: { ...textStyle("meta", colors.ink, "600"), flexShrink: 1 },
});
