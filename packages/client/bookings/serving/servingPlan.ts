import type { ServingOffset, ServingProposal, ServingProposalBody } from "../../core/api/preorders";
import type { ServingItem } from "./servingItems";

const MINUTE = 60_000;

export const SERVING_OFFSETS: readonly ServingOffset[] = [0, 15, 30, 60];

/** How many portions of a dish come at which offset. */
export type Portions = Partial<Record<ServingOffset, number>>;

export type ServingChoices = {
  /** for all dishes without a choice of their own */
  common: ServingOffset;
  byCourse: boolean;
  /** by the dish's place in the list; kept while everything is served together, but without effect */
  offsets: Readonly<Record<number, ServingOffset>>;
  splits: Readonly<Record<number, Portions>>;
};

export const FIRST_CHOICES: ServingChoices = { common: 30, byCourse: false, offsets: {}, splits: {} };

const portionsAt = (portions: Portions, offset: ServingOffset) => portions[offset] ?? 0;

export const countPortions = (portions: Portions): number =>
  SERVING_OFFSETS.reduce<number>((sum, offset) => sum + portionsAt(portions, offset), 0);

export function dishOffset({ byCourse, offsets, common }: ServingChoices, index: number): ServingOffset {
  return (byCourse ? offsets[index] : undefined) ?? common;
}

export function dishPortions(choices: ServingChoices, dish: ServingItem, index: number): Portions {
  const split = choices.byCourse ? choices.splits[index] : undefined;
  return split ?? { [dishOffset(choices, index)]: dish.quantity };
}

/** One portion more or less at an offset; null when there is none to take or to give. */
export function withPortion(portions: Portions, offset: ServingOffset, by: 1 | -1, quantity: number): Portions | null {
  const next = { ...portions, [offset]: portionsAt(portions, offset) + by };
  return portionsAt(next, offset) < 0 || countPortions(next) > quantity ? null : next;
}

export type ServingPlan = Pick<ServingProposalBody, "offset_minutes" | "courses"> & {
  /** by the dish's place in the list */
  portions: Portions[];
  /** every portion has its time */
  complete: boolean;
};

export function servingPlan(choices: ServingChoices, dishes: ServingItem[]): ServingPlan {
  const portions = dishes.map((dish, index) => dishPortions(choices, dish, index));
  const offsets = SERVING_OFFSETS.filter((offset) => portions.some((dish) => portionsAt(dish, offset) > 0));
  const isSplit = choices.byCourse && dishes.some((_, index) => choices.splits[index]);
  const course = (offset: ServingOffset) => {
    const counts = portions.map((dish) => portionsAt(dish, offset));
    const item_indices = [...counts.keys()].filter((index) => counts[index]);
    const item_quantities = counts.filter((count) => count > 0);
    return { offset_minutes: offset, item_indices, ...(isSplit && { item_quantities }) };
  };
  return {
    portions,
    complete: dishes.every((dish, index) => countPortions(portions[index] ?? {}) === dish.quantity),
    offset_minutes: offsets[0] ?? choices.common,
    courses: offsets.length > 1 ? offsets.map(course) : [],
  };
}

/** When and in how many portions a dish comes by an agreed plan. */
function agreedPortions({ serving_at, courses }: ServingProposal, index: number, quantity: number) {
  if (!courses?.length) return new Map([[Date.parse(serving_at), quantity]]);
  const agreed = new Map<number, number>();
  for (const course of courses) {
    const place = course.item_indices.indexOf(index);
    if (place >= 0) agreed.set(Date.parse(course.serving_at), course.item_quantities?.[place] ?? quantity);
  }
  return agreed;
}

/** Whether the plan is the one already in force, so that there is nothing to propose. */
export function isAgreed(
  plan: ServingPlan,
  dishes: ServingItem[],
  agreed: ServingProposal | null,
  start: number,
): boolean {
  if (!agreed || !plan.complete) return false;
  const at = (offset: ServingOffset) => start + offset * MINUTE;
  if (dishes.length === 0) return Date.parse(agreed.serving_at) === at(plan.offset_minutes);
  return dishes.every((dish, index) => {
    const portions = plan.portions[index] ?? {};
    const used = SERVING_OFFSETS.filter((offset) => portionsAt(portions, offset) > 0);
    const before = agreedPortions(agreed, index, dish.quantity);
    return before.size === used.length && used.every((offset) => before.get(at(offset)) === portions[offset]);
  });
}
