import { useState } from "react";
import { SendSheet } from "../hub/files/SendSheet";
import { managesHub, sendsFiles, vorodazeToday } from "../hub/hubRules";
import { ReportsHead } from "../hub/ReportsHead";
import type { AnalyticsFrame } from "../kit/frame";
import type { AnalyticsSpan } from "../kit/period/periods";
import type { SectionRoute } from "./useSectionRoute";

/** Only the sales tab has a period to send: the one on the screen, or the business day. */
function periodToSend({ tab, span }: SectionRoute): AnalyticsSpan | null {
  const today = vorodazeToday();
  return tab === "sales" ? (span ?? { from: today, to: today }) : null;
}

export function HubHead({ frame, route }: { frame: AnalyticsFrame; route: SectionRoute }) {
  const [sending, setSending] = useState<{ period: AnalyticsSpan | null } | null>(null);
  // The head works before the server has named its day, and a period's name needs one.
  const dated = frame.today ? frame : { ...frame, today: vorodazeToday() };
  return (
    <>
      <ReportsHead
        frame={frame}
        onFind={() => route.openHub("find")}
        onSend={sendsFiles(frame.venue) ? () => setSending({ period: periodToSend(route) }) : undefined}
        onSettings={managesHub(frame.venue) ? () => route.openHub("settings") : undefined}
      />
      {sending ? <SendSheet frame={dated} period={sending.period} onClose={() => setSending(null)} /> : null}
    </>
  );
}
