/*
 * Holds the bonus programme of a restaurant and makes its first state. loyaltyOf looks it up in
 * the world's tillBooks by the place's name, not its id, so places of one name share the
 * programme, its groups and its members. Only the name "Тамыз" starts with a saved programme; any
 * other starts switched off, at version 0, without groups or members.
 */
import type { Uuid } from "../../../client/core/api/common";
import type {
  TillLoyaltyGroup,
  TillLoyaltyMember,
  TillLoyaltyProgram,
} from "../../../client/core/api/ownTill/tillSalesRules";
import { DAY } from "../../almaty";
import { demoId } from "../../demoPlaces";
import { instant } from "../../instant";
import type { Place, World } from "../../world";
import { kept } from "../books";

/** One bonus programme for all places of a restaurant. Version 0: never saved. */
export type Loyalty = {
  program: TillLoyaltyProgram;
  /**
   * The number of members isn't stored: it is counted from `members` when the groups are listed,
   * so it can't fall out of step.
   */
  groups: Omit<TillLoyaltyGroup, "members">[];
  members: StoredMember[];
};
/** `user_id` is the guest's account, which the cabinet never sees. */
export type StoredMember = TillLoyaltyMember & { user_id: Uuid };

/**
 * Numbers start at 1 and follow the order of MEMBERS, so the first row gets number 1 here and in
 * its member id, under another prefix.
 */
export const memberUserId = (number: number) => demoId("0f8c0000", number);
const groupId = (number: number) => demoId("0f8e0000", number);

const MEMBERS: [name: string, daysAgo: number, visits: number, paid_minor: number, balance: number][] = [
  ["Сауле", 84, 9, 21_640_000, 6420],
  ["Данияр", 51, 4, 14_870_000, 7435],
  ["Мадина", 12, 1, 1_830_000, 915],
];

function demoLoyalty(name: string, began: number): Loyalty {
  const terms = { accrual_bp: 500, redeem_cap_bp: 3000, birthday_bonus: null };
  if (name !== "Тамыз")
    return { program: { ...terms, version: 0, name, active: false, lapse_days: null }, groups: [], members: [] };
  return {
    program: { ...terms, version: 1, name: "Клуб «Тамыз»", active: true, lapse_days: 180 },
    groups: [
      { id: groupId(1), version: 1, name: "Друзья дома", discount_bp: 1000, accrual_bp: null },
      { id: groupId(2), version: 1, name: "Соседи", discount_bp: 0, accrual_bp: 750 },
    ],
    members: MEMBERS.map(([guest, daysAgo, visits, paid_minor, balance], index) => ({
      id: demoId("0f8d0000", index + 1),
      user_id: memberUserId(index + 1),
      name: guest,
      joined_at: instant(began - daysAgo * DAY),
      visits,
      paid_minor,
      balance,
      group_id: index === 0 ? groupId(1) : null,
    })),
  };
}

/**
 * The routes change the returned object in place, so a handler must write to it and not to a copy.
 */
export const loyaltyOf = ({ tillBooks }: World, { name }: Pick<Place, "name">): Loyalty =>
  kept(tillBooks.loyalty, name, () => demoLoyalty(name, tillBooks.began));
