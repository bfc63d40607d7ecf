/*
 * Makes setup secrets and backup codes for two-step sign-in, and checks typed codes against the
 * app code or the account's unused backup codes.
 */
import { randomInt } from "node:crypto";
import type { Account } from "../world";

const APP_CODE = "123456";
const LETTERS = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";

const characters = (count: number) => Array.from({ length: count }, () => LETTERS[randomInt(LETTERS.length)]).join("");
/**
 * Case, spaces and hyphens don't count: "ab2c d3ef" and "AB2C-D3EF" both become "AB2CD3EF".
 */
const bare = (code: string) => code.toUpperCase().replace(/[\s-]/g, "");

/**
 * Base32, in which otpauth secrets are written, has no 8 or 9.
 */
export const newSetupSecret = () => characters(32).replace(/[89]/g, "2");

export function renewBackupCodes(account: Account): string[] {
  const codes = Array.from({ length: 10 }, () => `${characters(4)}-${characters(4)}`);
  account.two_factor.backup_codes = codes;
  // A copy, so that a caller's changes don't reach the account's own list.
  return [...codes];
}

export const isAppCode = (code: string) => code === APP_CODE;

/** True for the app's code and for a backup code, which is then used up. */
export function takeCode({ two_factor }: Account, code: string): boolean {
  if (isAppCode(code)) return true;
  const left = two_factor.backup_codes.filter((backup) => bare(backup) !== bare(code));
  const taken = left.length < two_factor.backup_codes.length;
  two_factor.backup_codes = left;
  return taken;
}
