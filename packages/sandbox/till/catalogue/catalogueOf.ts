import type { TillMenuItem, TillModifierGroup, TillStation } from "../../../client/core/api/ownTill/tillCatalogue";
import type { TillDiscount, TillPaymentMethod, TillPromotion } from "../../../client/core/api/ownTill/tillSalesRules";
import type { World } from "../../world";
import { kept } from "../books";
import { demoCatalogue } from "./demoCatalogue";

/** What a place's till adds to a dish of the brand's menu. */
export type DishSetup = Pick<
  TillMenuItem,
  "version" | "station_id" | "course" | "cook_minutes" | "modifier_group_ids" | "own_price_minor" | "combo"
>;

export type Catalogue = {
  stations: TillStation[];
  groups: TillModifierGroup[];
  /** By dish; one that was never set up is missing. */
  dishes: Map<string, DishSetup>;
  methods: TillPaymentMethod[];
  discounts: TillDiscount[];
  promotions: TillPromotion[];
};

export const catalogueOf = ({ tillBooks }: World, placeId: string): Catalogue =>
  kept(tillBooks.catalogues, placeId, () => demoCatalogue(placeId));
