import { VorodazeCabinetProviders } from "../../vorodaze/drafts/VorodazeCabinetProviders";
import { ExistingPages } from "../../vorodaze/existingPages";
import { ManagerPushTaps } from "../../vorodaze/frame/ManagerPush";
import { PortalGate } from "../../vorodaze/gate/PortalGate";
import type { CabinetPage } from "../../vorodaze/routes";

/** The pages that have a route file. The frame's tabs and the hub's rows offer no others. */
const pages: readonly CabinetPage[] = [
  "manage",
  "bookings",
  "analytics",
  "restaurant",
  "reviews",
  "promotion",
  "claim",
  "edit",
  "menu",
  "profile",
  "schedule",
  "tables",
  "order-settings",
  "pos",
  "security",
  "telegram",
  "team",
  "till",
];

export default function Layout() {
  return (
    <ExistingPages pages={pages}>
      <VorodazeCabinetProviders>
        <ManagerPushTaps />
        <PortalGate product="vorodaze" />
      </VorodazeCabinetProviders>
    </ExistingPages>
  );
}
