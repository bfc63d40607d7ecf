/*
 * Names the metrics, topics and tiles of the guest pages and gives them icons and page heads. A
 * loose string goes through guestViewOf, which returns a typed view or null, and viewHead accepts
 * only the typed one.
 */
import type { GuestMetric } from "../../core/api/reports/analytics";
import type { SoftIconName } from "../../ui/icons/SoftIcon";
import type { AnalyticsFrame } from "../kit/frame";
import { helpOf } from "../kit/states/help";

export const METRICS: readonly GuestMetric[] = ["impressions", "opened", "menu", "contact", "requests"];
/**
 * `as const` lets the types below be derived from these lists, so the runtime checks and the types
 * cannot drift apart.
 */
export const TOPICS = ["when", "votes", "answers", "money", "demand"] as const;
export const TILES = ["when", "company", "demand", "similar", "votes", "answers"] as const;

export type GuestTopic = (typeof TOPICS)[number];
export type GuestTile = (typeof TILES)[number];
export type GuestView = GuestMetric | GuestTopic;

/**
 * Keyed by the full union: a new topic or tile without an icon fails type checking.
 */
export const GUEST_ICONS: Record<GuestView | GuestTile, SoftIconName> = {
  impressions: "discover",
  opened: "restaurant",
  menu: "menu",
  contact: "location",
  requests: "booking",
  when: "history",
  company: "profile",
  demand: "search",
  similar: "catalogue",
  votes: "saved",
  answers: "booking",
  money: "document",
};

export const isMetric = (view: string | null): view is GuestMetric => METRICS.some((metric) => metric === view);
export const isTopic = (view: string | null): view is GuestTopic => TOPICS.some((topic) => topic === view);

/**
 * "company" and "similar" are tiles but not views, so they give null, as does an unknown string.
 */
export const guestViewOf = (view: string | null): GuestView | null => (isMetric(view) || isTopic(view) ? view : null);

/** The title and the help button of a metric's or a topic's page. */
export function viewHead(frame: AnalyticsFrame, view: GuestView) {
  const { guests } = frame.copy;
  // All metrics share one title and help. Returning here also narrows `view` to a topic, which the
  // lookup in `topics` needs.
  if (isMetric(view)) return { title: guests.wayTitle, help: helpOf(frame, "way") };
  return {
    title: view === "money" ? frame.words.money.title : guests.topics[view].title,
    help: view === "demand" ? undefined : helpOf(frame, view),
  };
}
