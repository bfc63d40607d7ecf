/*
 * Describes two venue reports, each setting the counts of a current period beside those of a
 * previous one. VenueReport also carries day rows and an optional interest part with its own
 * measured periods. Rates and differences are not fields here, so a reader works them out from the
 * two sets of counts.
 */
import type { Day, Instant } from "../common";

export type VenueReportCounts = Record<
  | "bookings"
  | "requested_guests"
  | "solo_choices"
  | "group_choices"
  | "pending"
  | "confirmed"
  | "completed"
  | "rejected"
  | "cancelled"
  | "likes"
  | "dislikes",
  number
>;
/**
 * The intersection keeps the eight named counts required while impressions_promoted may be
 * missing.
 */
export type VenueInterestCounts = Record<
  "impressions" | "place_opened" | "menu" | "saved" | "cart" | "booking_form" | "route" | "call",
  number
> & { impressions_promoted?: number };
export type VenueReportDay = {
  date: Day;
  bookings: number;
  solo_choices: number;
  group_choices: number;
  likes: number;
  impressions?: number | null;
};
export type VenueReport = {
  start_date: Day;
  end_date: Day; // full days, without today
  previous_start_date: Day;
  previous_end_date: Day;
  generated_at: Instant;
  timezone: string;
  current: VenueReportCounts;
  previous: VenueReportCounts;
  daily: VenueReportDay[];
  /**
   * May be missing or null, and getPlaceAnalytics passes it on as it came, so check it before
   * reading the counts.
   */
  interest?: {
    measured_days: number;
    measured_since: Day | null;
    previous_measured_days: number;
    current: VenueInterestCounts;
    previous: VenueInterestCounts;
  } | null;
};
export type RequestsCounts = {
  requests: number;
  answered: number;
  answered_within_15_minutes: number;
  measured: number;
  pending_now: number;
  median_response_minutes: number | null;
  p90_response_minutes: number | null;
  expired_unanswered: number;
  declined: DeclinedCounts;
  cancelled_by_guest: number;
  completed: number;
};
export type DeclinedCounts = { no_tables: number; cannot_prepare: number; other: number; unspecified: number };
export type RequestsReport = {
  current_start: Day;
  /**
   * Exclusive, so a period from the 1st to the 7th has the 8th here.
   */
  current_end: Day; // the day after the last
  current: RequestsCounts;
  previous: RequestsCounts;
};
