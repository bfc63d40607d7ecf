import { VorodazeCabinetProviders } from "../../vorodaze/CabinetProviders";
import { ExistingPages } from "../../vorodaze/existingPages";
import { PortalGate } from "../../vorodaze/PortalGate";
import type { CabinetPage } from "../../vorodaze/routes";

/** The pages that have a route file. The frame's tabs and the hub's rows offer no others. */
const pages: readonly CabinetPage[] = ["bookings", "restaurant", "security", "telegram", "team"];

export default function Layout() {
  return (
    <ExistingPages pages={pages}>
      <VorodazeCabinetProviders>
        <PortalGate product="vorodaze" />
      </VorodazeCabinetProviders>
    </ExistingPages>
  );
}
