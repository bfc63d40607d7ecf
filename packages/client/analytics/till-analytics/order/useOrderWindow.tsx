import { useState } from "react";
import type { AnalyticsFrame } from "../../kit/frame";
import { useRenewReports } from "../useRenewReports";
import { OrderSheet } from "./OrderSheet";

/** The page draws `sheet` outside its body: what opened it may be gone after a delivery. */
export function useOrderWindow(frame: AnalyticsFrame) {
  const [ordering, setOrdering] = useState(false);
  const renew = useRenewReports(frame);
  return {
    open: () => setOrdering(true),
    sheet: ordering ? <OrderSheet frame={frame} onChanged={renew} onClose={() => setOrdering(false)} /> : null,
  };
}
