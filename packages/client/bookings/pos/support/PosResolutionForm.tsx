/*
 * Edits a draft that the parent owns: changes go up through onChange and come back as props, so
 * the form keeps no state of its own. On each render manualRecord turns the draft into a record or
 * nothing, which decides whether saving is possible. A save adds a request id to that record and
 * hands it to onSave.
 */
import { StyleSheet, View } from "react-native";
import type { PosOperation, PosResolutionRequest } from "../../../core/api/pos";
import { portalAndPosCopy } from "../../../core/copy/portalAndPosCopy";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { idempotencyMemo } from "../../../core/write/idempotencyMemo";
import { Button } from "../../../ui/buttons/Button";
import { Field } from "../../../ui/fields/Field";
import { OptionRow } from "../../../ui/fields/OptionRow";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import { ActionButton } from "../../kit";
import { manualRecord, type RecordDraft } from "./manualRecord";
import { outcomeLabel } from "./outcomeLabel";

/**
 * busy locks the form during any write of the booking, while saving is true only for this item's
 * own record. onChange takes just the fields that change.
 */
type PosResolutionFormProps = {
  item: PosOperation;
  draft: RecordDraft;
  onChange: (fields: Partial<RecordDraft>) => void;
  busy: boolean;
  saving: boolean;
  onSave: (request: PosResolutionRequest) => void;
};

/**
 * The labels depend on the action too: for a creation, "failed" reads as an order that was
 * definitely not created.
 */
const OUTCOMES = ["succeeded", "failed"] as const;

/** An outcome that staff found in the outside POS themselves, for the log. */
export function PosResolutionForm({ item, draft, onChange, busy, saving, onSave }: PosResolutionFormProps) {
  const copy = portalAndPosCopy[useI18n().locale];
  const { open, outcome, orderId, note, attested } = draft;
  const record = manualRecord(item, draft);
  // The tick is for the record as it was read then.
  const edit = (fields: Partial<RecordDraft>) => onChange({ ...fields, attested: false });

  const save = () => {
    if (!record) return;
    // The memo lives in the draft, not in the component, so a repeat after the card was removed
    // still finds it.
    const memo = draft.memo ?? idempotencyMemo();
    // Stored before the request goes out, so a lost answer cannot lose the memo with it.
    onChange({ memo });
    // The id goes with the record's text: the same record sent again keeps its id, and a changed
    // note gets a new one. The text is taken before request_id is added, or it would never match.
    onSave({ ...record, request_id: memo.take(JSON.stringify(record)) });
  };

  return (
    <View style={styles.form}>
      <Button
        variant="secondary"
        icon={open ? "chevron-up" : "chevron-down"}
        label={open ? copy.manualHide : copy.manualShow}
        accessibilityState={{ expanded: open }}
        disabled={busy}
        onPress={() => onChange({ open: !open })}
      />
      {open ? (
        <>
          <NoteText>{copy.manualIntro}</NoteText>
          <NoteText>{copy.manualJournal}</NoteText>
          <View accessibilityRole="radiogroup">
            {OUTCOMES.map((key) => (
              <OptionRow
                key={key}
                kind="radio"
                label={outcomeLabel(item.action, key, copy)}
                checked={key === outcome}
                disabled={busy}
                onPress={() => edit({ outcome: key })}
              />
            ))}
          </View>
          {item.entity_id ? null : (
            <Field
              label={outcome === "failed" ? copy.manualIdentityOptional : copy.manualIdentityRequired}
              accessibilityLabel={copy.manualIdentity}
              value={orderId}
              onChangeText={(text) => edit({ orderId: text })}
              editable={!busy}
              maxLength={36}
              autoCapitalize="none"
              autoCorrect={false}
            />
          )}
          <Field
            label={copy.manualNoteHint}
            accessibilityLabel={copy.manualNote}
            value={note}
            onChangeText={(text) => edit({ note: text })}
            editable={!busy}
            multiline
            maxLength={1000}
            style={styles.note}
          />
          <OptionRow
            kind="checkbox"
            label={copy.manualAttest}
            checked={attested}
            disabled={busy}
            onPress={() => onChange({ attested: !attested })}
          />
          <ActionButton
            tone="primary"
            label={saving ? copy.manualSaving : copy.manualSave}
            accessibilityLabel={copy.manualSave}
            busy={saving}
            disabled={busy || !record}
            onPress={save}
          />
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.sm },
  note: { minHeight: 96, textAlignVertical: "top" },
});
