import { createContext } from "react";
import type { CabinetGuard } from "./cabinetGuard";

export type VenueChoice = {
  /** The venue that the signed-in account chose last. */
  chosen: string | null;
  choose: (placeId: string) => void;
};

export const VenueChoiceContext = createContext<VenueChoice>({ chosen: null, choose: () => {} });

/** Without a provider nothing is guarded and no draft is kept. */
export const CabinetGuardContext = createContext<CabinetGuard | null>(null);
