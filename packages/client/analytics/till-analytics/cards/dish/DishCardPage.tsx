/*
 * Shows one dish's sales for a period, with its chart, hours, recipe, sellers and the dishes
 * bought with it. The page component fetches the answer and passes it through the sales shell to
 * the body. It also owns the stop sheet: the figures call onStop, which stores the dish, and
 * closing the sheet clears it.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import type { DishCard } from "../../../../core/api/reports/itemCards";
import { analyticsTillKeys } from "../../../kit/analyticsTillKeys";
import { money } from "../../../kit/formats";
import type { AnalyticsFrame } from "../../../kit/frame";
import { getDishCard } from "../../analyticsTillClient";
import { StopSheet } from "../../quick/StopSheet";
import { CardChart } from "../CardChart";
import { Columns } from "../Columns";
import { portionsText } from "../cardWording";
import { cardsWords } from "../copy/cardsCopy";
import { type SalesCardProps, SalesCardShell } from "../SalesCardShell";
import { DishFigures } from "./DishFigures";
import { DishHours } from "./DishHours";
import { Recipe, Sellers, Together } from "./dishLists";

export function DishCardPage(card: SalesCardProps) {
  const { frame, id, ask } = card;
  const { managerId, place, token } = frame.venue;
  // Null while the sheet is closed. It lives above the keyed body, so a remount of the body
  // doesn't close an open sheet.
  const [stopping, setStopping] = useState<{ item_id: string; name: string } | null>(null);
  const queryKey = analyticsTillKeys.salesCard(managerId, place.id, "dish", id, ask);
  const query = useQuery({
    queryKey,
    queryFn: ({ signal }) => getDishCard(place.id, token, id, ask, signal),
    retry: false,
  });
  // The joined query key gives the body a fresh instance when it changes, which resets state such
  // as the bar chosen in the hours strip.
  return (
    <>
      <SalesCardShell {...card} kind="dish" query={query}>
        {(data) => (
          <DishBody
            key={queryKey.join()}
            frame={frame}
            data={data}
            onStop={() => setStopping({ item_id: id, name: data.name ?? "" })}
          />
        )}
      </SalesCardShell>
      {stopping ? <StopSheet frame={frame} dish={stopping} onClose={() => setStopping(null)} /> : null}
    </>
  );
}

/**
 * The blocks on the right appear only when their access is open, and recipe and sellers also need
 * lines. A block that fails its check is left out without a message; an empty list passes, and its
 * card then says that it has no rows.
 */
function DishBody({ frame, data, onStop }: { frame: AnalyticsFrame; data: DishCard; onStop: () => void }) {
  const texts = cardsWords(frame).dish;
  // The separate hours strip joins only a chart by days, as a chart of kind "hours" already has
  // that breakdown.
  const { chart, hours, recipe, sellers, together } = data;
  return (
    <Columns
      left={
        <>
          <DishFigures frame={frame} data={data} onStop={onStop} />
          {chart ? (
            <CardChart
              frame={frame}
              chart={chart}
              title={chart.kind === "hours" ? texts.byHour : texts.byDay}
              value={({ quantity }) => quantity ?? 0}
              said={({ quantity, revenue_minor }) =>
                texts.point(portionsText(frame, quantity), money(revenue_minor ?? 0))
              }
              testID="analytics-dish-chart"
            />
          ) : null}
          {chart?.kind === "days" && hours ? <DishHours frame={frame} hours={hours} /> : null}
        </>
      }
      right={
        <>
          {recipe?.access?.open && recipe.lines ? <Recipe frame={frame} lines={recipe.lines} /> : null}
          {sellers?.access?.open && sellers.lines ? <Sellers frame={frame} lines={sellers.lines} /> : null}
          {together?.access?.open ? <Together frame={frame} together={together} /> : null}
        </>
      }
    />
  );
}
