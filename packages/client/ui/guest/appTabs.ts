import type { Href } from "expo-router";
import type { CommonTexts } from "../../core/i18n/ru";
import { spacing } from "../tokens";

type AppTab = { id: string; labelKey: keyof CommonTexts; route: string };

/** The tabs of the guest app. */
export const appTabs = [
  { id: "home", labelKey: "tabHome", route: "/(tabs)/home" },
  { id: "discover", labelKey: "tabDiscover", route: "/(tabs)/discover" },
  { id: "occasions", labelKey: "tabOccasions", route: "/(tabs)/occasions" },
  { id: "saved", labelKey: "tabSaved", route: "/(tabs)/saved" },
  { id: "profile", labelKey: "tabProfile", route: "/(tabs)/profile" },
] as const satisfies readonly AppTab[];

export type GuestTab = (typeof appTabs)[number];
export type GuestTabId = GuestTab["id"];

// The business application has no route behind the guest tabs, so the router's own types don't know them.
export const tabHref = (tab: GuestTab) => tab.route as Href;

export const tabMetrics = { minHeight: 80, padding: spacing.sm, iconSize: 26 } as const;

export function tabBarPadding(bottomInset: number) {
  const paddingBottom = Math.max(tabMetrics.padding, bottomInset);
  return {
    paddingTop: tabMetrics.padding,
    paddingBottom,
    minHeight: tabMetrics.minHeight - tabMetrics.padding + paddingBottom,
  };
}
