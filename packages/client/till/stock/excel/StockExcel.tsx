/*
 * Offers the stock as an Excel download in the user's language, with the shared export hook
 * driving the button's state.
 */
import { useExport } from "../../../core/files/useExport";
import { exportTillStock } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import { ExcelButton } from "../../kit/kit";

export function StockExcel({ ctx: { c, placeId, token, locale } }: TabProps) {
  const file = useExport(() => exportTillStock(placeId, token, { lang: locale }), token);
  return <ExcelButton texts={c.reports} file={file} />;
}
