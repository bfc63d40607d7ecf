/*
 * Gives a component the current value of `VenueChoiceContext` and rerenders it on change.
 */
import { use } from "react";
import { type VenueChoice, VenueChoiceContext } from "./cabinetContext";

export function useVenueChoice(): VenueChoice {
  return use(VenueChoiceContext);
}
