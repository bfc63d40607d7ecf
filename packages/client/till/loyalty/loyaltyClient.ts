/*
 * Names the till's loyalty requests and wraps the three reads as queries with their cache keys.
 * Fields that an answer may lack are filled in before it is cached, so the screens can rely on a
 * name and on arrays. Writes return raw answers, and their callers complete those of groups and
 * members with the same functions.
 */
import type { Sparse } from "../../core/api/common";
import type { Versioned } from "../../core/api/ownTill/tillCatalogue";
import type {
  TillLoyaltyGroupFields,
  TillLoyaltyGroups,
  TillLoyaltyMembers,
  TillLoyaltyProgram,
} from "../../core/api/ownTill/tillSalesRules";
import { reads, writes, writesOne } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { keysOf, tillQuery } from "../kit/useTillRead";

/**
 * The version is left out because a save sends it separately, as `expected_version`.
 */
export type ProgramFields = Omit<TillLoyaltyProgram, "version">;

export const getTillLoyalty = reads<TillLoyaltyProgram>("/loyalty");
export const saveTillLoyalty = writes<Versioned & ProgramFields, TillLoyaltyProgram>("PUT", "/loyalty");

export const getTillLoyaltyMembers = reads<Sparse<TillLoyaltyMembers>>("/loyalty/members");
/**
 * The star stands for the id that the caller passes between the token and the body, here the
 * member's.
 */
export const setTillLoyaltyMemberGroup = writesOne<{ group_id: string | null }, Sparse<TillLoyaltyMembers>>(
  "PUT",
  "/loyalty/members/*/group",
);

export const getTillLoyaltyGroups = reads<Sparse<TillLoyaltyGroups>>("/loyalty/groups");
/**
 * The new group's id is part of the body, so it comes from the client.
 */
export const addTillLoyaltyGroup = writes<{ id: string } & TillLoyaltyGroupFields, Sparse<TillLoyaltyGroups>>(
  "POST",
  "/loyalty/groups",
);
export const editTillLoyaltyGroup = writesOne<Versioned & TillLoyaltyGroupFields, Sparse<TillLoyaltyGroups>>(
  "PUT",
  "/loyalty/groups/*",
);
export const deleteTillLoyaltyGroup = writesOne<Versioned, Sparse<TillLoyaltyGroups>>(
  "POST",
  "/loyalty/groups/*/delete",
);

/**
 * The type promises a name, yet the form needs a string even when the answer has none.
 */
const completeProgram = (program: TillLoyaltyProgram): TillLoyaltyProgram => ({ ...program, name: program.name ?? "" });
export const completeGroups = ({ groups }: Sparse<TillLoyaltyGroups>): TillLoyaltyGroups => ({ groups: groups ?? [] });
export const completeMembers = ({ members }: Sparse<TillLoyaltyMembers>): TillLoyaltyMembers => ({
  members: members ?? [],
});

/**
 * `call` carries place, token and abort signal on unchanged, so a cancelled query also hands its
 * signal to the request.
 */
export const programQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).loyalty, (...call) => getTillLoyalty(...call).then(completeProgram));
export const guestGroupsQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).loyaltyGroups, (...call) => getTillLoyaltyGroups(...call).then(completeGroups));
export const membersQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).loyaltyMembers, (...call) => getTillLoyaltyMembers(...call).then(completeMembers));
