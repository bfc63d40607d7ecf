/*
 * Shows sales for each place of the network and then their total, for a period given as a range of
 * days. The outer component decides whether the period fits; the inner one reads the report and
 * hands each place, and finally the total, to the same row component.
 */
import type { Day } from "../../core/api/common";
import type { TillNetSales, TillSum } from "../../core/api/ownTill/till";
import type { TillReportPeriod } from "../kit/client";
import type { TabProps } from "../kit/context";
import { tillSetupNetworkCopy } from "../kit/copy/tillSetupNetworkCopy";
import { Card, ListItem, Loaded, Note } from "../kit/kit";
import { getTillNetworkReport, placeLabel } from "../kit/reads/networkClient";
import { minorText } from "../kit/tillFormats";
import { keysOf, useTillRead } from "../kit/useTillRead";

export function NetworkReport({ ctx, period }: TabProps & { period: TillReportPeriod | null }) {
  // Without a period, or with one that has no "from", only a note is drawn. Places is then not
  // mounted, so its request isn't made.
  return (
    <Card testID="till-network-report">
      {period && "from" in period ? (
        <Places ctx={ctx} days={period} />
      ) : (
        <Note>{tillSetupNetworkCopy[ctx.locale].daysOnly}</Note>
      )}
    </Card>
  );
}

function Places({ ctx, days }: TabProps & { days: { from: Day; to: Day } }) {
  const t = tillSetupNetworkCopy[ctx.locale];
  // The days are part of the query key, so each range has its own cached answer and changing the
  // range starts a new read.
  const read = useTillRead(ctx, [...keysOf(ctx).networkReport, days], (placeId, token, signal) =>
    getTillNetworkReport(placeId, token, days.from, days.to, signal),
  );
  // The total comes from the answer and is not added up here. A missing list of places counts as
  // empty, leaving the total alone.
  return (
    <Loaded c={ctx.c} read={read}>
      {({ places, total, refunds }) => (
        <>
          <Note>{t.networkLead}</Note>
          {(places ?? []).map((place) => (
            <PlaceSales key={place.id} ctx={ctx} name={placeLabel(place)} sales={place.sales} refunds={place.refunds} />
          ))}
          <PlaceSales ctx={ctx} name={t.total} sales={total} refunds={refunds} />
        </>
      )}
    </Loaded>
  );
}

function PlaceSales({ ctx, name, sales, refunds }: TabProps & { name: string; sales: TillNetSales; refunds: TillSum }) {
  const t = tillSetupNetworkCopy[ctx.locale];
  // The refunds entry is false when there are none, so no line about zero refunds is worded.
  const lines = [
    t.line(sales.count, sales.guests, minorText(sales.average_minor)),
    t.money(
      minorText(sales.net_minor),
      minorText(sales.discount_minor),
      minorText(sales.service_minor),
      minorText(sales.bonus_minor),
    ),
    refunds.count > 0 && t.refunds(refunds.count, minorText(refunds.total_minor)),
  ];
  return <ListItem title={name} lines={lines} />;
}
