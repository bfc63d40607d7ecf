/*
 * Shows one check in a sheet, from the check that is handed in and without a request of its own.
 * The rows read downwards like a bill: the items, the discount, what was paid, then what was given
 * back and what was kept. The payment methods follow below the card.
 */
import { Text, View } from "react-native";
import { dotted } from "../../../../core/format/joined";
import { count, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { Lines } from "../../../kit/parts/Lines";
import { Sheet } from "../../../kit/parts/Sheet";
import { Tag } from "../../../kit/parts/Tag";
import { almatyDay } from "../../../kit/period/periods";
import { checkPlace, checkTime, itemName, type ReportCheck } from "./reportRules";

type CheckSheetProps = { frame: AnalyticsFrame; check: ReportCheck; onClose: () => void };

export function CheckSheet({ frame: { copy, words }, check, onClose }: CheckSheetProps) {
  const texts = words.receipts;
  const { closed_at, waiter, guests, methods, discount_minor, total_minor, refunded_minor } = check;
  const time = checkTime(check);
  const place = checkPlace(words, check);
  // The check holds discounts and refunds as positive amounts; the minus is only put before the
  // text. This list and the next are built even for zero, and `lines` decides whether they are
  // used.
  const discount = [{ title: texts.discountRow, value: `−${money(discount_minor)}` }];
  // Kept is what was paid less the refund: 10000 paid and 2500 refunded leave 7500. The discount
  // takes no part, as it stands above the paid total.
  const refund = [
    { title: texts.refundRow, value: `−${money(refunded_minor)}` },
    { title: texts.kept, value: money(total_minor - refunded_minor) },
  ];
  // The order carries the meaning, so a new row has to go where its amount belongs in the
  // reckoning. The paid row is there even for a check without items, and it alone uses `name`, to
  // hold bold text.
  const lines = [
    ...(check.items ?? []).map((item) => ({ title: itemName(item), value: money(item.total_minor) })),
    ...(discount_minor ? discount : []),
    { name: <Text style={kit.strong}>{texts.paid}</Text>, value: money(total_minor), testID: "analytics-check-paid" },
    ...(refunded_minor ? refund : []),
  ];

  // Without a closing time there is no day to work out, so the line starts with the place alone.
  return (
    <Sheet title={texts.check(time)} close={copy.close} onClose={onClose} testID="analytics-check">
      <Text style={kit.meta}>
        {dotted(
          closed_at ? texts.meta(almatyDay(closed_at), time, place) : place,
          waiter && texts.waiter(waiter),
          texts.guestsIn(guests, count(guests)),
        )}
      </Text>
      {/* The keyboard's way down a long check. */}
      <View tabIndex={0}>
        <Card>
          <Lines rows={lines} line={(line) => line} />
        </Card>
      </View>
      {methods?.length ? <Text style={kit.body}>{texts.pay(methods.join(", "))}</Text> : null}
      {check.tavo ? (
        <View style={kit.wrapRow}>
          <Tag text={texts.tavoNote} tone="sky" />
        </View>
      ) : null}
    </Sheet>
  );
}
