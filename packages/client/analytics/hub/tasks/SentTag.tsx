/*
 * Shows a tag in the done tone with the time an order was sent, turned into a clock time by
 * almatyClock before the copy words it.
 */
import type { Instant } from "../../../core/api/common";
import type { AnalyticsFrame } from "../../kit/frame";
import { Tag } from "../../kit/parts/Tag";
import { almatyClock } from "../../kit/period/periods";
import { reportsWords } from "../copy/reportsCopy";

export const SentTag = ({ frame, at }: { frame: AnalyticsFrame; at: Instant }) => (
  <Tag tone="done" text={reportsWords(frame).order.sentAt(almatyClock(at))} testID="analytics-order-sent" />
);
