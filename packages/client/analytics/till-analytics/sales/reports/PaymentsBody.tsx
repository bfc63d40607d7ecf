/*
 * Shows the payments report in three cards: methods, order types, and discounts with promotions.
 * Methods and types share one format for their value, an amount with its percentage.
 */
import { Text } from "react-native";
import type { PaymentsReport } from "../../../../core/api/reports/salesAnalytics";
import { dotted } from "../../../../core/format/joined";
import { labelOf } from "../../../../core/format/labelOf";
import { heading } from "../../../../ui/a11y";
import { count, money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { kit } from "../../../kit/kit";
import { Card } from "../../../kit/parts/Card";
import { CardGrid } from "../../../kit/parts/CardGrid";
import { CardHead } from "../../../kit/parts/CardHead";
import { Lines } from "../../../kit/parts/Lines";

/**
 * Asks for just the two fields it prints, so both a method and a type fit. The percentage is
 * printed as it comes, without rounding: 12.5 reads "12.5%".
 */
const share = ({ amount_minor, share_percent }: { amount_minor: number; share_percent: number }) =>
  dotted(money(amount_minor), `${share_percent}%`);

export function PaymentsBody({ frame: { words }, answer }: { frame: AnalyticsFrame; answer: PaymentsReport }) {
  const texts = words.payments;
  // tavo may be missing and is read with care below, but promotions must be a list, as its length
  // is read directly.
  const { methods, types, tavo, promotions } = answer;
  // The wording gets the plain number beside its formatted text, so the phrase can depend on the
  // number.
  const checksText = (checks: number) => words.checks(checks, count(checks));
  // A fee or refund that is missing or 0 puts null in place of its text. The discount rows build
  // their field name from the kind, so "bonus" reads texts.bonus and answer.bonus_minor, and a new
  // kind needs both; a missing amount is shown as 0. The promotions heading goes away with an
  // empty list.
  return (
    <CardGrid>
      <Card testID="analytics-payments-methods">
        <CardHead title={texts.methods} />
        <Lines
          rows={methods}
          none={texts.none}
          line={(method) => ({
            title: method.name,
            value: share(method),
            sub: dotted(
              texts.methodLine(method.count, count(method.count)),
              method.fee_minor ? texts.fee(money(method.fee_minor)) : null,
              method.refunded_minor ? texts.refunded(money(method.refunded_minor)) : null,
            ),
          })}
        />
      </Card>
      <Card testID="analytics-payments-types">
        <CardHead title={texts.types} />
        <Lines
          rows={types}
          none={texts.none}
          line={(type) => ({
            title: `${labelOf(texts.typeKinds, type.kind)}${type.aggregator ? `: ${type.aggregator}` : ""}`,
            sub: checksText(type.checks),
            value: share(type),
          })}
        />
        <Text style={kit.meta} testID="analytics-payments-tavo">
          {tavo?.checks
            ? texts.tavo(checksText(tavo.checks), money(tavo.amount_minor), tavo.share_percent)
            : texts.tavoNone}
        </Text>
      </Card>
      <Card testID="analytics-payments-discounts">
        <CardHead title={texts.discounts} />
        <Lines
          rows={["discount", "service", "bonus"] as const}
          line={(kind) => ({ title: texts[kind], value: money(answer[`${kind}_minor`] ?? 0) })}
        />
        {promotions.length ? (
          <Text {...heading(3)} style={kit.subhead}>
            {texts.promotions}
          </Text>
        ) : null}
        <Lines
          rows={promotions}
          line={({ name, checks, discount_minor }) => ({
            title: name,
            value: texts.promoLine(checksText(checks), money(discount_minor)),
          })}
        />
      </Card>
    </CardGrid>
  );
}
