/*
 * Shows the message for one supplier in full, selectable, before it goes out. The buttons hand the
 * group to the shared sending object, whose notice appears above them. The component keeps no
 * state of its own, and going back is left to the sheet.
 */
import { Text } from "react-native";
import type { SupplierOrder } from "../../../core/api/reports/stockAnalytics";
import { ButtonRow } from "../../../ui/buttons/ButtonRow";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton, QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { Band } from "../../kit/states/Band";
import type { OrderSending } from "./useOrderSending";

type OrderTextProps = { frame: AnalyticsFrame; group: SupplierOrder; sending: OrderSending; onBack: () => void };

export function OrderText({ frame: { words, copy }, group, sending, onBack }: OrderTextProps) {
  const texts = words.order;
  // An empty string counts as no phone here. The chat buttons then disappear, since a chat link is
  // built from the number, while sharing stays possible because it needs only the group.
  const phone = group.supplier?.phone;
  return (
    <>
      <Text style={kit.body}>{texts.textLead}</Text>
      <Text style={kit.meta}>{phone || texts.noPhone}</Text>
      <Card>
        <Text selectable testID="analytics-order-message" style={kit.body}>
          {group.text}
        </Text>
      </Card>
      {sending.notice ? <Band text={sending.notice} testID="analytics-order-notice" /> : null}
      <ButtonRow>
        {phone ? (
          <>
            <MainButton
              label={texts.whatsapp}
              onPress={() => sending.openChat("whatsapp", group)}
              testID="analytics-order-whatsapp"
            />
            <QuietButton
              onGrey
              label={texts.telegram}
              onPress={() => sending.openChat("telegram", group)}
              testID="analytics-order-telegram"
            />
          </>
        ) : null}
        <QuietButton onGrey label={texts.share} onPress={() => sending.share(group)} testID="analytics-order-copy" />
        <QuietButton onGrey label={copy.back} onPress={onBack} testID="analytics-order-back" />
      </ButtonRow>
    </>
  );
}
