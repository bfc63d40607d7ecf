import { use, useEffect, useId } from "react";
import { CabinetGuardContext } from "./cabinetContext";

/** For what its page may lose, and a slip may not: only a reload or a closed tab asks. */
export function useLostOnReload(): void {
  const guard = use(CabinetGuardContext);
  const id = useId();
  useEffect(() => {
    guard?.markShown(id, true);
    return () => guard?.markShown(id, false);
  }, [guard, id]);
}
