/*
 * Puts the title, hint and messages of a price agreement around the fields of either side. The
 * caller owns the draft and passes it as `state`, along with `awaited` and the callbacks, which go
 * on to AgreementForm.
 */
import type { ReactNode } from "react";
import type { VorodazeBooking } from "../../core/api/bookings";
import type { Locale } from "../../core/i18n/locale";
import { NoteText } from "../../ui/text/NoteText";
import { AgreementForm } from "../card/AgreementForm";
import { useClock } from "../card/useClock";
import type { ProposalState } from "../card/useProposal";
import { opensAgreement } from "../visitStart";
import { priceAgreementCopy } from "./priceAgreementCopy";

type PriceFormProps = {
  booking: VorodazeBooking;
  locale: Locale;
  /**
   * Asks only for `proposal_id`, which the guest's answer and the manager's proposal both have.
   */
  state: ProposalState<{ proposal_id: string }>;
  changesDishes: boolean;
  /** taken by the backend, but not yet shown by the booking */
  awaited: boolean;
  onRetry: () => void;
  onRefresh: () => void;
  children: ReactNode;
};

/** What both sides of a price agreement see around their fields. */
export function PriceForm({ booking, locale, state, changesDishes, awaited, children, ...actions }: PriceFormProps) {
  const copy = priceAgreementCopy[locale];
  const now = useClock();
  const latest = booking.preorder?.price_proposals?.at(-1);
  // The saved notice stays while the booking has yet to catch up or the taken proposal is still
  // the last one; a newer proposal then clears it.
  const { taken } = state;
  return (
    <AgreementForm
      title={changesDishes ? copy.compositionTitle : copy.title}
      intro={<NoteText>{changesDishes ? copy.compositionHint : copy.hint}</NoteText>}
      copy={copy}
      waiting={copy.retry}
      state={state}
      notice={taken && (awaited || latest?.id === taken.proposal_id) ? copy.saved : null}
      open={opensAgreement(booking, now)}
      awaited={awaited}
      {...actions}
    >
      {children}
    </AgreementForm>
  );
}
