/*
 * Shows a staff document as formatted text and sends the same blocks on as plain text. The chosen
 * language feeds `build`, and its blocks go both to the screen and to `documentText`, so what is
 * sent matches what is read. The outcome of sending is kept in state and drives the notes below
 * the paper.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { Locale } from "../../../core/i18n/locale";
import { type ShareResult, shareOrCopy } from "../../../core/share/shareOrCopy";
import { Button } from "../../../ui/buttons/Button";
import { DocumentText } from "../../../ui/text/DocumentText";
import { colors, radii, spacing } from "../../../ui/tokens";
import { Chip, FormTitle, Group, kit, LinkAction, Note } from "../../kit/kit";
import { documentText, type StaffDocumentBlock } from "./blocks";
import { staffDocumentsCopy } from "./staffDocumentsCopy";

const LANGUAGES = ["ru", "kk", "en"] as const;

type StaffDocumentPanelProps = {
  title: string;
  /** of the panel's own words, and at first of the document */
  initialLocale: Locale;
  /**
   * Called on each render of the panel, so it should be quick and free of side effects.
   */
  build: (language: Locale) => StaffDocumentBlock[];
  onClose: () => void;
};

/** A document in the language of the reader's choice, ready to be sent on as plain text. */
export function StaffDocumentPanel({ title, initialLocale, build, onClose }: StaffDocumentPanelProps) {
  // Tied to the initial locale, not the chosen one: picking "kk" in a Russian panel changes the
  // paper, while the buttons and notes stay Russian.
  const t = staffDocumentsCopy[initialLocale];
  const [language, setLanguage] = useState(initialLocale);
  const [result, setResult] = useState<ShareResult | null>(null);
  const blocks = build(language);
  const send = async () => {
    // Clears the last outcome before waiting, so an old note is not taken for the new result.
    // Results other than "copied" and "failed" show no note.
    setResult(null);
    setResult(await shareOrCopy({ message: documentText(blocks) }));
  };
  return (
    <View testID="till-staff-document" style={[kit.item, kit.form]}>
      <FormTitle>{title}</FormTitle>
      <Group kind="chips" label={t.language}>
        {LANGUAGES.map((each) => (
          <Chip
            key={each}
            label={t.languages[each]}
            accessibilityLabel={`${t.language}: ${t.languages[each]}`}
            selected={each === language}
            onPress={() => setLanguage(each)}
          />
        ))}
      </Group>
      <View style={styles.paper}>
        <DocumentText bullets label={title} blocks={blocks} />
      </View>
      <Note>{t.blanksNote}</Note>
      {result === "copied" ? <Note live>{t.copied}</Note> : null}
      {result === "failed" ? (
        <Note live tone="alert">
          {t.shareFailed}
        </Note>
      ) : null}
      <View style={kit.actions}>
        <Button variant="secondary" icon="share-variant" label={t.send} onPress={send} style={kit.selfStart} />
        <LinkAction label={t.close} onPress={onClose} style={kit.selfCentre} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  paper: { padding: spacing.md, borderRadius: radii.control, borderWidth: 1, borderColor: colors.surfaceTertiary },
});
