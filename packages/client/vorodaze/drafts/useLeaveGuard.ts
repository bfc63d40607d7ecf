import { use } from "react";
import { CabinetGuardContext } from "./cabinetContext";
import type { CabinetGuard } from "./cabinetGuard";

const goAtOnce = (go: () => void) => go();

/** Gives the function that every action leaving the page goes through: it asks first while edits are unsaved. */
export function useLeaveGuard(): CabinetGuard["confirm"] {
  return use(CabinetGuardContext)?.confirm ?? goAtOnce;
}
