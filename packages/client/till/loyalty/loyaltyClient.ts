import type { Versioned } from "../../core/api/ownTill/tillCatalogue";
import type {
  TillLoyaltyGroupFields,
  TillLoyaltyGroups,
  TillLoyaltyMembers,
  TillLoyaltyProgram,
} from "../../core/api/ownTill/tillSalesRules";
import { reads, writes, writesOne } from "../kit/client";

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
