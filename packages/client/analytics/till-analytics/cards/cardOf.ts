import type { CardKind } from "../../kit/targets";

export const CARD_KINDS: readonly CardKind[] = ["dish", "staff", "product", "supplier"];

/** The card that an address names, if any. */
export function cardOf(view: string | null, id: string | null): { kind: CardKind; id: string } | null {
  const kind = CARD_KINDS.find((known) => known === view);
  return kind && id ? { kind, id } : null;
}
