/*
 * Reads and accepts a venue's staff terms through one path. Both requests answer with the same
 * type, so an acceptance can replace the cached read under `staffTermsKey`.
 */
import type { StaffTerms } from "../../../core/api/ownTill/tillStaff";
import { accountRequest, placePath } from "../../../core/b2b/accountRequest";
import type { TillSetupContext } from "../../kit/context";
import { useTillRead } from "../../kit/useTillRead";

const path = (placeId: string) => `${placePath(placeId)}/staff-terms`;

/**
 * Shared by the read and by the write's cache update; if the two built different keys, the card
 * would go on asking after an acceptance.
 */
export const staffTermsKey = (managerId: string, placeId: string) => ["staff-terms", managerId, placeId];

export const getStaffTerms = (placeId: string, token: string | null, signal?: AbortSignal) =>
  accountRequest<StaffTerms>(token, path(placeId), { signal });

export const acceptStaffTerms = (placeId: string, token: string | null, body: { version: number }) =>
  accountRequest<StaffTerms>(token, path(placeId), { method: "POST", body });

export const useStaffTerms = (ctx: TillSetupContext) =>
  useTillRead(ctx, staffTermsKey(ctx.managerId, ctx.placeId), getStaffTerms);
