import { useState } from "react";
import type { AnalyticsFrame } from "../../kit/frame";
import { OrderSheet } from "./OrderSheet";

/** The page draws `sheet` outside its body: what opened it may be gone after a delivery. */
export function useOrderWindow(frame: AnalyticsFrame) {
  const [ordering, setOrdering] = useState(false);
  return {
    open: () => setOrdering(true),
    sheet: ordering ? <OrderSheet frame={frame} onClose={() => setOrdering(false)} /> : null,
  };
}
