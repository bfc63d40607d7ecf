import type { TillRecipeLine } from "../../../core/api/ownTill/tillCatalogue";
import type { Locale } from "../../../core/i18n/locale";
import { sameJson } from "../../../core/sameJson";
import { lossPercentText, milliText, parseLossBp, parseMilli } from "../tillFormats";

export type EditorLine = { itemId: string; net: string; loss: string };

export const editorLines = (lines: TillRecipeLine[] | undefined, locale: Locale): EditorLine[] =>
  (lines ?? []).map(({ item_id, net_milli, loss_bp }) => ({
    itemId: item_id,
    net: milliText(net_milli, locale),
    loss: lossPercentText(loss_bp, locale),
  }));

/** The lines as they are sent, or null when one of them is invalid. */
export function recipeLinesValid(lines: EditorLine[]): TillRecipeLine[] | null {
  const valid = lines.flatMap(({ itemId, net, loss }) => {
    const [net_milli, loss_bp] = [parseMilli(net), parseLossBp(loss)];
    return itemId && net_milli !== null && loss_bp !== null ? { item_id: itemId, net_milli, loss_bp } : [];
  });
  return valid.length === lines.length ? valid : null;
}

/** Invalid lines count as changed. */
export function linesChanged(lines: EditorLine[], saved: TillRecipeLine[] | undefined): boolean {
  const stored = (saved ?? []).map(({ item_id, net_milli, loss_bp }) => ({
    item_id,
    net_milli,
    loss_bp: loss_bp ?? 0,
  }));
  return !sameJson(recipeLinesValid(lines), stored);
}

/** How a row changes the list that it stands in, whatever that list holds by then. */
export type EditLines<L> = (edit: (lines: L[]) => L[]) => void;

export const withChanges =
  <L extends { itemId: string }>(itemId: string, changes: Partial<L>) =>
  (lines: L[]) =>
    lines.map((line) => (line.itemId === itemId ? { ...line, ...changes } : line));

export const without =
  (itemId: string) =>
  <L extends { itemId: string }>(lines: L[]) =>
    lines.filter((line) => line.itemId !== itemId);

/** An item stands in a list once. */
export const withLine =
  <L extends { itemId: string }>(line: L) =>
  (lines: L[]) =>
    lines.some(({ itemId }) => itemId === line.itemId) ? lines : [...lines, line];
