/*
 * Draws the form for a venue's card, while useCardForm holds the values, the message and the kept
 * draft. Each field reads its value from the hook and sends its change back through edit, so
 * nothing typed is stored in this component. A kept draft that is still unresolved locks the
 * fields, the booking switch and the save button, and the strip at the top offers to restore it.
 */
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { PublicPlace } from "../../../core/api/catalogue";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { heading } from "../../../ui/a11y";
import { Button } from "../../../ui/buttons/Button";
import { FocusPressable } from "../../../ui/buttons/press";
import { Field } from "../../../ui/fields/Field";
import { formStyles } from "../../../ui/formStyles";
import { AppIcon } from "../../../ui/icons/AppIcon";
import { SoftIcon, type SoftIconName } from "../../../ui/icons/SoftIcon";
import { Failure } from "../../../ui/loading/Failure";
import { PageScroll } from "../../../ui/PageScroll";
import { NoteText } from "../../../ui/text/NoteText";
import { Surface } from "../../../ui/text/Surface";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { DraftStrip } from "../../../vorodaze/drafts/DraftStrip";
import { type FormsCopy, vorodazeFormsCopy } from "../vorodazeFormsCopy";
import type { CardFormEdits } from "./cardForm";
import { useCardForm } from "./useCardForm";

/**
 * The screen passes fresh as false while a read of the place is under way, and it goes on to
 * useCardForm unchanged.
 */
type PlaceEditFormProps = { place: PublicPlace; managerId: string; fresh: boolean };

/**
 * Shared by the three link fields. Capitals and autocorrection are off because they would alter an
 * address as it is typed. With as const, values such as "url" keep their literal types instead of
 * widening to string.
 */
const LINK = { placeholder: "https://...", keyboardType: "url", autoCapitalize: "none", autoCorrect: false } as const;

export function PlaceEditForm({ place, managerId, fresh }: PlaceEditFormProps) {
  const copy = vorodazeFormsCopy[useI18n().locale];
  // The message is null or a key of the copy. "editSaved" gets the green plate and any other key
  // is drawn as a failure with copy[message], so a new message needs its text in the copy.
  const { values, message, draft, saving, edit, restore, save } = useCardForm(place, managerId, fresh);
  // One flag locks all inputs together. A control added to this form has to respect it too, or
  // values could change while the draft is undecided.
  const locked = draft.unresolved;
  // The switch sends the opposite of the value drawn: while this is true, a press calls edit with
  // bookingEnabled false.
  const bookable = values.bookingEnabled;
  // Builds the props that tie a text field to the form. bookingEnabled is excluded because it is a
  // boolean and has its own switch; the other values go into the fields as text. The result is
  // spread last, so it would win over an equal prop set before it.
  const input = (field: Exclude<keyof CardFormEdits, "bookingEnabled">) => ({
    value: values[field],
    editable: !locked,
    // The computed key changes one field at a time: typing "terrace" under input("features") calls
    // edit({ features: "terrace" }). The text is passed on as typed, without trimming.
    onChangeText: (text: string) => edit({ [field]: text }),
  });

  return (
    <PageScroll>
      <DraftStrip draft={draft} onRestore={restore} describe={(edits) => draftRows(edits, copy)} />
      <View>
        <Text {...heading(2)} style={textStyle("figure", colors.ink, "700")}>
          {place.name}
        </Text>
        <Text style={textStyle("body", colors.muted)}>{place.address}</Text>
      </View>
      <FormCard icon="star" title={copy.editOfferTitle} help={copy.editOfferHelp}>
        <Field
          label={copy.editOfferLabel}
          placeholder={copy.editOfferPlaceholder}
          multiline
          {...input("specialOffer")}
        />
      </FormCard>
      <FormCard icon="booking" title={copy.editBookingTitle} help={copy.editBookingHelp}>
        <FocusPressable
          accessibilityRole="switch"
          accessibilityLabel={copy.editBookingTitle}
          accessibilityState={{ checked: bookable, disabled: locked }}
          disabled={locked}
          onPress={() => edit({ bookingEnabled: !bookable })}
          style={[styles.plate, bookable && styles.green]}
        >
          <AppIcon
            name={bookable ? "check-circle" : "close-circle-outline"}
            color={bookable ? colors.accent : colors.muted}
          />
          <Text style={formStyles.itemTitle}>{bookable ? copy.editBookingOn : copy.editBookingOff}</Text>
        </FocusPressable>
      </FormCard>
      <FormCard icon="restaurant" title={copy.editBranchTitle} help={copy.editBranchHelp}>
        <Field
          label={copy.editBranchHint}
          accessibilityLabel={copy.editBranchLabel}
          placeholder={copy.editBranchPlaceholder}
          {...input("branchTitle")}
        />
        <Field
          label={copy.editFeaturesHint}
          accessibilityLabel={copy.editFeaturesLabel}
          placeholder={copy.editFeaturesPlaceholder}
          {...input("features")}
        />
      </FormCard>
      <FormCard icon="phone" title={copy.editContactsTitle}>
        <Field label={copy.editPhoneLabel} placeholder="+7 701 000 0000" keyboardType="phone-pad" {...input("phone")} />
        <Field label={copy.editMenuHint} accessibilityLabel={copy.editMenuLabel} {...LINK} {...input("menuUrl")} />
        <Field
          label={copy.editBookingUrlHint}
          accessibilityLabel={copy.editBookingUrlLabel}
          {...LINK}
          {...input("bookingUrl")}
        />
        <Field
          label={copy.editWebsiteHint}
          accessibilityLabel={copy.editWebsiteLabel}
          {...LINK}
          {...input("website")}
        />
      </FormCard>
      {message === "editSaved" ? (
        <View role="alert" style={[styles.plate, styles.green]}>
          <AppIcon name="check-circle" color={colors.accent} />
          <Text style={formStyles.itemTitle}>{copy.editSaved}</Text>
        </View>
      ) : null}
      {message && message !== "editSaved" ? <Failure text={copy[message]} /> : null}
      <Button label={copy.editSave} loading={saving} disabled={locked} onPress={save} />
    </PageScroll>
  );
}

