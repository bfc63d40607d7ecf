/*
 * Shows two cards side by side in a grid: the dishes with their cost, price and food cost, and the
 * write-offs by reason with their total. All of it comes from one ready report; nothing is loaded
 * or added up here. Each list has its own text for when it is empty.
 */
import { Text } from "react-native";
import type { CostReport } from "../../../core/api/reports/stockAnalytics";
import { labelOf } from "../../../core/format/labelOf";
import { decimal, money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { CardGrid } from "../../kit/parts/CardGrid";
import { CardHead } from "../../kit/parts/CardHead";
import { CardName } from "../../kit/parts/CardName";
import { Lines } from "../../kit/parts/Lines";
import { Tag } from "../../kit/parts/Tag";

/**
 * In percent, and exclusive: a dish at exactly 40 keeps the neutral tag, one at 40.1 gets the
 * danger tone.
 */
const HIGH_FOOD_COST = 40;

/**
 * The note on uncosted dishes disappears at 0. The write-offs' title names the days only when both
 * ends are known, and the total is left out when there are no rows; a total missing from the
 * report is shown as 0.
 */
export function CostBody({ frame, data }: { frame: AnalyticsFrame; data: CostReport }) {
  const { words, copy, locale } = frame;
  const { cost } = words;
  const { first_day, last_day } = data;
  return (
    <CardGrid>
      <Card testID="analytics-cost">
        <CardHead title={cost.title} />
        <Text style={kit.meta}>{cost.lead}</Text>
        <Lines
          rows={data.dishes}
          none={cost.none}
          noneID="analytics-cost-none"
          line={({ item_id, name, cost_minor, price_minor, food_cost_percent: percent }) => ({
            name: <CardName frame={frame} kind="dish" id={item_id} name={name} />,
            sub: cost.line(money(cost_minor), money(price_minor)),
            right: <Tag text={`${decimal(percent, locale)}%`} tone={percent > HIGH_FOOD_COST ? "danger" : "neutral"} />,
          })}
        />
        {data.uncosted ? <Text style={kit.meta}>{cost.uncosted(data.uncosted)}</Text> : null}
      </Card>
      <Card testID="analytics-write-offs">
        <CardHead
          title={first_day && last_day ? cost.writeOffsOf(copy.date.span(first_day, last_day)) : cost.writeOffs}
        />
        <Lines
          rows={data.write_offs}
          none={cost.noWriteOffs}
          noneID="analytics-write-offs-none"
          line={({ reason, amount_minor }) => ({ title: labelOf(cost.reasons, reason), value: money(amount_minor) })}
        />
        {data.write_offs.length ? (
          <Text style={kit.strong}>{cost.total(money(data.written_off_minor ?? 0))}</Text>
        ) : null}
      </Card>
    </CardGrid>
  );
}
