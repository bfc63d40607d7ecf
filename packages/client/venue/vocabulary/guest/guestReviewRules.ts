/** A longer review is shown folded. */
export const REVIEW_CLAMP_FROM = 240;
export const ASK_AGAIN_AFTER_MS = 12 * 3_600_000;

/** "Асель Нурланова" signs as "Асель Н.". */
export function reviewSignature(name: string | null | undefined, mode: string): string | null {
  const [first, second = ""] = name?.trim().split(/\s+/) ?? [];
  if (!first || mode === "default") return null;
  const initial = /^\p{L}/u.exec(second)?.[0];
  return initial ? `${first} ${initial.toUpperCase()}.` : first;
}
