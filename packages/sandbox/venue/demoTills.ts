import type { TillSummary } from "../../client/core/api/till";
import { THIRD_PLACE } from "../demoPlaces";

/** One venue works with the service's own till; the others have never opened its settings. */
export function demoTills(): Map<string, TillSummary> {
  return new Map([
    [
      THIRD_PLACE,
      {
        settings: {
          service_bp: 1000,
          day_cutoff: "06:00",
          tax_mode: "simplified",
          vat_bp: 1600,
          auto_send: true,
          fiscal_provider: "test",
          version: 1,
        },
        fiscal_providers: ["none", "test", "rekassa", "webkassa"],
        devices: 2,
      },
    ],
  ]);
}
