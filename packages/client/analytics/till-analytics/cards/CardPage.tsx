/*
 * Picks the page component for a card's kind and hands it the remaining props; a new kind needs
 * its own entry in the lookup table here.
 */
import type { CardKind } from "../../kit/targets";
import { DishCardPage } from "./dish/DishCardPage";
import { ProductCardPage } from "./ProductCardPage";
import type { SalesCardProps } from "./SalesCardShell";
import { StaffCardPage } from "./StaffCardPage";
import { SupplierCardPage } from "./SupplierCardPage";

const PAGES = { dish: DishCardPage, staff: StaffCardPage, product: ProductCardPage, supplier: SupplierCardPage };

export function CardPage({ kind, ...card }: SalesCardProps & { kind: CardKind }) {
  const Page = PAGES[kind];
  return <Page {...card} />;
}
