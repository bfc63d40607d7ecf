/*
 * Shows one found check in a sheet over the search results, with its time and place on top, its
 * lines in the middle and the payment methods below.
 */
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import { NoteText } from "../../../ui/text/NoteText";
import type { AnalyticsFrame } from "../../kit/frame";
import { Sheet } from "../../kit/parts/Sheet";
import { reportsWords } from "../copy/reportsCopy";
import { CheckLines } from "./CheckLines";
import { foundSub, foundTitle } from "./foundWording";

type Props = { frame: AnalyticsFrame; found: ReportFound; onClose: () => void };

export function CheckWindow({ frame, found, onClose }: Props) {
  const { check } = found;
  // The match may come without check details, and then no sheet opens at all.
  if (!check) return null;
  return (
    <Sheet title={foundTitle(frame, found)} close={frame.copy.close} onClose={onClose} testID="reports-find-check">
      <NoteText>{foundSub(frame, found)}</NoteText>
      <CheckLines check={check} paid={reportsWords(frame).find.paid} />
      {check.methods.length > 0 && <NoteText>{check.methods.join(", ")}</NoteText>}
    </Sheet>
  );
}
