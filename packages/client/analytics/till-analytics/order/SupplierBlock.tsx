/*
 * Draws one supplier's part of the order: contact, sum, sent mark, lines and the buttons that act
 * on it. Nothing is changed here; presses go to the sending object or up to the sheet through the
 * two callbacks. A group without a supplier gets a heading and a note instead of buttons, because
 * messages and deliveries need somebody to name.
 */
import { StyleSheet, Text, View } from "react-native";
import type { SupplierContact, SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { heading } from "../../../ui/a11y";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import { spacing } from "../../../ui/tokens";
import { reportsWords } from "../../hub/copy/reportsCopy";
import { SentTag } from "../../hub/tasks/SentTag";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardName } from "../../kit/parts/CardName";
import { MESSENGERS } from "./chatLink";
import { OrderLines } from "./OrderLines";
import { isPriced } from "./useArrival";
import type { OrderSending } from "./useOrderSending";

export type SupplierBlockProps = {
  frame: AnalyticsFrame;
  group: SupplierOrder;
  /**
   * Position in the list from 1, used in test ids only.
   */
  number: number;
  hasWarehouse: boolean;
  sending: OrderSending;
  /** the order is being read again for a delivery */
  arriving: boolean;
  onText: (group: SupplierOrder) => void;
  onArrived: (supplierId: string) => void;
};

export function SupplierBlock(props: SupplierBlockProps) {
  const { frame, group, number } = props;
  // A null sum is hidden, but 0 is shown, unlike in the order's total, where 0 counts as no sum.
  const { supplier, sent_at, amount_minor } = group;
  const { order, about } = frame.words;
  return (
    <Card testID={`analytics-order-supplier-${number}`} style={styles.block}>
      {supplier ? (
        <View style={styles.head}>
          <View style={styles.who}>
            <View {...heading(3)}>
              <CardName strong frame={frame} kind="supplier" id={supplier.id} name={supplier.name} />
            </View>
            <Text style={kit.meta}>{supplier.phone || order.noPhone}</Text>
          </View>
          {amount_minor == null ? null : <Text style={kit.subhead}>{about(money(amount_minor))}</Text>}
        </View>
      ) : (
        <Text {...heading(3)} style={kit.strong}>
          {order.noSupplier}
        </Text>
      )}
      {sent_at ? (
        <View style={kit.wrapRow}>
          <SentTag frame={frame} at={sent_at} />
        </View>
      ) : null}
      <OrderLines frame={frame} lines={group.lines} />
      {supplier ? <Actions {...props} supplier={supplier} /> : <Text style={kit.meta}>{order.noSupplierNote}</Text>}
    </Card>
  );
}

/**
 * Gets the supplier as a separate prop that cannot be null, so the buttons need no checks of their
 * own.
 */
function Actions(props: SupplierBlockProps & { supplier: SupplierContact }) {
  const { frame, group, supplier, number, hasWarehouse, sending, arriving, onText, onArrived } = props;
  const { venue, words } = frame;
  const { order } = words;
  const marks = reportsWords(frame).order;
  // Goods can be taken in only with a warehouse, the till right and at least one priced line:
  // prices of null and 500 pass, null alone does not. useArrival tests the price again on the
  // fresh order.
  const receivable = hasWarehouse && venue.can("till") && isPriced(group);
  // The id serves as key and as part of the test id: "arrived" in block 2 gives
  // "analytics-order-arrived-2". Only the arrival button passes busy, and as the flag is shared by
  // the whole sheet, one supplier's read disables that button in each block.
  const action = (id: string, label: string, said: string, onPress: () => void, busy = false) => (
    <QuietButton
      key={id}
      small
      label={label}
      said={said}
      disabled={busy}
      onPress={onPress}
      testID={`analytics-order-${id}-${number}`}
    />
  );
  // Adds the supplier's name to the spoken label, since the same short labels repeat in block
  // after block.
  const via = (way: string) => order.via(way, supplier.name);
  return (
    <ButtonRow>
      {supplier.phone
        ? MESSENGERS.map((way) => action(way, order[way], via(order[way]), () => sending.openChat(way, group)))
        : null}
      {action("text", order.text, via(order.text), () => onText(group))}
      {receivable
        ? action("arrived", order.arrived, order.arrivedOf(supplier.name), () => onArrived(supplier.id), arriving)
        : null}
      {venue.sliceC && group.sent_at
        ? action("unsend", marks.unmark, marks.unmarkSaid(supplier.name), () => sending.undo(supplier.id))
        : null}
    </ButtonRow>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.sm },
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: spacing.md },
  who: { flexGrow: 1, flexShrink: 1, flexBasis: 160 },
});
