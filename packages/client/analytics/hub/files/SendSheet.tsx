/*
 * Offers two ways to send a report, by month or for the period on the screen, and then gives its
 * place to FileSheet. The choice is local and has no way back: FileSheet gets the same `onClose`,
 * so closing it closes the whole flow.
 */
import { useState } from "react";
import type { AnalyticsFrame } from "../../kit/frame";
import { Row, RowGroup } from "../../kit/parts/Row";
import { Sheet } from "../../kit/parts/Sheet";
import type { AnalyticsSpan } from "../../kit/period/periods";
import { spanName } from "../../kit/period/spanName";
import { reportsWords } from "../copy/reportsCopy";
import { FileSheet } from "./FileSheet";

type Props = { frame: AnalyticsFrame; period: AnalyticsSpan | null; onClose: () => void };

export function SendSheet({ frame, period, onClose }: Props) {
  const { send, close } = reportsWords(frame);
  const [choice, choose] = useState<"month" | "period" | null>(null);
  // "month" passes null, which makes FileSheet offer its own list of months. `invite` is false, so
  // the accountant form is never shown on this path.
  if (choice)
    return <FileSheet frame={frame} fixed={choice === "period" ? period : null} invite={false} onClose={onClose} />;

  // The name of the period is added after the general line when there is one, so the reader sees
  // what would be sent before pressing.
  const periodSub = period ? `${send.period.sub}. ${spanName(frame.copy, period, frame.today)}` : send.period.sub;
  return (
    <Sheet title={send.title} close={close} onClose={onClose} testID="reports-send-sheet">
      <RowGroup>
        <Row first icon="document" {...send.month} onPress={() => choose("month")} testID="reports-send-month" />
        <Row
          icon="catalogue"
          title={send.period.title}
          sub={periodSub}
          onPress={() => choose("period")}
          testID="reports-send-period"
        />
      </RowGroup>
    </Sheet>
  );
}
