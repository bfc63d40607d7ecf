import type { Instant, Uuid } from "./common";

export type ProposalStatus = "pending" | "accepted" | "declined" | "superseded";
export type Preorder = {
  items: PreorderLine[];
  total_minor: number; // estimate by menu prices
  delivery_status:
    | "not_sent"
    | "queued"
    | "sending"
    | "sent"
    | "failed"
    | "unknown"
    | "cancellation_pending"
    | "cancellation_failed"
    | "cancellation_unknown"
    | "cancelled";
  serving_requested_at: Instant | null; // the guest's wish
  serving_proposals: ServingProposal[]; // oldest first
  serving_agreed: ServingProposal | null;
  price_proposals: PriceProposal[]; // oldest first
  price_agreed: { total_minor: number } | null;
  composition_agreed: { id: string; composition: PreorderComposition } | null; // id of the price proposal that set it
};
export type PreorderLine = {
  item_id: string;
  name: string;
  quantity: number;
  total_minor: number;
  amount?: number | null;
  unit?: "g" | "ml"; // weighed dishes: grams or millilitres
  modifiers: {
    group_id: string;
    option_id: string;
    name: string;
    quantity: number;
    free_quantity?: number;
    unit_price_minor: number;
  }[]; // per portion
};
export type PreorderComposition = { fingerprint: string; items: CompositionItem[] }; // fingerprint: opaque, compared for equality
export type CompositionItem = { name: string; quantity: number; modifiers: string[] };
export type ServingProposal = {
  id: Uuid;
  status: ProposalStatus;
  serving_at: Instant;
  courses?: ServingCourse[]; // missing or empty: everything at serving_at
  replaces_proposal_id: string | null;
  composition_proposal_id?: string | null;
};
export type ServingCourse = { serving_at: Instant; item_indices: number[]; item_quantities?: number[] }; // indices from 0; quantities aligned
export type PriceProposal = {
  id: Uuid;
  status: ProposalStatus;
  total_minor: number;
  previous_total_minor: number;
  composition: PreorderComposition | null;
  reason: string;
  proposed_at: Instant;
};
export type CatalogPreorder = {
  items: { name: string; portion: string; quantity: number; total_minor: number; combo?: string[] }[];
  total_minor: number;
  agreed_total_minor: number | null;
  price_offers: CatalogPriceOffer[]; // oldest first
  serving_requested_at: Instant | null;
};
export type CatalogPriceOffer = {
  id: Uuid;
  amount_minor: number;
  reason: "prices_changed" | "other";
  status: "pending" | "accepted" | "declined";
};
export type ServingOffset = 0 | 15 | 30 | 60; // minutes after the booking's time
export type ServingProposalBody = {
  composition_proposal_id?: string; // only when a composition is agreed
  proposal_id: Uuid;
  expected_proposal_id: string | null; // the latest seen
  replaces_proposal_id: string | null; // the agreed one
  offset_minutes: ServingOffset;
  courses: { offset_minutes: ServingOffset; item_indices: number[]; item_quantities?: number[] }[];
};
export type PriceProposalBody = {
  include_composition: boolean;
  proposal_id: Uuid;
  expected_proposal_id: string | null;
  expected_status: ProposalStatus | null;
  operation_id: string;
  inspection_checked_at: Instant; // which POS check is proposed; no amount is sent
  reason: string; // 5 to 500 characters
};
export type CatalogPriceOfferBody = {
  offer_id: Uuid;
  amount_minor: number;
  reason: "prices_changed" | "other";
  expected_offer_id: string | null;
};
export type PriceAnswerBody = {
  proposal_id: Uuid;
  decision: "accepted" | "declined";
  composition_fingerprint?: string;
};
