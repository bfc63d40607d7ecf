import type { VorodazeBooking } from "../api/bookings";
import type { CatalogPreorder, Preorder } from "../api/preorders";

/** The backend may leave out what is empty, or send null for it: the cards see an empty list, text or null. */
export function completeBooking(booking: VorodazeBooking): VorodazeBooking {
  const { preorder, catalog_preorder: catalogPreorder } = booking;
  return {
    ...booking,
    guest_name: booking.guest_name ?? "",
    guest_phone: booking.guest_phone ?? "",
    preorder: preorder ? completePreorder(preorder) : null,
    catalog_preorder: catalogPreorder ? completeCatalogPreorder(catalogPreorder) : null,
  };
}

const completePreorder = (preorder: Preorder): Preorder => ({
  ...preorder,
  items: (preorder.items ?? []).map((line) => ({ ...line, modifiers: line.modifiers ?? [] })),
  serving_proposals: preorder.serving_proposals ?? [],
  price_proposals: preorder.price_proposals ?? [],
});

const completeCatalogPreorder = (preorder: CatalogPreorder): CatalogPreorder => ({
  ...preorder,
  items: (preorder.items ?? []).map((dish) => ({ ...dish, portion: dish.portion ?? "" })),
  agreed_total_minor: preorder.agreed_total_minor ?? null,
  price_offers: preorder.price_offers ?? [],
});
