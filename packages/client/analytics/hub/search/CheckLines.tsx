/*
 * Draws a check as a column of lines: its items, the total under the caller's label, and a refund
 * when there is one to tell.
 */
import { View } from "react-native";
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import { money } from "../../kit/formats";
import { Line } from "../../kit/parts/Line";

type Props = {
  check: NonNullable<ReportFound["check"]>;
  paid: string /** the label, where a refund is told */;
  /**
   * Without this label no refund line appears, even if the check has a refunded amount.
   */
  refunded?: string;
};

export function CheckLines({ check, paid, refunded }: Props) {
  // A missing list counts as empty, and the total then takes the place of the first line.
  const items = check.items ?? [];
  return (
    <View>
      {items.map(({ name, quantity, total_minor }, index) => (
        <Line
          // biome-ignore lint/suspicious/noArrayIndexKey: a dish may stand in a check twice
          key={index}
          first={index === 0}
          title={quantity > 1 ? `${name} × ${quantity}` : name}
          value={money(total_minor)}
        />
      ))}
      <Line first={items.length === 0} title={paid} value={money(check.total_minor)} />
      {refunded && check.refunded_minor ? <Line title={refunded} value={`−${money(check.refunded_minor)}`} /> : null}
    </View>
  );
}
