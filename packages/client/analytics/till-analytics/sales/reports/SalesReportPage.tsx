/*
 * Picks the page for page.report. Apart from receipts, a page pairs one client request with one
 * body through PlainReport, which hands the answer to the body once it is there.
 */
import {
  getSalesDishes,
  getSalesHours,
  getSalesKitchen,
  getSalesPayments,
  getSalesShifts,
  getSalesWaiters,
} from "../../analyticsTillClient";
import { DishesBody } from "./DishesBody";
import { HoursBody } from "./HoursBody";
import { KitchenBody } from "./KitchenBody";
import { PaymentsBody } from "./PaymentsBody";
import { ReceiptsPage } from "./ReceiptsPage";
import { PlainReport, type ReportProps } from "./ReportShell";
import { ShiftsBody } from "./ShiftsBody";
import { WaitersBody } from "./WaitersBody";

type ShiftProps = ReportProps & { onShift: (shiftId: string) => void };

export function SalesReportPage({ onShift, ...page }: ShiftProps) {
  // Shifts go first because they alone need onShift. The return also narrows page.report for the
  // compiler, which is why PAGES can do without a shifts entry.
  if (page.report === "shifts") return <ShiftsPage {...page} onShift={onShift} />;
  const Page = PAGES[page.report];
  return <Page {...page} />;
}

const DishesPage = (page: ReportProps) => (
  <PlainReport {...page} read={getSalesDishes}>
    {(answer) => <DishesBody frame={page.frame} answer={answer} />}
  </PlainReport>
);

const WaitersPage = (page: ReportProps) => (
  <PlainReport {...page} read={getSalesWaiters}>
    {({ waiters }) => <WaitersBody frame={page.frame} waiters={waiters} />}
  </PlainReport>
);

const PaymentsPage = (page: ReportProps) => (
  <PlainReport {...page} read={getSalesPayments}>
    {(answer) => <PaymentsBody frame={page.frame} answer={answer} />}
  </PlainReport>
);

/**
 * Takes onShift out of the props, so PlainReport gets just the common ones and the body gets the
 * callback.
 */
const ShiftsPage = ({ onShift, ...page }: ShiftProps) => (
  <PlainReport {...page} read={getSalesShifts}>
    {({ shifts }) => <ShiftsBody frame={page.frame} shifts={shifts} onShift={onShift} />}
  </PlainReport>
);

const KitchenPage = (page: ReportProps) => (
  <PlainReport {...page} read={getSalesKitchen}>
    {(answer) => <KitchenBody frame={page.frame} answer={answer} />}
  </PlainReport>
);

const HoursPage = (page: ReportProps) => (
  <PlainReport {...page} read={getSalesHours}>
    {({ heat, tables }) => <HoursBody frame={page.frame} heat={heat} tables={tables} />}
  </PlainReport>
);

/**
 * Declared after its use, which works because the table is read at render time, when the module
 * has been loaded. The pages are made once, outside render; made anew on each render, they would
 * be remounted and lose their state. ReceiptsPage stands here without PlainReport, since it loads
 * its pages itself.
 */
const PAGES = {
  dishes: DishesPage,
  waiters: WaitersPage,
  payments: PaymentsPage,
  receipts: ReceiptsPage,
  kitchen: KitchenPage,
  hours: HoursPage,
};
