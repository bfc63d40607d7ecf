import type { CatalogPreorder } from "../../core/api/preorders";

/** How the venue's offers of a new total stand. */
export function priceOffers({ price_offers: offers, agreed_total_minor, total_minor }: CatalogPreorder) {
  return {
    pending: offers.find(({ status }) => status === "pending"),
    answered: offers.filter(({ status }) => status !== "pending").at(-1),
    latestId: offers.at(-1)?.id ?? null,
    inForce: agreed_total_minor ?? total_minor,
  };
}

/** The typed tenge as minor units; null unless they make a new total. */
export function readOffer(tenge: string, inForce: number): number | null {
  const minor = Number(tenge) * 100;
  return Number.isSafeInteger(minor) && minor >= 100 && minor !== inForce ? minor : null;
}
