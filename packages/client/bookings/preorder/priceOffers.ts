import type { CatalogPreorder } from "../../core/api/preorders";
import { readWholeTenge } from "../../core/format/numbers";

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
  const minor = readWholeTenge(tenge, 9, 999_999_999);
  return minor !== inForce && minor ? minor : null;
}
