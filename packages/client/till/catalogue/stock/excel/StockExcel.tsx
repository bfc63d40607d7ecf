/*
 * Ties the stock export to the Excel button: `useExport` gets a callback that asks for the file in
 * the user's language.
 */
import { useExport } from "../../../../core/files/useExport";
import { exportTillStock } from "../../../core/client";
import type { TabProps } from "../../../core/context";
import { ExcelButton } from "../../../core/kit";

export function StockExcel({ ctx: { c, placeId, token, locale } }: TabProps) {
  const file = useExport(() => exportTillStock(placeId, token, { lang: locale }), token);
  return <ExcelButton texts={c.reports} file={file} />;
}
