/*
 * Fixed lists of payment kinds, staff roles and stock units, with the limits of groups.
 */
import type { Unit } from "../../core/api/common";
import type { TillPaymentKind } from "../../core/api/ownTill/tillSalesRules";
import type { TillRole } from "../../core/api/ownTill/tillStaff";

/**
 * `satisfies` checks the codes, while `as const` keeps them as exact literals.
 */
export const STARTER_KINDS = ["cash", "kaspi_pos", "bank_card"] as const satisfies TillPaymentKind[];
export const PAYMENT_KINDS: readonly TillPaymentKind[] = [...STARTER_KINDS, "custom"];
/**
 * True for "custom" too: cash is the one exception.
 */
export const hasFee = (kind: TillPaymentKind) => kind !== "cash";

export const STAFF_ROLES: readonly TillRole[] = ["waiter", "cashier", "manager", "cook"];
/**
 * With a courier each call builds a new array, so its identity can't serve as a dependency.
 */
export const staffRoles = (courier: boolean): readonly TillRole[] =>
  courier ? [...STAFF_ROLES, "courier"] : STAFF_ROLES;

export const STOCK_UNITS: readonly Unit[] = ["kg", "l", "pcs"];

/**
 * `priceTenge` is in whole tenge, while sums are kept in tiyn: 1,000,000 here is 100,000,000
 * there.
 */
export const GROUP_LIMITS = { name: 40, select: 20, options: 30, dishGroups: 10, priceTenge: 1_000_000 } as const;
