/*
 * Shows the stock section of the till's analytics: a notice when the venue has no stock, one
 * report when one is chosen, otherwise the home page with its cards. The home page loads a single
 * answer and hands parts of it to the cards. Two sheets can open over it, one for ordering and one
 * for setting a dish's price, and their state is held here and not in the cards.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { StockAnswer } from "../../../core/api/reports/stockAnalytics";
import { analyticsTillKeys } from "../../kit/analyticsTillKeys";
import type { AnalyticsFrame } from "../../kit/frame";
import { ReportPage } from "../../kit/ReportPage";
import type { StockReportName } from "../../kit/reportNames";
import { getAnalyticsStock } from "../analyticsTillClient";
import { Columns } from "../cards/Columns";
import { useOrderWindow } from "../order/useOrderWindow";
import { type DearerDish, PriceSheet } from "../quick/PriceSheet";
import { LowCard } from "./LowCard";
import { OrderCard } from "./OrderCard";
import { PricesCard } from "./PricesCard";
import { StockOff } from "./StockOff";
import { StockReportPage } from "./StockReportPage";
import { StockReportRows } from "./StockReportRows";

type HomeProps = { frame: AnalyticsFrame; onOpen: (report: StockReportName) => void };
type AnalyticsStockProps = HomeProps & { report: StockReportName | null; onBack: () => void };

/**
 * Availability is tested first, so a chosen report can't bypass the notice. Opening a report
 * unmounts the home page, and its local state starts afresh on return.
 */
export function AnalyticsStock({ frame, report, onOpen, onBack }: AnalyticsStockProps) {
  if (!frame.venue.stockAvailable) return <StockOff frame={frame} />;
  if (report) return <StockReportPage frame={frame} report={report} onBack={onBack} />;
  return <StockHome frame={frame} onOpen={onOpen} />;
}

/**
 * The sheets are rendered beside `ReportPage`, not inside it, so they don't depend on the answer
 * being on screen. Setting prices takes both the answer's `can_set_price` and the "till"
 * permission; otherwise the card gets null and offers no buttons. A reports-only venue gets no
 * order card.
 */
function StockHome({ frame, onOpen }: HomeProps) {
  const { managerId, place, token, reportsOnly, can } = frame.venue;
  const [pricing, setPricing] = useState<DearerDish | null>(null);
  // Ids of the dishes priced through the sheet; the prices card marks them as done without waiting
  // for a new answer.
  const [priced, setPriced] = useState<readonly string[]>([]);
  const order = useOrderWindow(frame);
  // The key holds the manager and the place, so the cached answers of different places stay apart.
  // With `retry: false` a failed request surfaces at once.
  const query = useQuery({
    queryKey: analyticsTillKeys.stock(managerId, place.id),
    queryFn: ({ signal }) => getAnalyticsStock(place.id, token, signal),
    retry: false,
  });

  return (
    <>
      <ReportPage<StockAnswer> frame={frame} section="stock" query={query} testID="analytics-stock">
        {(answer) => (
          <Columns
            left={
              <>
                {reportsOnly ? null : (
                  <OrderCard frame={frame} order={answer.order} usageDays={answer.usage_days} onOrder={order.open} />
                )}
                <LowCard frame={frame} low={answer.low} products={answer.products ?? 0} onOpen={onOpen} />
              </>
            }
            right={
              <>
                {answer.prices.length ? (
                  <PricesCard
                    frame={frame}
                    rises={answer.prices}
                    priced={priced}
                    onPrice={answer.can_set_price && can("till") ? setPricing : null}
                  />
                ) : null}
                {answer.reports ? <StockReportRows frame={frame} summaries={answer.reports} onOpen={onOpen} /> : null}
              </>
            }
          />
        )}
      </ReportPage>
      {order.sheet}
      {pricing ? (
        <PriceSheet
          frame={frame}
          dish={pricing}
          onDone={(id) => setPriced((ids) => [...ids, id])}
          onClose={() => setPricing(null)}
        />
      ) : null}
    </>
  );
}
