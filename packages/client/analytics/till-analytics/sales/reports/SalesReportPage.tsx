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

export function SalesReportPage({ onShift, ...page }: ReportProps & { onShift: (shiftId: string) => void }) {
  const { frame, report } = page;
  switch (report) {
    case "dishes":
      return (
        <PlainReport {...page} read={getSalesDishes}>
          {(answer) => <DishesBody frame={frame} answer={answer} />}
        </PlainReport>
      );
    case "waiters":
      return (
        <PlainReport {...page} read={getSalesWaiters}>
          {({ waiters }) => <WaitersBody frame={frame} waiters={waiters} />}
        </PlainReport>
      );
    case "payments":
      return (
        <PlainReport {...page} read={getSalesPayments}>
          {(answer) => <PaymentsBody frame={frame} answer={answer} />}
        </PlainReport>
      );
    case "receipts":
      return <ReceiptsPage {...page} />;
    case "shifts":
      return (
        <PlainReport {...page} read={getSalesShifts}>
          {({ shifts }) => <ShiftsBody frame={frame} shifts={shifts} onShift={onShift} />}
        </PlainReport>
      );
    case "kitchen":
      return (
        <PlainReport {...page} read={getSalesKitchen}>
          {(answer) => <KitchenBody frame={frame} answer={answer} />}
        </PlainReport>
      );
    default:
      return (
        <PlainReport {...page} read={getSalesHours}>
          {({ heat, tables }) => <HoursBody frame={frame} heat={heat} tables={tables} />}
        </PlainReport>
      );
  }
}
