/*
 * Reads the venue choice and its setter from the cabinet's context.
 */
import { use } from "react";
import { type VenueChoice, VenueChoiceContext } from "../drafts/cabinetContext";

export function useVenueChoice(): VenueChoice {
  return use(VenueChoiceContext);
}
