/*
 * Lays out the service percent, the payment methods and the discounts, with the two lists side by
 * side on a wide screen.
 */
import { View } from "react-native";
import type { EditingTabProps } from "../kit/context";
import { kit, useOpenForms } from "../kit/kit";
import { DiscountsCard } from "./DiscountsCard";
import { MethodsCard } from "./MethodsCard";
import { ServiceCard } from "./ServiceCard";

export function TillSetupPayments({ ctx, report }: EditingTabProps) {
  // One object serves the three cards, so opening a form in one list is visible to the other, and
  // unsaved edits are reported together.
  const forms = useOpenForms(report);
  return (
    <>
      <ServiceCard ctx={ctx} mark={forms.markDirty} />
      <View style={ctx.wide ? kit.columns : kit.readable}>
        <View style={ctx.wide && kit.column}>
          <MethodsCard ctx={ctx} forms={forms} />
        </View>
        <View style={ctx.wide && kit.column}>
          <DiscountsCard ctx={ctx} forms={forms} />
        </View>
      </View>
    </>
  );
}
