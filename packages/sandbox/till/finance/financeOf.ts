/*
 * Holds each place's finance records and picks those of a period. A place begins with what
 * demoFinance makes, and callers then change the object that financeOf returns in place, so it
 * must not be a copy.
 */
import type {
  FinanceAccount,
  TillFinanceAccount,
  TillFinanceOp,
  TillFinanceTransfer,
} from "../../../client/core/api/ownTill/tillFinance";
import { type Days, holds } from "../../days";
import type { World } from "../../world";
import { kept } from "../books";
import { type Stored, standing } from "../changeRecord";
import { demoFinance } from "./demoFinance";

/**
 * Accounts are answered in this order, and the report lists its expenses in the order of EXPENSES.
 */
export const ACCOUNTS = ["cash", "bank", "kaspi", "other"] as const;
export const EXPENSES = [
  "rent",
  "utilities",
  "purchases",
  "payroll",
  "taxes",
  "marketing",
  "repairs",
  "other",
] as const;

export type Finance = {
  ops: (TillFinanceOp & Stored)[];
  transfers: (TillFinanceTransfer & Stored)[];
  openings: Partial<Record<FinanceAccount, TillFinanceAccount["opening"]>>;
};

export const financeOf = ({ tillBooks }: World, placeId: string): Finance =>
  kept(tillBooks.finance, placeId, () => demoFinance(placeId, tillBooks.began));

/** Newest first. */
export const onDays = <T extends Stored & { day: string }>(records: T[], days: Days) =>
  standing(records)
    .filter(({ day }) => holds(days, day))
    .reverse()
    .sort((a, b) => b.day.localeCompare(a.day));
