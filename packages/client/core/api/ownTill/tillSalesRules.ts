import type { Clock, Day, District, Instant, Uuid } from "../common";

export type TillShared = { network_id?: string | null }; // set: one record of all the restaurant's places
export type TillPaymentKind = "cash" | "kaspi_pos" | "bank_card" | "custom";
export type TillPaymentMethodFields = {
  kind: TillPaymentKind;
  name: string;
  fee_bp: number; // 0 to 5000, cash 0
  active: boolean;
  position: number;
};
export type TillPaymentMethod = { id: Uuid; version: number } & TillPaymentMethodFields & TillShared;
export type TillDiscountFields = { name: string; percent_bp: number; active: boolean; position: number }; // 100 to 10000
export type TillDiscount = { id: Uuid; version: number } & TillDiscountFields & TillShared;
export type TillPromotionFields = {
  name: string;
  kind: "percent" | "amount" | "price" | "nth" | "check";
  value: number; // basis points, or tiyn for "amount" and "price"
  nth: number | null; // 2 to 10 with "nth"
  dishes: string[]; // item ids; empty together with sections: the whole menu
  sections: string[];
  days: number[]; // 0 is Monday, ascending; empty: every day
  opens: Clock | null;
  closes: Clock | null;
  starts_on: Day | null;
  ends_on: Day | null;
  min_check_minor: number | null; // with "check"
  show_guests: boolean;
  active: boolean;
};
export type TillPromotion = { id: Uuid; version: number } & TillPromotionFields & TillShared;
export type TillShareResult = { network_id: string | null; places: number; added: number; linked: number };

export type TillLoyaltyProgram = {
  version: number; // 0: never saved, these are defaults
  name: string;
  active: boolean;
  accrual_bp: number;
  redeem_cap_bp: number;
  lapse_days: number | null; // null: never
  birthday_bonus: number | null;
};
export type TillLoyaltyGroupFields = { name: string; discount_bp: number; accrual_bp: number | null }; // null: the programme's
export type TillLoyaltyGroup = { id: Uuid; version: number; members: number } & TillLoyaltyGroupFields;
export type TillLoyaltyMember = {
  id: string;
  name: string;
  joined_at: Instant;
  visits: number;
  paid_minor: number;
  balance: number;
  group_id: string | null;
};
export type TillLoyaltyGroups = { groups: TillLoyaltyGroup[] };
export type TillLoyaltyMembers = { members: TillLoyaltyMember[] };

export type TillDeliveryZone = { district: District; fee_minor: number; min_order_minor: number }; // whole tenge, at most 50,000 and 500,000
export type TillDelivery = { version: number; zones: TillDeliveryZone[] }; // only districts that are on
