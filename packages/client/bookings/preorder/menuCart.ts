/** Grams or millilitres of a weighed dish. */
export type Measure = { minimum: number; maximum: number; step: number };

export type CartOption = {
  id: string;
  available: boolean;
  price_minor: number;
  /**
   * Holds even for an option the guest did not pick: it counts as zero and fails a minimum of one.
   */
  min_quantity: number;
  max_quantity: number;
};

export type CartGroup = {
  id: string;
  /**
   * Both limits count portions over the whole group, so two of one sauce and one of another make
   * three.
   */
  minimum: number;
  maximum: number;
  free_quantity: number;
  /**
   * Only "first" has a rule of its own here; other values put no condition on prices.
   */
  free_rule: string;
  options: CartOption[];
};

/**
 * A dish with a `measure` is chosen by amount alone, and its groups are not looked at.
 */
export type CartItem = { id: string; available: boolean; measure: Measure | null; groups: CartGroup[] };

export type CartSelection = {
  item_id: string;
  quantity: number;
  /**
   * Required for a weighed dish, and to be left out or null for any other.
   */
  amount?: number | null;
  modifiers: { group_id: string; option_id: string; quantity: number }[];
};

const MOST_PORTIONS = 50;
const USUAL_AMOUNT = 300;

/**
 * Both limits are included. Fractions and NaN fail, so a missing number can be passed in as NaN.
 */
const isWhole = (n: number, least: number, most: number) => Number.isInteger(n) && n >= least && n <= most;

/** The price of an amount when 1,000 g or ml cost `price`. */
export const weighedPrice = (price: number, amount: number): number => Math.floor((price * amount + 500) / 1000);

/**
 * Takes the multiple of the step nearest to the usual amount, then applies the limits, which have
 * the last word.
 */
export function defaultAmount({ minimum, maximum, step }: Measure): number {
  return Math.min(maximum, Math.max(minimum, Math.round(USUAL_AMOUNT / step) * step));
}

/**
 * Judges the group as a whole. That each modifier is on offer and listed once has been checked by
 * `validSelection` before it gets here.
 */
function fitsGroup(group: CartGroup, { modifiers }: CartSelection): boolean {
  const chosen = modifiers.filter((modifier) => modifier.group_id === group.id);
  // `find` sees only the first entry of an option, which is enough because repeated ones were
  // refused earlier.
  const countOf = (option: CartOption) => chosen.find(({ option_id }) => option_id === option.id)?.quantity ?? 0;
  const total = chosen.reduce((sum, { quantity }) => sum + quantity, 0);
  if (total < group.minimum || total > group.maximum) return false;
  if (group.options.some((option) => countOf(option) < option.min_quantity)) return false;
  // Beyond the free ones, "first" can only tell which options are paid when all cost the same.
  if (!group.free_quantity || group.free_rule !== "first" || total <= group.free_quantity) return true;
  // The filter keeps options with a count above zero. One garlic and two cheese at 100 each leave
  // one price and pass; garlic at 100 with truffle at 900 leaves two and fails.
  return new Set(group.options.filter(countOf).map((option) => option.price_minor)).size === 1;
}

/** Whether the kitchen can make what the guest put together. */
export function validSelection(item: CartItem | undefined, selection: CartSelection): boolean {
  const { quantity, amount, modifiers } = selection;
  // Also refuses a dish that is no longer on the menu, which arrives as undefined.
  if (!item?.available || item.id !== selection.item_id || !isWhole(quantity, 1, MOST_PORTIONS)) return false;
  if (item.measure) {
    const { minimum, maximum, step } = item.measure;
    const weight = amount ?? Number.NaN;
    // A weighed dish is one portion without modifiers. Steps are counted from zero, not from the
    // minimum: with a step of 50, 350 passes and 330 does not.
    return quantity === 1 && modifiers.length === 0 && isWhole(weight, minimum, maximum) && weight % step === 0;
  }
  // An unknown group or option ends up as undefined and is refused like one that is unavailable. A
  // count of zero is refused too.
  const isOffered = ({ group_id, option_id, quantity: count }: CartSelection["modifiers"][number]) => {
    const option = item.groups.find(({ id }) => id === group_id)?.options.find(({ id }) => id === option_id);
    return option?.available === true && isWhole(count, 1, option.max_quantity);
  };
  // A pair listed twice makes the set smaller than the list. Without this, garlic twice with 2
  // each would pass a limit of 3, as each entry is checked by itself. JSON keeps the two ids
  // apart, which simply joining them would not.
  const options = new Set(modifiers.map(({ group_id, option_id }) => JSON.stringify([group_id, option_id])));
  // Every group of the dish is checked, including those without a choice, so a required group
  // can't be skipped. The order matters: `fitsGroup` counts on the checks before it.
  return (
    amount == null &&
    options.size === modifiers.length &&
    modifiers.every(isOffered) &&
    item.groups.every((group) => fitsGroup(group, selection))
  );
}
