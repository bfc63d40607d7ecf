/*
 * Puts a button above the POS operations of a booking and mounts them only while it is open, so
 * closing the panel is also what ends their polling.
 */
import type { VorodazeBooking } from "../../../core/api/bookings";
import { portalAndPosCopy } from "../../../core/copy/portalAndPosCopy";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { Button } from "../../../ui/buttons/Button";
import { draftArea, useCardDraft } from "../../card/useCardDraft";
import { PosOperations } from "./PosOperations";

export type PosOrderSupportProps = {
  booking: VorodazeBooking;
  placeId: string;
  bookingId: string;
  managerId: string;
  token: string;
};

/**
 * Kept by booking id outside the component, so a card that is removed and mounted again finds the
 * panel as it was left. A booking without a draft starts closed.
 */
const panelDraft = draftArea({ open: false });

/** Opens what the outside POS did with a pre-order. Nothing is read before that. */
export default function PosOrderSupport(props: PosOrderSupportProps) {
  const copy = portalAndPosCopy[useI18n().locale];
  const [{ open }, change] = useCardDraft(panelDraft, props.bookingId);
  return (
    <>
      <Button
        variant="secondary"
        icon={open ? "chevron-up" : "chevron-down"}
        label={open ? copy.posHide : copy.posShow}
        accessibilityState={{ expanded: open }}
        onPress={() => change({ open: !open })}
      />
      {open ? <PosOperations {...props} /> : null}
    </>
  );
}
