/*
 * Lets the user correct what a supplier was to bring and books it as a delivery. The fields hold
 * plain text, which each render reads into receipt lines for the total and for `accept`.
 * `useDelivery` sends them and returns a `held` delivery while the outcome of a try is unknown;
 * the fields are then locked and the same delivery can only be sent again. `AskSheet` draws the
 * question, the buttons and the result.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { SupplierContact } from "../../../core/api/reports/stockAnalytics";
import { labelOf } from "../../../core/format/labelOf";
import { dayMonthLabel } from "../../../core/format/words";
import { sameJson } from "../../../core/sameJson";
import { Field } from "../../../ui/fields/Field";
import { NoteText } from "../../../ui/text/NoteText";
import { colors, spacing } from "../../../ui/tokens";
import { useUnsavedChanges } from "../../../vorodaze/drafts/useUnsavedChanges";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit, tabular } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { AskSheet } from "./AskSheet";
import { failedWith } from "./actionFailure";
import { type FormLine, formLines, receiptLines, receiptTotal } from "./receiptLines";
import { type DeliveryOptions, useDelivery } from "./useDelivery";

/**
 * `supplierId` is left out because `DeliveryForm` takes it from the supplier itself.
 */
type FormProps = Omit<DeliveryOptions, "supplierId"> & { onClose: () => void };

/** Stands inside its caller's sheet. */
export function ReceiveForm({ warehouseId, ...form }: Omit<FormProps, "warehouseId"> & { warehouseId: string | null }) {
  // Both are needed for a receipt. Without them `DeliveryForm` isn't mounted, so its hooks never
  // run with a missing id.
  const { supplier } = form.group;
  if (supplier && warehouseId) return <DeliveryForm {...form} supplier={supplier} warehouseId={warehouseId} />;
  return (
    <Text testID="analytics-receive-nowhere" style={kit.body}>
      {form.frame.words.receive.noWarehouse}
    </Text>
  );
}

function DeliveryForm({ supplier, onClose, ...delivery }: FormProps & { supplier: SupplierContact }) {
  const { frame, group } = delivery;
  const { words, today, locale } = frame;
  const { receive } = words;
  const { held, accept, pending, error, accepted } = useDelivery({ ...delivery, supplierId: supplier.id });
  // A held delivery brings back the text typed for it; otherwise the ordered lines that have a
  // price fill the form. This runs on the first render only, so a later `group` doesn't overwrite
  // what was typed.
  const [lines, setLines] = useState(() => held?.typed ?? formLines(group.lines));
  // A held delivery is kept outside the form and an accepted one is booked, so neither counts as
  // unsaved. Otherwise typing the prefilled text back in makes the form unchanged again.
  useUnsavedChanges(!held && !accepted && !sameJson(lines, formLines(group.lines)));
  const [mistake, setMistake] = useState<"wrong" | "empty" | null>(null);
  // Null when a line is wrong, an empty list when nothing came. For example, "1,5" at "12,5" reads
  // as 1500 thousandths at 1250 minor units, which makes a total of 1875.
  const read = receiptLines(lines);
  // The day is named only if it isn't today's.
  const heldSince = held && held.receipt.day !== today ? dayMonthLabel(held.receipt.day, locale) : null;

  const confirm = () => {
    // An empty list means that all quantities are blank or zero, which is a different mistake from
    // a line that can't be read.
    if (!read?.length) return setMistake(read ? "empty" : "wrong");
    setMistake(null);
    // The typed text goes along so that a held delivery can be shown just as it was entered. If
    // one is already held, `accept` sends that and ignores both arguments.
    accept(read, lines);
  };
  // Lines are matched by `item_id`. The mistake is cleared because it spoke of the text before
  // this change.
  const change = (next: FormLine) => {
    setLines((all) => all.map((line) => (line.item_id === next.item_id ? next : line)));
    setMistake(null);
  };
  // While a delivery is held, a failure shows only its reason: nobody knows yet whether the goods
  // were booked, so the text saying that it failed is left out. The success text prefers the
  // document's own total to the one added up here.
  return (
    <AskSheet
      bare
      frame={frame}
      title={receive.title(supplier.name)}
      question={held ? receive.held(heldSince) : receive.lead}
      confirm={held ? words.retry : receive.confirm}
      doing={receive.doing}
      pending={pending}
      done={accepted && receive.done(supplier.name, money(accepted.total_minor ?? receiptTotal(read ?? [])))}
      failed={failedWith(words, held ? null : receive.failed, error)}
      onConfirm={confirm}
      onClose={onClose}
      testID="analytics-receive"
    >
      {lines.map((line) => (
        <LineFields key={line.item_id} frame={frame} line={line} editable={!pending && !held} onChange={change} />
      ))}
      {read ? (
        <Text testID="analytics-receive-total" style={[kit.answer, tabular]}>
          {receive.total(money(receiptTotal(read)))}
        </Text>
      ) : null}
      {mistake ? (
        <NoteText tone="alert" testID="analytics-receive-wrong">
          {receive[mistake]}
        </NoteText>
      ) : null}
    </AskSheet>
  );
}

type LineFieldsProps = { frame: AnalyticsFrame; line: FormLine; editable: boolean; onChange: (line: FormLine) => void };

function LineFields({ frame: { words }, line, editable, onChange }: LineFieldsProps) {
  const unit = labelOf(words.units, line.unit);
  // `field` picks the words, the value and the key to replace: "price" uses `priceShort`, shows
  // `line.price` and changes nothing else in the line. The text is passed on as typed, so a
  // half-written number stays in the field.
  return (
    <Card style={styles.line}>
      <Text style={kit.strong}>{line.name}</Text>
      <View style={styles.fields}>
        {(["quantity", "price"] as const).map((field) => (
          <View key={field} style={kit.grow}>
            <Field
              label={words.receive[`${field}Short`](unit)}
              accessibilityLabel={words.receive[field](line.name, unit)}
              keyboardType="decimal-pad"
              editable={editable}
              value={line[field]}
              onChangeText={(text) => onChange({ ...line, [field]: text })}
              testID={`analytics-receive-${field}-${line.item_id}`}
              style={!editable && styles.locked}
            />
          </View>
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { gap: spacing.sm, padding: spacing.md },
  fields: { flexDirection: "row", alignItems: "flex-end", gap: spacing.sm },
  locked: { color: colors.muted },
});
