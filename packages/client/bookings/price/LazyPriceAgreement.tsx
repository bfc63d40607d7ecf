/*
 * Offers the guest a button that loads the agreement form, worded by whether the proposal changes
 * the dishes.
 */
import { DeferredAction } from "../../ui/loading/deferred";
import type { PriceAgreementProps } from "./PriceAgreement";
import { priceAgreementCopy } from "./priceAgreementCopy";

const loadAgreement = () => import("./PriceAgreement");

/** The guest's way to a proposal that waits for an answer. */
export function LazyPriceAgreement(props: PriceAgreementProps) {
  const { booking, locale } = props;
  const copy = priceAgreementCopy[locale];
  const latest = booking.preorder?.price_proposals.at(-1);
  // A booking without a preorder or proposals also ends here, because `latest` is then undefined
  // and its status is not "pending".
  if (booking.status !== "confirmed" || latest?.status !== "pending") return null;
  return (
    <DeferredAction
      load={loadAgreement}
      componentProps={props}
      label={latest.composition ? copy.compositionOpen : copy.open}
      locale={locale}
    />
  );
}
