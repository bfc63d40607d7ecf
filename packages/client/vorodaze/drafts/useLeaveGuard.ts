import { use } from "react";
import { CabinetGuardContext } from "./cabinetContext";

const goAtOnce = (go: () => void) => go();

/** Gives the function that every action leaving the page goes through: it asks first while edits are unsaved. */
export function useLeaveGuard(): (go: () => void) => void {
  return use(CabinetGuardContext)?.confirm ?? goAtOnce;
}
