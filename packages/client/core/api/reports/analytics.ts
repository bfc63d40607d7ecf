import type { Clock, Day, Instant } from "../common";
import type { DeclinedCounts } from "./reports";

export type AnalyticsAccess = {
  open: boolean;
  reason?: "role" | "till"; // when closed
  till?: "none" | "later" | "check" | "live"; // with "till": no till; iiko; R-Keeper; sales are counted
};
/** On every answer; a closed one needs nothing else. */
export type AnalyticsHead = { generated_at: Instant; access: AnalyticsAccess };

export type AnalyticsTab = "guests" | "sales" | "stock" | "forecast" | "control";
export type SectionAccess = { id: AnalyticsTab; access: AnalyticsAccess };
export type AnalyticsSections = { generated_at: Instant; sections: SectionAccess[] }; // in tab order; a missing tab is not shown

/** With the same weekday, or the span before, up to the same hour. */
export type TillComparison = {
  kind: "up" | "down" | "same" | "none";
  percent: number | null;
  reason?: "shift" | "not_counted" | "zero_base" | "no_data" | null; // with "none"
  since?: Day | null; // with "not_counted"
};

export type ControlState = "on" | "off" | "staff_terms"; // "staff_terms": the staff-data terms come first
export type GuestMetric = "impressions" | "opened" | "menu" | "contact" | "requests";

export type AnalyticsToday = {
  generated_at: Instant;
  bookings: {
    access: AnalyticsAccess;
    today: { bookings: number; guests: number } | null;
    next_time: Clock | null;
    tomorrow: { bookings: number } | null;
  };
  tavo: {
    access: AnalyticsAccess;
    today: Record<GuestMetric, number> | null;
    yesterday: { impressions: number; opened: number; requests: number } | null;
  };
  till: {
    access: AnalyticsAccess;
    day: {
      day: Day;
      revenue_minor: number;
      comparison: TillComparison;
      checks: number;
      average_minor: number | null;
      guests: number;
    } | null;
  };
  stop: { access: AnalyticsAccess; count: number | null; first_name: string | null }; // dishes on the stop list
  control?: {
    access: AnalyticsAccess;
    state: ControlState;
    count?: number | null;
    yesterday?: boolean; // the count is yesterday's
    amount_minor?: number | null;
  } | null;
};

export type GuestComparison = {
  kind: "up" | "down" | "same" | "plain" | "none";
  percent: number | null;
  previous?: number | null; // with "plain", which stands for small numbers
  reason?: "today" | "no_data" | "not_counted" | "partial_count" | null; // with "none"
  since?: Day | null;
};

export type GuestAnalytics = AnalyticsHead & {
  period?: { first_day: Day; last_day: Day; days: number } | null;
  counted_since?: Day | null;
  way?: GuestWay | null;
  weekdays?: GuestWeekdays | null;
  votes?: GuestVotes | null;
  requests?: GuestRequests | null;
  reviews?: { average: number | null; count: number; unanswered: number } | null;
  money?: GuestMoney | null;
  demand?: DemandNearby | null;
};

export type GuestTotal = { metric: GuestMetric; value: number | null; comparison: GuestComparison };
export type GuestDay = { day: Day; live: boolean; requests: number } & Record<
  Exclude<GuestMetric, "requests">,
  number | null
>;
export type GuestWay = {
  totals: GuestTotal[]; // in the order shown
  days: GuestDay[];
  counted_days: number;
  impressions_promoted?: number;
  impressions_partial: boolean;
};

export type GuestWeekdays = {
  ready: boolean;
  days_left: number;
  hours_counted_days: number;
  peak_weekday: number | null; // 1 is Monday
  quiet_weekday: number | null;
  weekdays: { weekday: number; average: number }[];
};

export type GuestVotes = {
  yes: number | null;
  no: number | null;
  yes_percent: number | null;
  group_choices: number | null;
  solo_choices: number | null;
  counted_days: number;
  counted_since: Day | null;
};

export type RequestState = "requests" | "pending" | "confirmed" | "completed" | "no_show" | "rejected" | "cancelled";
export type GuestRequests = Partial<Record<RequestState, number | null>> & {
  guests: number;
  median_response_minutes: number | null;
  within_15_percent: number | null;
  answered_within_15: number;
  answered: number;
  expired_unanswered: number;
  cancelled_by_guest: number;
  declined: DeclinedCounts;
};

export type GuestMoney = {
  access: AnalyticsAccess;
  checks: number;
  paid_minor?: number;
  average_minor: number | null;
  share_percent: number | null;
  preorders: number;
  preorder_minor?: number;
};

export type DemandShare = { key: string; percent: number; venue_has: boolean }; // key: occasion id, budget band "1" to "4", or cuisine code
export type DemandNearby = {
  circle: "2km" | "5km" | "city";
  enough: boolean; // shares from 100 choices on
  choices: number | null;
  first_day: Day;
  last_day: Day;
  occasions: DemandShare[];
  bands: DemandShare[];
  cuisines: DemandShare[];
  missing_occasion: { key: string; percent: number } | null;
};
