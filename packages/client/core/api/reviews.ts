import type { Instant } from "./common";

export type ReviewSummary = {
  unanswered: number; // over all venues of the account
  places: {
    place_id: string;
    name: string;
    branch_title?: string | null;
    count: number;
    average: number | null;
    unanswered: number;
    shown_to_guests: boolean; // they see the average from 3 reviews on
  }[];
};
export type ReviewReason = "rude" | "contacts" | "personal" | "offtopic" | "other";
export type ReviewComplaintBody = {
  reason: "not_visited" | "offensive" | "personal" | "spam" | "other";
  note?: string; // at most 300 characters
};
export type GuestReview = {
  id: string;
  place_id: string;
  author_name?: string | null;
  created_at: Instant;
  edited: boolean;
  stars: 1 | 2 | 3 | 4 | 5;
  text?: string | null;
  basis: "choice" | "booking"; // chose the venue, or booked it, through the service
  reply: ReviewReply | null;
  complaint_open: boolean;
};
export type ReviewReply = {
  status: "pending" | "published" | "rejected";
  text: string;
  published_at: Instant | null;
  reason?: ReviewReason | null;
  note?: string | null;
};
export type GuestReviewPage = { items: GuestReview[]; next_cursor: string | null };
