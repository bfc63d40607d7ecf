import type { SalesHead } from "../../../client/core/api/reports/salesAnalytics";

/** An answer without the head that `inSales` puts before it. */
export type Body<Answer> = Omit<Answer, keyof SalesHead>;

export const percentOf = (part: number, all: number): number => (all === 0 ? 0 : Math.round((part * 100) / all));

/** The value that this share of all stays within; null of none. */
export function quantile(values: number[], share: number): number | null {
  return [...values].sort((a, b) => a - b)[Math.ceil(values.length * share) - 1] ?? null;
}

export const tenths = (value: number): number => Math.round(value * 10) / 10;
