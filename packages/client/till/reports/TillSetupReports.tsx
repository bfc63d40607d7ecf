/*
 * Shows the sales report for a chosen shift or span of days, for this place or for all places
 * together, and starts its Excel file. The chosen period drives both the read and the export, so
 * the file covers the same period as the tables on screen. The view over all places hands the
 * period to `NetworkReport` and has no export button here.
 */
import { useState } from "react";
import { useExport } from "../../core/files/useExport";
import { useLayout } from "../../ui/useLayout";
import { exportTillReport, getTillReport, type TillReportPeriod } from "../kit/client";
import type { TabProps, TillSetupContext } from "../kit/context";
import { tillSetupNetworkCopy } from "../kit/copy/tillSetupNetworkCopy";
import { Card, ChipChoice, ExcelButton, Loaded, Note } from "../kit/kit";
import { PeriodPicker } from "../kit/period/PeriodPicker";
import { type PeriodChoice, usePeriod } from "../kit/period/usePeriod";
import { useNetworkPlaces } from "../kit/reads/networkClient";
import { keysOf, useTillRead } from "../kit/useTillRead";
import { NetworkReport } from "./NetworkReport";
import { Report } from "./Report";

/**
 * `in` tells the two kinds of period apart: a single shift goes by its id, a span by its first and
 * last day.
 */
const exportBody = (period: TillReportPeriod) =>
  "shiftId" in period ? { shift_id: period.shiftId } : { first_day: period.from, last_day: period.to };

/** Without a period nothing is read, and the button that starts the file is disabled. */
function useReport(ctx: TillSetupContext, chosen: TillReportPeriod | null) {
  const period = chosen ?? { shiftId: "" };
  // The chosen period is part of the key, so one period's report isn't taken for another's.
  const read = useTillRead(
    ctx,
    [...keysOf(ctx).report, chosen],
    (placeId, token, signal) => getTillReport(placeId, token, period, signal),
    { enabled: chosen !== null },
  );
  const file = useExport(
    () => exportTillReport(ctx.placeId, ctx.token, { ...exportBody(period), lang: ctx.locale }),
    ctx.token,
  );
  return { read, file };
}

export function TillSetupReports({ ctx }: TabProps) {
  const { c, locale } = ctx;
  const texts = tillSetupNetworkCopy[locale];
  const { choice, choose, period, today } = usePeriod(ctx);
  const { read, file } = useReport(ctx, period);
  const hasOthers = useNetworkPlaces(ctx).places.length > 0;
  const [wantsAll, setWantsAll] = useState(false);
  // The wish alone isn't enough: if no other places are listed, the switch isn't drawn, and the
  // view must fall back to this place.
  const allPlaces = wantsAll && hasOthers;
  const columnar = useLayout().sizeClass !== "compact";
  // The export's state belongs to the period it was started for, so it is cleared before the new
  // one is chosen.
  const chooseAnew = (next: PeriodChoice) => {
    file.reset();
    choose(next);
  };

  return (
    <>
      <Card>
        <Note>{c.reports.lead}</Note>
        {hasOthers ? (
          <ChipChoice
            radio
            unlabelled
            label={texts.allPlaces}
            options={[
              { value: false, label: texts.thisPlace },
              { value: true, label: texts.allPlaces },
            ]}
            value={allPlaces}
            onChange={setWantsAll}
          />
        ) : null}
        <PeriodPicker ctx={ctx} choice={choice} choose={chooseAnew} today={today} />
        {allPlaces ? null : <ExcelButton texts={c.reports} file={file} disabled={!read.data} />}
      </Card>
      {allPlaces ? (
        <NetworkReport ctx={ctx} period={period} />
      ) : period ? (
        <Loaded c={c} read={read} card>
          {(report) => <Report c={c} locale={locale} report={report} columnar={columnar} />}
        </Loaded>
      ) : null}
    </>
  );
}
