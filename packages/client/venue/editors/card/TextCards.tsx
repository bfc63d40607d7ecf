/*
 * Edits the card's texts: the description in one language at a time, and the contacts, links,
 * offers and branch titles. Both cards are controlled by the editor's form: a field shows the text
 * as typed, and each keystroke calls edit with that one field, which marks it as touched and
 * leaves the others alone. Validation arrives ready in problems and is shown as notes near the
 * fields it concerns.
 */
import { StyleSheet, View } from "react-native";
import type { Locale } from "../../../core/i18n/locale";
import { Field, type FieldProps } from "../../../ui/fields/Field";
import { Segmented } from "../../../ui/fields/Segmented";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { useEditorCopy } from "../copy/editorCopy";
import { EditorCard, Note } from "../kit";
import { DESCRIPTIONS, fieldLabels, LANGUAGES, LINK_FIELDS } from "./profileRules";
import type { ProfileEditorModel } from "./useProfileEditor";

/**
 * The parent owns the language, since the guest preview shows the same one.
 */
type DescriptionCardProps = { editor: ProfileEditorModel; language: Locale; onLanguage: (language: Locale) => void };

export function DescriptionCard({ editor, language, onLanguage }: DescriptionCardProps) {
  const { form, limits, editable, edit, problems } = editor;
  const copy = useEditorCopy();
  // Each language has a text field of its own, so switching changes which field is read and
  // written, and nothing typed in the other languages is lost.
  const field = DESCRIPTIONS[language];
  // A language is marked while its text is blank after trimming, so one holding just spaces is
  // marked too. The accessibility label says the same for those who can't see the mark.
  const options = LANGUAGES.map((key) => {
    const blank = form.texts[DESCRIPTIONS[key]].trim() === "";
    const name = copy.languages[key];
    return {
      key,
      label: copy.languageShort[key],
      accessibilityLabel: blank ? copy.languageEmpty(name) : name,
      marked: blank,
    };
  });

  // The counter takes the raw length, blanks at the ends included, though they are trimmed when
  // the patch is built. The alert about a missing description shows whichever language is chosen.
  return (
    <EditorCard
      title={copy.description}
      action={<Segmented label={copy.languageGroup} options={options} value={language} onChange={onLanguage} />}
    >
      <Field
        multiline
        label={copy.languages[language]}
        value={form.texts[field]}
        maxLength={limits.hook_max}
        editable={editable}
        onChangeText={(text) => edit({ [field]: text })}
        style={styles.description}
        testID="editor-hook"
      />
      <View style={styles.under}>
        <Note text={copy.descriptionHint} style={styles.hint} />
        <Note text={copy.counter(form.texts[field].length, limits.hook_max)} />
      </View>
      {problems.description ? <Note tone="alert" text={copy.descriptionRequired} /> : null}
    </EditorCard>
  );
}

export function ContactsCard({ editor }: { editor: ProfileEditorModel }) {
  const { form, limits, editable, edit, problems } = editor;
  const copy = useEditorCopy();
  const compact = useLayout().sizeClass === "compact";
  const labels = fieldLabels(copy);
  // A plain function and not a component: a component defined during render would be a new type
  // each time, and React would remount the input and drop the focus at every keystroke. The extra
  // props are spread first, so they can't replace the label, value or handler. The key serves the
  // mapped link fields.
  const field = (name: keyof typeof labels, props: Partial<FieldProps>) => (
    <View key={name} style={compact ? styles.whole : styles.half}>
      <Field
        {...props}
        label={labels[name]}
        value={form.texts[name]}
        editable={editable}
        onChangeText={(text) => edit({ [name]: text })}
      />
    </View>
  );
  const offer = { multiline: true, maxLength: limits.offer_max, placeholder: copy.offerPlaceholder };

  // The link alert has a key of its own, so React mounts it as a new note instead of changing the
  // text of the help note in the same place.
  return (
    <EditorCard title={copy.contacts}>
      <View style={styles.fields}>
        {field("phone", { keyboardType: "phone-pad" })}
        {LINK_FIELDS.map((name) =>
          field(name, { keyboardType: "url", autoCapitalize: "none", autoCorrect: false, placeholder: "https://" }),
        )}
      </View>
      {problems.phone ? <Note tone="alert" text={copy.phoneInvalid} /> : null}
      {problems.link ? <Note key="invalid" tone="alert" text={copy.linkInvalid} /> : <Note text={copy.linkHelp} />}
      <View style={styles.fields}>
        {field("special_offer", offer)}
        {field("special_offer_kk", offer)}
        {field("branch_title", { maxLength: limits.branch_title_max })}
        {field("branch_title_en", { maxLength: limits.branch_title_max })}
      </View>
    </EditorCard>
  );
}

/**
 * Outside the compact layout two contact fields share a row: each starts at 40% and grows, and a
 * third wouldn't fit.
 */
const styles = StyleSheet.create({
  description: { minHeight: 138 },
  under: { flexDirection: "row", gap: spacing.md },
  hint: { flex: 1 },
  fields: { flexDirection: "row", flexWrap: "wrap", alignItems: "flex-end", gap: spacing.md },
  whole: { width: "100%" },
  half: { flexGrow: 1, flexBasis: "40%", minWidth: 0 },
});
