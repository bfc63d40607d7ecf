/*
 * Shows a strip above saved edits with a choice of what to do with them. The draft handle drives
 * everything: null edits hide the strip, a current draft can be restored, and a stale one can be
 * viewed as label and value pairs but not put back. Either kind can be discarded. The strip's own
 * state is just whether the old values are unfolded; restoring is left to the parent.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useI18n } from "../../core/i18n/I18nProvider";
import { Button } from "../../ui/buttons/Button";
import { colors, radii, spacing, textStyle } from "../../ui/tokens";
import { vorodazeShellCopy } from "../shellCopy";
import type { KeptDraftHandle } from "./useKeptDraft";

type DraftStripProps<Edits> = {
  /**
   * Supplies the edits, whether they are still current, and the drop action.
   */
  draft: KeptDraftHandle<Edits>;
  /**
   * Takes no edits, so the parent must apply them from the same draft; it is reachable while the
   * draft is current.
   */
  onRestore: () => void;
  /** The draft's values as pairs of label and value. */
  describe: (edits: Edits) => readonly (readonly [label: string, value: string])[];
};

/** Offers unsaved edits back that were made before the editor went away. */
export function DraftStrip<Edits>({ draft, onRestore, describe }: DraftStripProps<Edits>) {
  // Both hooks stay above the early return, since React needs the same hook order on each render,
  // with or without a draft.
  const copy = vorodazeShellCopy[useI18n().locale];
  // Survives while the strip renders nothing, because returning null doesn't unmount it.
  const [shown, setShown] = useState(false);
  if (draft.edits === null) return null;

  // Checking current as well closes the list if the draft stops being stale while unfolded. Null
  // means no list at all, whereas an empty array still opens the panel with one "empty" line, so
  // the two must stay distinct.
  const values = shown && !draft.current ? describe(draft.edits) : null;
  return (
    <View accessibilityLiveRegion="polite" style={styles.strip} testID="vorodaze-draft">
      <View style={styles.texts}>
        <Text style={styles.offer}>{draft.current ? copy.draftOffer : copy.draftStale}</Text>
        <Text style={styles.decide}>{draft.current ? copy.draftDecide : copy.draftDecideStale}</Text>
      </View>
      <View style={styles.actions}>
        {draft.current ? (
          <Button label={copy.draftRestore} onPress={onRestore} testID="vorodaze-draft-restore" />
        ) : (
          <Button
            label={shown ? copy.draftHideOld : copy.draftShowOld}
            variant="secondary"
            accessibilityState={{ expanded: shown }}
            onPress={() => setShown(!shown)}
            style={styles.quiet}
            testID="vorodaze-draft-show"
          />
        )}
        <Button
          label={copy.draftDiscard}
          variant="secondary"
          onPress={draft.drop}
          style={styles.quiet}
          testID="vorodaze-draft-discard"
        />
      </View>
      {values ? (
        <View style={styles.values} testID="vorodaze-draft-values">
          {values.length === 0 ? <Text style={styles.value}>{copy.draftEmptyValue}</Text> : null}
          {values.map(([label, value], position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and the rows keep their order
            <View key={position}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{value || copy.draftEmptyValue}</Text>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { padding: spacing.lg, gap: spacing.md, borderRadius: radii.card, backgroundColor: colors.warningSoft },
  texts: { gap: spacing.xs },
  offer: textStyle("body", colors.ink, "600"),
  decide: textStyle("meta", colors.warningText),
  actions: { flexDirection: "row", flexWrap: "wrap", gap: spacing.sm },
  quiet: { backgroundColor: colors.surface },
  values: { gap: spacing.md, padding: spacing.lg, borderRadius: radii.control, backgroundColor: colors.surface },
  label: textStyle("meta", colors.muted),
  value: textStyle("body"),
});
