/*
 * Defers loading the serving form's code behind a button, and keeps its open state per booking in
 * a card draft.
 */
import { DeferredAction } from "../../ui/loading/deferred";
import { draftArea, useCardDraft } from "../card/useCardDraft";
import type { ServingAgreementProps } from "./ServingAgreement";
import { servingAgreementCopy } from "./servingCopy";

const entryDraft = draftArea({ open: false });
/**
 * The form's props are imported as a type, which is erased, so this import() is the one link to
 * the form at run time.
 */
const loadAgreement = () => import("./ServingAgreement");

/** The way to the serving agreement of a confirmed pre-order. */
export function LazyServingAgreement(props: ServingAgreementProps) {
  const { booking, locale } = props;
  const [{ open }, change] = useCardDraft(entryDraft, booking.id);
  const copy = servingAgreementCopy[locale];
  // Stands after the hooks, since React needs them called in the same order on each render.
  if (!booking.preorder || booking.status !== "confirmed") return null;
  return (
    <DeferredAction
      load={loadAgreement}
      componentProps={props}
      label={booking.preorder.serving_agreed ? copy.change : copy.open}
      locale={locale}
      contentKey={booking.preorder.composition_agreed?.id ?? "original"}
      openState={[open, (next) => change({ open: next })]}
    />
  );
}
