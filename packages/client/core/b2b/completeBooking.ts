/*
 * Rebuilds a booking level by level: the booking hands its preorder down, the preorder its
 * proposals, and those their compositions and dishes. Each step copies its object and replaces
 * just the fields that may be absent, so the received answer is left unchanged. The steps for a
 * composition and for a list of dishes are exported and work without a booking.
 */
import type { VorodazeBooking } from "../api/bookings";
import type { Sparse } from "../api/common";
import type {
  CatalogPreorder,
  CompositionItem,
  Preorder,
  PreorderComposition,
  ServingProposal,
} from "../api/preorders";

/** The backend may leave out what is empty, or send null for it: the cards see an empty list, text or null. */
export function completeBooking(booking: Sparse<VorodazeBooking>): VorodazeBooking {
  const { preorder, catalog_preorder: catalogPreorder } = booking;
  return {
    ...booking,
    guest_name: booking.guest_name ?? "",
    guest_phone: booking.guest_phone ?? "",
    preorder: preorder ? completePreorder(preorder) : null,
    catalog_preorder: catalogPreorder ? completeCatalogPreorder(catalogPreorder) : null,
  };
}

/**
 * Lists turn from null into empty, but an agreement that is null stays null: `&&` hands it on, so
 * "nothing agreed" remains visible.
 */
const completePreorder = (preorder: Sparse<Preorder>): Preorder => ({
  ...preorder,
  items: (preorder.items ?? []).map((line) => ({ ...line, modifiers: line.modifiers ?? [] })),
  serving_proposals: (preorder.serving_proposals ?? []).map(completeServing),
  serving_agreed: preorder.serving_agreed && completeServing(preorder.serving_agreed),
  price_proposals: (preorder.price_proposals ?? []).map(withComposition),
  composition_agreed: preorder.composition_agreed && withComposition(preorder.composition_agreed),
});

/**
 * `item_quantities` is taken out and put back only if it is there: a course with null for it ends
 * up without the key.
 */
const completeServing = (proposal: Sparse<ServingProposal>): ServingProposal => ({
  ...proposal,
  courses: (proposal.courses ?? []).map(({ item_quantities, ...course }) => ({
    ...course,
    item_indices: course.item_indices ?? [],
    ...(item_quantities && { item_quantities }),
  })),
});

/**
 * Generic, so that a price proposal and the agreed composition both keep their other fields.
 */
const withComposition = <T extends { composition: Sparse<PreorderComposition> | null }>(proposal: T) => ({
  ...proposal,
  composition: proposal.composition && completeComposition(proposal.composition),
});

export const completeComposition = (composition: Sparse<PreorderComposition>): PreorderComposition => ({
  ...composition,
  items: completeDishes(composition.items),
});

export const completeDishes = (dishes: Sparse<CompositionItem>[] | null | undefined): CompositionItem[] =>
  (dishes ?? []).map((dish) => ({ ...dish, modifiers: dish.modifiers ?? [] }));

/**
 * `??` leaves an agreed total of 0 as it is.
 */
const completeCatalogPreorder = (preorder: Sparse<CatalogPreorder>): CatalogPreorder => ({
  ...preorder,
  items: (preorder.items ?? []).map((dish) => ({
    ...dish,
    portion: dish.portion ?? "",
    combo: dish.combo ?? undefined,
  })),
  agreed_total_minor: preorder.agreed_total_minor ?? null,
  price_offers: preorder.price_offers ?? [],
});
