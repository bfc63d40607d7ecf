/*
 * Shows what guests paid, with the average and the share, and then their preorders. The phrases
 * come from the frame's `words`, not its `copy`, and amounts in minor units go through `money`.
 * Without access a single line takes the place of it all.
 */
import { Text, View } from "react-native";
import type { GuestMoney } from "../../core/api/reports/analytics";
import { capital } from "../kit/copy/phrases";
import { count, money } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { moneyLine } from "./guestTexts";

export function MoneyBody({ frame, block }: { frame: AnalyticsFrame; block: GuestMoney }) {
  const texts = frame.words.money;
  const { access, checks, average_minor: average, share_percent: share, preorders } = block;
  // Returns before any amount is drawn; the line is the one that the money row shows as its
  // summary.
  if (!access.open) {
    return (
      <Text testID="analytics-money-closed" style={kit.few}>
        {moneyLine(frame, block)}
      </Text>
    );
  }
  // Missing checks and 0 checks both read as none. The average and the share are tested against
  // null instead, so a 0 there is still said. Preorders don't depend on checks and show even when
  // nothing was paid.
  return (
    <View testID="analytics-money" style={kit.stack}>
      {checks ? (
        <View>
          <Text testID="analytics-money-paid" style={kit.hero}>
            {money(block.paid_minor ?? 0)}
          </Text>
          <Text style={kit.body}>
            {texts.paid(checks, count(checks)) + (average == null ? "" : `, ${texts.average(money(average))}`)}
          </Text>
          {share == null ? null : <Text style={kit.body}>{`${capital(texts.share(share))}.`}</Text>}
        </View>
      ) : (
        <Text testID="analytics-money-none" style={kit.few}>{`${texts.none}.`}</Text>
      )}
      <Text style={kit.meta}>{texts.paidNote}</Text>
      <View style={kit.line} />
      <Text testID="analytics-money-preorders" style={kit.body}>
        {preorders ? texts.preorders(preorders, money(block.preorder_minor ?? 0)) : texts.preordersNone}
      </Text>
      <Text style={kit.meta}>{texts.periodNote}</Text>
    </View>
  );
}
