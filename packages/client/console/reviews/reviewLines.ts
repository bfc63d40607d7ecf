/*
 * Builds the text pieces that the review cards and the history draw, with no state or rendering of
 * its own. Findings become consecutive stretches of text, while authors and history lines become
 * one joined line.
 */
import type { ManageReviewAuthor, ManageReviewHint, ManageReviewHistoryLine } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { labelsOf } from "../formats";
import type { ReviewTexts } from "./manageReviewsCopy";

export type Stretch = { start: number; text: string; marked: boolean };

/** The text cut at the filter's findings. One that overlaps an earlier one, or ends past the text, marks nothing. */
export function stretchesOf(text: string, hints: readonly ManageReviewHint[]): Stretch[] {
  const stretches: Stretch[] = [];
  let position = 0;
  // An empty stretch is skipped, so findings that touch leave no blank piece between them.
  const upTo = (end: number, marked: boolean) => {
    if (end <= position) return;
    stretches.push({ start: position, text: text.slice(position, end), marked });
    position = end;
  };
  // Sorting a copy leaves the caller's list alone. For "abcdef" with findings 1-3, 2-4 and 5-9,
  // the result is "a", marked "bc", then "def": 2 lies before position 3, and 9 is past the length
  // 6.
  for (const { start, end } of [...hints].sort((a, b) => a.start - b.start)) {
    if (start < position || end > text.length) continue;
    upTo(start, false);
    upTo(end, true);
  }
  upTo(text.length, false);
  return stretches;
}

export function authorText(author: ManageReviewAuthor, texts: ReviewTexts): string {
  const ways = labelsOf(texts.ways, author.providers) || texts.noWays;
  return dotted(
    texts.author(author.name ?? texts.guest, ways, author.reviews),
    author.rejected_before > 0 && texts.rejectedBefore(author.rejected_before),
  );
}

export function historyText(line: ManageReviewHistoryLine, texts: ReviewTexts): string {
  // Both sets of reasons share one lookup; for a key in both, the later texts.reasons wins.
  const reasons = new Map(Object.entries({ ...texts.complaintReasons, ...texts.reasons }));
  // The hidden count is compared with null rather than tested for truth, so 0 is still reported.
  return dotted(
    labelOf(texts.actions, line.action),
    line.author_name,
    line.place_name,
    line.reason && reasons.get(line.reason)?.toLowerCase(),
    line.hidden != null && texts.hidden(line.hidden),
    line.actor_name && texts.by(line.actor_name),
  );
}
