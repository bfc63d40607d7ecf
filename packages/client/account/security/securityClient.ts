/*
 * Sends the account's security requests, each with the caller's token, and defines the cache key
 * for the status they read and change. Confirming and renewing accept an idempotency key, so a
 * repeat after a lost answer can go out under the same one.
 */
import type { FreshBackupCodes, PasswordChange, SecurityView, TwoFactorSetup } from "../../core/api/security";
import type { RenewedSession } from "../../core/api/session";
import { accountRequest } from "../../core/b2b/accountRequest";

const SECURITY = "/api/v1/b2b/security";
const TWO_FACTOR = `${SECURITY}/two-factor`;

/**
 * Readers and writers of the status must share this key, or an answer put in the cache would not
 * reach the card.
 */
export const securityKey = (managerId: string) => ["b2b", managerId, "security"] as const;

export const getSecurity = (token: string, signal?: AbortSignal): Promise<SecurityView> =>
  accountRequest(token, SECURITY, { signal });

export const changePassword = (token: string, body: PasswordChange): Promise<RenewedSession> =>
  accountRequest(token, `${SECURITY}/password`, { method: "POST", body });

export const setupTwoFactor = (token: string): Promise<TwoFactorSetup> =>
  accountRequest(token, `${TWO_FACTOR}/setup`, { method: "POST" });

export const confirmTwoFactor = (token: string, code: string, idempotencyKey?: string): Promise<FreshBackupCodes> =>
  accountRequest(token, `${TWO_FACTOR}/confirm`, { method: "POST", body: { code }, idempotencyKey });

export const renewBackupCodes = (token: string, code: string, idempotencyKey?: string): Promise<FreshBackupCodes> =>
  accountRequest(token, `${TWO_FACTOR}/backup-codes`, {
    method: "POST",
    body: { code },
    idempotencyKey,
  });

/**
 * Answers with the whole view, unlike confirm and renew, so the caller can cache it directly.
 */
export const disableTwoFactor = (token: string, code: string): Promise<SecurityView> =>
  accountRequest(token, `${TWO_FACTOR}/disable`, { method: "POST", body: { code } });
