import type { Instant, Uuid } from "../../../client/core/api/common";
import type { GuestReview, ReviewComplaintBody, ReviewReason, ReviewReply } from "../../../client/core/api/reviews";

/** Every list is newest first. */
export type ReviewsRecord = {
  reviews: StoredReview[];
  authors: ReviewAuthor[];
  complaints: Complaint[];
  history: HistoryLine[];
};

export type ReviewVersion = Pick<GuestReview, "stars"> & { text: string | null };

export type StoredReview = Pick<GuestReview, "id" | "place_id" | "created_at" | "edited" | "basis"> & {
  user_id: Uuid;
  /** What guests and the venue see; null before the first publication and after a removal. */
  public: ReviewVersion | null;
  /** What the author sent and the staff have not decided on. */
  waiting: (ReviewVersion & { submitted_at: Instant }) | null;
  reply: (ReviewReply & { submitted_at: Instant }) | null;
};

export type ReviewAuthor = {
  user_id: Uuid;
  name: string | null;
  providers: ("apple" | "google" | "telegram" | "password")[];
  rejected_before: number;
  /** Nobody sees the reviews of a blocked author. */
  blocked: boolean;
};

export type Complaint = {
  id: Uuid;
  review_id: Uuid;
  created_at: Instant;
  source: "guest" | "venue";
  reason: ReviewComplaintBody["reason"] | "fake";
  note: string | null;
  status: "open" | "dismissed" | "actioned";
};

export type Decision =
  | "published"
  | "rejected"
  | "removed"
  | "kept"
  | "reply_published"
  | "reply_rejected"
  | "author_blocked"
  | "author_unblocked";

export type HistoryLine = {
  id: Uuid;
  created_at: Instant;
  action: `guest_review_${Decision}`;
  author_name: string;
  place_name: string;
  actor_name: string | null;
  reason: ReviewReason | Complaint["reason"] | null;
  hidden: number | null;
};
