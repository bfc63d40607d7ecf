import { use } from "react";
import { CabinetGuardContext } from "./cabinetContext";

const nothing = () => {};

/** For an action that passed the leave question and then did not leave: its editors are guarded again. */
export function useLeaveStayed(): () => void {
  return use(CabinetGuardContext)?.stayed ?? nothing;
}
