/*
 * Explains why a tab is closed and, where it can, offers a way to open it. closedGate decides:
 * null leads to the plain role card, anything else to a card with the gate's own texts and up to
 * two buttons that open venue pages.
 */
import type { AnalyticsAccess, AnalyticsTab } from "../../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../frame";
import { MainButton, QuietButton } from "../parts/buttons";
import { closedGate } from "./closedGate";
import { StateCard, StateText } from "./StateCard";

type ClosedBlockProps = { frame: AnalyticsFrame; section: AnalyticsTab; access: AnalyticsAccess };

export function ClosedBlock({ frame, section, access }: ClosedBlockProps) {
  const { copy, venue } = frame;
  const gate = closedGate(copy, venue, section, access);
  if (!gate) {
    return (
      <StateCard title={copy.role.title} testID="analytics-role-closed">
        <StateText text={copy.role.text} />
      </StateCard>
    );
  }
  const actions = (
    <>
      {gate.offersTill ? (
        <MainButton
          label={copy.gate.connect}
          onPress={() => venue.open({ page: "till" })}
          testID="analytics-connect-till"
        />
      ) : null}
      {gate.offersPos ? <QuietButton label={copy.gate.other} onPress={() => venue.open({ page: "pos" })} /> : null}
    </>
  );
  // A fragment counts as present even when both its buttons are null, so null is passed instead;
  // otherwise StateCard would draw an empty row for actions.
  return (
    <StateCard
      art="profile_b2b"
      title={gate.title}
      actions={gate.offersTill || gate.offersPos ? actions : null}
      testID="analytics-gate"
    >
      <StateText text={gate.text} />
      <StateText quiet text={copy.gate.tavo} />
    </StateCard>
  );
}
