/*
 * Offers a button that calls a supplier, dialling only the digits and plus signs of the number, so
 * "+1 (23) 45" becomes "+12345".
 */
import { callPhone } from "../../../core/files/callPhone";
import type { AnalyticsFrame } from "../../kit/frame";
import { QuietButton } from "../../kit/parts/buttons";
import { cardsWords } from "./copy/cardsCopy";

export function CallButton({ frame, name, phone }: { frame: AnalyticsFrame; name: string; phone: string | null }) {
  const { call, callOf } = cardsWords(frame).supplier;
  // Null and an empty text both mean that there is nothing to dial.
  if (!phone) return null;
  return (
    <QuietButton
      small
      label={call}
      said={callOf(name)}
      onPress={() => callPhone(phone.replace(/[^\d+]/g, ""))}
      testID="analytics-card-call"
    />
  );
}
