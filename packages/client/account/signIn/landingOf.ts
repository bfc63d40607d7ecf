/*
 * Picks an account's first page by boiling its capabilities and the venue features down to three
 * yes-or-no answers.
 */
import type { AdminAccount } from "../../core/api/session";
import type { B2BFeatures } from "../../core/api/venues";
import { vorodazeCapabilities } from "../../vorodaze/roles";
import { vorodazeLanding } from "../../vorodaze/routes";

export function landingOf(
  features: B2BFeatures | undefined,
  account: AdminAccount,
): ReturnType<typeof vorodazeLanding> {
  const can = vorodazeCapabilities(account);
  // Undefined features count as switched off, because only an exact true passes.
  return vorodazeLanding(
    features?.analytics === true,
    can.has("owner") || can.has("venue") || can.has("till"),
    can.has("reports") && features?.analytics_slice_c === true,
  );
}
