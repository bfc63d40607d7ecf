import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { SupplierContact, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { labelOf } from "../../../core/format/labelOf";
import { Field } from "../../../ui/fields/Field";
import { NoteText } from "../../../ui/text/NoteText";
import { colors, spacing } from "../../../ui/tokens";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit, tabular } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { AskSheet } from "./AskSheet";
import { failedWith } from "./actionFailure";
import { type FormLine, formLines, receiptLines, receiptTotal } from "./receiptLines";
import { useDelivery } from "./useDelivery";

type FormProps = { frame: AnalyticsFrame; group: SupplierOrder; onDone: () => void; onClose: () => void };

/** Stands inside its caller's sheet. */
export function ReceiveForm({ warehouseId, ...form }: FormProps & { warehouseId: string | null }) {
  const { supplier } = form.group;
  if (supplier && warehouseId) return <DeliveryForm {...form} supplier={supplier} warehouseId={warehouseId} />;
  return (
    <Text testID="analytics-receive-nowhere" style={kit.body}>
      {form.frame.words.receive.noWarehouse}
    </Text>
  );
}

function DeliveryForm(props: FormProps & { supplier: SupplierContact; warehouseId: string }) {
  const { frame, group, supplier, warehouseId, onDone, onClose } = props;
  const { words } = frame;
  const { receive } = words;
  const { heldLines, accept, pending, error, accepted } = useDelivery(frame, supplier.id, warehouseId, onDone);
  const [lines, setLines] = useState(() => heldLines ?? formLines(group.lines));
  const [mistake, setMistake] = useState<"wrong" | "empty" | null>(null);
  const read = receiptLines(lines);

  const confirm = () => {
    if (!read?.length) return setMistake(read ? "empty" : "wrong");
    setMistake(null);
    accept(read, lines);
  };
  const change = (next: FormLine) => {
    setLines((all) => all.map((line) => (line.item_id === next.item_id ? next : line)));
    setMistake(null);
  };
  return (
    <AskSheet
      bare
      frame={frame}
      title={receive.title(supplier.name)}
      question={heldLines ? receive.held : receive.lead}
      confirm={heldLines ? words.retry : receive.confirm}
      doing={receive.doing}
      pending={pending}
      done={accepted && receive.done(supplier.name, money(accepted.total_minor ?? receiptTotal(read ?? [])))}
      failed={failedWith(words, receive.failed, error)}
      onConfirm={confirm}
      onClose={onClose}
      testID="analytics-receive"
    >
      {lines.map((line) => (
        <LineFields key={line.item_id} frame={frame} line={line} editable={!pending && !heldLines} onChange={change} />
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
