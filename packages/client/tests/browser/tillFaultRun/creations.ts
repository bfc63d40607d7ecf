import type { Locator } from "@playwright/test";
import type { World } from "../../../../sandbox/world";
import type { TillTab } from "../../../till/hub/tillTabs";
import { menuCreations } from "./menuCreations";
import { salesRuleCreations } from "./salesRuleCreations";
import { staffCreations } from "./staffCreations";
import { stockCreations } from "./stockCreations";

/** Tells one record from all others: no name holds another, and no day comes twice. */
export type Probe = { name: string; serial: number; day: string };

/** Something that a tab of the first venue's till creates or posts. */
export type Creation = {
  what: string;
  tab: TillTab;
  times: number;
  /** Opens the form and fills it in; answers the button that sends it. */
  enter: (panel: Locator, probe: Probe) => Promise<Locator>;
  /** The finished record in its list. */
  listed: (panel: Locator, probe: Probe) => Locator;
  /** How often the backend holds it. */
  stored: (world: World, probe: Probe) => number;
};

/** Each tab gets a run of its own, so new rows don't change the faults that the others meet. */
export const CREATIONS: Creation[] = [...menuCreations, ...salesRuleCreations, ...stockCreations, ...staffCreations];
