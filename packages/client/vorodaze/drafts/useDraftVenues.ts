import { use, useEffect } from "react";
import { CabinetGuardContext } from "./cabinetContext";

/** Drops the kept drafts of venues that are no longer in the account's list. */
export function useDraftVenues(places: readonly { id: string }[] | undefined) {
  const guard = use(CabinetGuardContext);
  useEffect(() => {
    if (places) guard?.keepVenues(places.map((place) => place.id));
  }, [guard, places]);
}
