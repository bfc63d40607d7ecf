/*
 * Gathers, per venue, the figures that its made-up history is drawn from: dishes with their
 * weights, the number of orders, and the tables, staff, payment methods, discounts and promotions
 * in use. makeTrade joins one demo menu with the venue's own demo catalogue, and tradeOf hands the
 * result out through kept, under the place id. No World is passed in, so the figures don't come
 * from the books that the routes change.
 */
import type { TillModifierGroup } from "../../../client/core/api/ownTill/tillCatalogue";
import { demoVenue } from "../../bookings/demoVenue";
import { FIRST_PLACE } from "../../demoPlaces";
import { demoMenu, dishId } from "../../venue/content/demoMenus";
import { kept } from "../books";
import { demoCatalogue } from "../catalogue/demoCatalogue";
import { demoStaff } from "../staff/demoStaff";
import { usesOf } from "../stock/costs";
import { demoGoods } from "../stock/demoGoods";
import type { Line } from "./records";

export type Offer = {
  /**
   * The fields left out belong to an ordered line, such as its quantity and chosen options, and
   * aren't known from the dish alone.
   */
  dish: Omit<Line, "quantity" | "options" | "total_minor" | "cost_minor" | "ready_minutes">;
  groups: TillModifierGroup[];
  /** How often it is ordered. */
  weight: number;
  goes_with: string | undefined;
};
export type Trade = ReturnType<typeof makeTrade>;

/**
 * Turns dish numbers into ids in the keys alone. The values stay as written, so a companion found
 * in GOES_WITH still has to go through dishId.
 */
const byDish = <T>(values: Record<number, T>) =>
  new Map(Object.entries(values).map(([dish, value]) => [dishId(Number(dish)), value]));
const WEIGHTS = byDish({
  1: 30,
  4: 26,
  6: 24,
  8: 18,
  9: 26,
  21: 26,
  18: 18,
  26: 16,
  27: 18,
  34: 18,
  41: 12,
  13: 4,
  17: 3,
  20: 5,
  25: 3,
  31: 2,
  32: 0.15,
});
const GOES_WITH = byDish({ 1: 9, 8: 9, 4: 10, 21: 27, 29: 34 });
const UNSELLABLE_COMBO = dishId(42);

function makeTrade(placeId: string) {
  const first = placeId === FIRST_PLACE;
  const { dishes, groups, methods, discounts, promotions } = demoCatalogue(placeId);
  const { items, recipes, prices } = demoGoods();
  const offers = demoMenu("Тамыз", 0).sections.flatMap(({ title, items: onMenu }) =>
    onMenu.flatMap(({ id, name, price_minor }): Offer[] => {
      const setup = dishes.get(id);
      // A dish is offered when this venue's catalogue has it, its menu price is set and it isn't
      // the excluded combo. The empty array makes flatMap drop it.
      if (!setup || price_minor === null || id === UNSELLABLE_COMBO) return [];
      const { station_id, cook_minutes } = setup;
      // Stock use is worked out for the first place alone. A dish without a recipe there counts as
      // having no lines, and other places get an empty list.
      const uses = first ? usesOf(items, recipes.get(id)?.lines ?? [], prices) : [];
      const companion = GOES_WITH.get(id);
      return [
        {
          dish: {
            item_id: id,
            name,
            section: title,
            combo: setup.combo !== null,
            price_minor,
            uses,
            station_id,
            cook_minutes,
          },
          groups: groups.filter((group) => setup.modifier_group_ids.includes(group.id)),
          weight: WEIGHTS.get(id) ?? 8,
          goes_with: companion === undefined ? undefined : dishId(companion),
        },
      ];
    }),
  );
  return {
    number: first ? 1 : 2,
    /** On an ordinary day. */
    orders: first ? 38 : 9,
    service_bp: first ? 1000 : 0,
    tables: demoVenue(placeId).tables.filter(({ active }) => active),
    staff: demoStaff(placeId, 0).members.filter(({ active, training }) => active && !training),
    offers,
    methods,
    discounts,
    promotions: promotions.filter(({ active }) => active),
  };
}

const trades = new Map<string, Trade>();

/** What a venue's history is made of: its demo data as at the start, so that no later change rewrites a check. */
export const tradeOf = (placeId: string): Trade => kept(trades, placeId, () => makeTrade(placeId));
