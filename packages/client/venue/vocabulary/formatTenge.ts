import { grouped, round } from "../../core/format/numbers";

/** Whole tenge, written the Russian way in every language. The blank before the sign is an ordinary one. */
export function formatTenge(amount: number): string {
  return `${grouped(round(amount, "away"))} ₸`;
}

export function formatTengeRange(low: number, high: number): string {
  return low === high ? formatTenge(low) : `${grouped(round(low, "away"))}–${formatTenge(high)}`;
}
