/*
 * Turns the account's group levels into the list of tabs it may see.
 */
import type { ManageGroup, ManageGroups } from "../../core/api/console";
import type { ManageTexts } from "../copy/manageCopy";
import { allows } from "../levels";

export type ModeTab = keyof ManageTexts["sections"];

/**
 * The order here is the order on screen. Tab and group names can differ: reports depends on
 * moderation, and access on managers.
 */
const GROUP_TABS: [ModeTab, ManageGroup][] = [
  ["content", "content"],
  ["reports", "moderation"],
  ["reviews", "reviews"],
  ["campaigns", "campaigns"],
  ["access", "managers"],
  ["claims", "claims"],
  ["till", "till"],
];

/** The account's own passkeys need no right, and come last. */
export function modeTabs(groups: ManageGroups): ModeTab[] {
  return [...GROUP_TABS.filter(([, group]) => allows(groups[group], "read")).map(([tab]) => tab), "keys"];
}
