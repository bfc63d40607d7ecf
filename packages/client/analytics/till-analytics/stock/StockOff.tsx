/*
 * Fills a state card with the title and text that the frame's words keep under stock.off.
 */
import type { AnalyticsFrame } from "../../kit/frame";
import { StateCard, StateText } from "../../kit/states/StateCard";

export function StockOff({ frame }: { frame: AnalyticsFrame }) {
  const { title, text } = frame.words.stock.off;
  return (
    <StateCard art="profile_b2b" title={title} testID="analytics-stock-off">
      <StateText text={text} />
    </StateCard>
  );
}
