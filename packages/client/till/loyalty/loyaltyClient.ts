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

export type ProgramFields = Omit<TillLoyaltyProgram, "version">;

export const getTillLoyalty = reads<TillLoyaltyProgram>("/loyalty");
export const saveTillLoyalty = writes<Versioned & ProgramFields, TillLoyaltyProgram>("PUT", "/loyalty");

export const getTillLoyaltyMembers = reads<TillLoyaltyMembers>("/loyalty/members");
export const setTillLoyaltyMemberGroup = writesOne<{ group_id: string | null }, TillLoyaltyMembers>(
  "PUT",
  "/loyalty/members/*/group",
);

export const getTillLoyaltyGroups = reads<TillLoyaltyGroups>("/loyalty/groups");
export const addTillLoyaltyGroup = writes<{ id: string } & TillLoyaltyGroupFields, TillLoyaltyGroups>(
  "POST",
  "/loyalty/groups",
);
export const editTillLoyaltyGroup = writesOne<Versioned & TillLoyaltyGroupFields, TillLoyaltyGroups>(
  "PUT",
  "/loyalty/groups/*",
);
export const deleteTillLoyaltyGroup = writesOne<Versioned, TillLoyaltyGroups>("POST", "/loyalty/groups/*/delete");

export const programQuery = (ctx: TillSetupContext) => tillQuery(ctx, keysOf(ctx).loyalty, getTillLoyalty);
export const guestGroupsQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).loyaltyGroups, getTillLoyaltyGroups);
export const membersQuery = (ctx: TillSetupContext) =>
  tillQuery(ctx, keysOf(ctx).loyaltyMembers, getTillLoyaltyMembers);