/**
 * Turns a kept draft into labelled rows for the strip. The list is written by hand, so a field
 * added to CardFormEdits shows up only when it gets a row here. Empty values keep their rows, and
 * the booking flag becomes the same words that the switch shows. Where a field has both a hint and
 * an accessibility label, the row uses the latter.
 */
function draftRows(edits: CardFormEdits, copy: FormsCopy): [label: string, value: string][] {
  return [
    [copy.editPhoneLabel, edits.phone],
    [copy.editWebsiteLabel, edits.website],
    [copy.editMenuLabel, edits.menuUrl],
    [copy.editBookingUrlLabel, edits.bookingUrl],
    [copy.editOfferLabel, edits.specialOffer],
    [copy.editBranchLabel, edits.branchTitle],
    [copy.editFeaturesLabel, edits.features],
    [copy.editBookingTitle, edits.bookingEnabled ? copy.editBookingOn : copy.editBookingOff],
  ];
}

type FormCardProps = { icon: SoftIconName; title: string; help?: string; children: ReactNode };

/**
 * Frames a group of fields under an icon and a level 3 heading, one below the venue's name.
 * Without help, as for the contacts, no note is drawn and the fields follow the heading directly.
 */
function FormCard({ icon, title, help, children }: FormCardProps) {
  return (
    <Surface>
      <View style={styles.head}>
        <SoftIcon name={icon} />
        <Text {...heading(3)} style={styles.title}>
          {title}
        </Text>
      </View>
      {help ? <NoteText>{help}</NoteText> : null}
      {children}
    </Surface>
  );
}

/**
 * The green style sets only the background, so it has to follow plate in a style array to override
 * its colour. The title takes the width left beside the icon, which lets a long one wrap.
 */
const styles = StyleSheet.create({
  head: { flexDirection: "row", alignItems: "center", gap: spacing.md },
  title: { ...formStyles.formTitle, flex: 1 },
  plate: {
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.md,
    padding: spacing.md,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: colors.surfaceSecondary,
  },
  green: { backgroundColor: colors.accentSoft },
});
