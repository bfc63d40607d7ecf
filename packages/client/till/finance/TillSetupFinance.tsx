import { useState } from "react";
import { useExport } from "../../core/files/useExport";
import type { TabProps } from "../kit/context";
import { Card, ExcelButton, kit, Loaded, Note } from "../kit/kit";
import { almatyToday } from "../kit/sheet/days";
import { sheetCopy } from "../kit/sheet/sheetCopy";
import { useDaysRead } from "../kit/sheet/useDaysRead";
import { keysOf } from "../kit/useTillRead";
import { Accounts } from "./Accounts";
import {
  exportTillFinance,
  getTillFinanceAccounts,
  getTillFinanceOps,
  getTillFinanceReport,
  getTillFinanceTransfers,
} from "./financeClient";
import { Operations } from "./Operations";
import { daysOf, type Period, PeriodChoice } from "./PeriodChoice";
import { ProfitAndLoss } from "./ProfitAndLoss";
import { tillSetupFinanceCopy } from "./tillSetupFinanceCopy";
import { useFinanceEditor } from "./useFinanceEditor";

/** The venue's money: profit and loss, the accounts, and what was entered by hand. */
export function TillSetupFinance({ ctx }: TabProps) {
  const { placeId, token, c, locale } = ctx;
  const t = tillSetupFinanceCopy[locale];
  const [period, setPeriod] = useState<Period>(() => ({ month: almatyToday().slice(0, 7), own: null }));
  const days = daysOf(period);
  const keys = keysOf(ctx);
  const report = useDaysRead(ctx, keys.financeReport, getTillFinanceReport, days);
  const accounts = useDaysRead(ctx, keys.financeAccounts, getTillFinanceAccounts, days);
  const ops = useDaysRead(ctx, keys.financeOps, getTillFinanceOps, days);
  const transfers = useDaysRead(ctx, keys.financeTransfers, getTillFinanceTransfers, days);
  const entered = {
    data: ops.data && transfers.data && { ops: ops.data.ops ?? [], transfers: transfers.data.transfers ?? [] },
    error: ops.error ?? transfers.error,
    refetch: () => [ops.refetch(), transfers.refetch()],
  };
  const editor = useFinanceEditor(ctx, days);
  const file = useExport(
    () => exportTillFinance(placeId, token, { first_day: days?.first ?? "", last_day: days?.last ?? "", lang: locale }),
    token,
  );
  const type = (next: Period) => {
    file.reset();
    setPeriod(next);
  };
  const choose = (next: Period) => editor.dismiss(() => type(next));

  return (
    <>
      <Card style={kit.readable}>
        <Note>{t.lead}</Note>
        <PeriodChoice locale={locale} period={period} onChoose={choose} onType={type} />
        <ExcelButton texts={sheetCopy[locale]} file={file} disabled={!report.data} />
      </Card>
      {days ? (
        <>
          <Card title={t.report} testID="till-profit" style={kit.readable}>
            <Loaded c={c} read={report}>
              {(data) => <ProfitAndLoss t={t} report={data} />}
            </Loaded>
          </Card>
          <Card title={t.accountsTitle} style={[kit.readable, kit.form]}>
            <Loaded c={c} read={accounts}>
              {(data) => (
                <Accounts ctx={ctx} editor={editor} days={days} accounts={data.accounts} lastDay={data.last_day} />
              )}
            </Loaded>
          </Card>
          <Card title={t.ops} testID="till-operations" style={[kit.readable, kit.group]}>
            <Loaded c={c} read={entered}>
              {(data) => <Operations ctx={ctx} editor={editor} days={days} {...data} />}
            </Loaded>
          </Card>
        </>
      ) : null}
    </>
  );
}
