/*
 * Draws the part of the claim form that says which venue is meant, in one of two modes. With
 * `isNew` the applicant types the name, address and link; otherwise a venue is searched for in the
 * catalogue and then shown as a card. Choices and texts go up to the parent, which passes them
 * back through `form`, so this component has no state.
 */
import { StyleSheet, Text, View } from "react-native";
import { IconButton } from "../../../ui/buttons/IconButton";
import { TextButton } from "../../../ui/buttons/TextButton";
import { Field } from "../../../ui/fields/Field";
import { formStyles } from "../../../ui/formStyles";
import { NoteText } from "../../../ui/text/NoteText";
import { Surface } from "../../../ui/text/Surface";
import { colors, radii, spacing } from "../../../ui/tokens";
import { MAP_HOST } from "../../vocabulary/build2GisUrl";
import type { FormsCopy } from "../vorodazeFormsCopy";
import { CatalogueSearch } from "./CatalogueSearch";
import type { ClaimForm } from "./claimForm";

type VenueStepProps = {
  copy: FormsCopy;
  form: ClaimForm;
  onChange: (change: Partial<ClaimForm>) => void;
  /**
   * Apart from `onChange` because a switch does more than set `isNew`: the parent also clears the
   * chosen venue and the error.
   */
  onSwitch: (isNew: boolean) => void;
};

export function VenueStep({ copy, form, onChange, onSwitch }: VenueStepProps) {
  // The fields limit only the greatest length. The least lengths, 2 for the name and 5 for the
  // address after trimming, are checked by `readClaim`.
  if (form.isNew) {
    return (
      <Surface title={copy.claimNewPlaceStep}>
        <Field
          label={copy.claimVenueNameLabel}
          maxLength={120}
          value={form.venueName}
          onChangeText={(venueName) => onChange({ venueName })}
        />
        <Field
          label={copy.claimVenueAddressLabel}
          placeholder={copy.claimVenueAddressPlaceholder}
          maxLength={200}
          value={form.address}
          onChangeText={(address) => onChange({ address })}
        />
        <Field
          label={copy.claimVenueLinkLabel}
          placeholder={`https://${MAP_HOST}/almaty/firm/…`}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          maxLength={2048}
          value={form.link}
          onChangeText={(link) => onChange({ link })}
        />
        <NoteText>{copy.claimNewPlaceNote}</NoteText>
        <TextButton role="link" underlined label={copy.claimFindInCatalog} onPress={() => onSwitch(false)} />
      </Surface>
    );
  }
  // The search is mounted only while nothing is chosen. Clearing the card mounts it afresh, with
  // an empty text, since `CatalogueSearch` keeps its text to itself. The way to the other mode is
  // offered beside the search alone, so a chosen venue has to be cleared first.
  return (
    <Surface title={copy.claimPlaceStep}>
      {form.chosen ? (
        <View style={styles.chosen}>
          <View style={styles.texts}>
            <Text style={formStyles.subTitle}>{form.chosen.name}</Text>
            <Text style={formStyles.itemMeta}>{form.chosen.address}</Text>
          </View>
          <IconButton
            icon="close-circle"
            label={copy.claimChangePlace}
            onPress={() => onChange({ chosen: null })}
            style={styles.clear}
          />
        </View>
      ) : (
        <>
          <CatalogueSearch label={copy.claimSearchPlaceholder} onChoose={(chosen) => onChange({ chosen })} />
          <TextButton role="link" underlined label={copy.claimNotInCatalog} onPress={() => onSwitch(true)} />
        </>
      )}
    </Surface>
  );
}

/**
 * `texts` takes the free width, which lets a long name or address wrap and keeps the clear button
 * at the edge.
 */
const styles = StyleSheet.create({
  chosen: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: colors.accent,
    backgroundColor: colors.accentPale,
  },
  texts: { flex: 1 },
  clear: { backgroundColor: "transparent" },
});
