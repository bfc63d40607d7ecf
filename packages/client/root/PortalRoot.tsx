import { onlineManager } from "@tanstack/react-query";
import { useEffect } from "react";
import { useAdminAuthStore } from "../core/session/adminAuthStore";
import { watchSecondPresses } from "../ui/buttons/secondPress";
import { watchRadioKeys } from "../ui/fields/radioKeys";
import { keepFocus } from "../ui/keepFocus";
import { PortalSession } from "./PortalSession";
import { useKeptPage } from "./useKeptPage";

export function PortalRoot() {
  const managerId = useAdminAuthStore((state) => state.admin?.id);

  useEffect(() => {
    const { isHydrated, restore } = useAdminAuthStore.getState();
    restore({ keepDrawn: isHydrated });
  }, []);

  useKeptPage();
  // A page stays covered while nobody could tell whose session it is.
  useEffect(
    () =>
      onlineManager.subscribe((online) => {
        const { isHydrated, sessionError, restore } = useAdminAuthStore.getState();
        if (online && !isHydrated && sessionError) restore();
      }),
    [],
  );
  useEffect(watchRadioKeys, []);
  useEffect(keepFocus, []);
  useEffect(watchSecondPresses, []);

  // A new key throws away everything that was read, typed or polled for the account before.
  return <PortalSession key={managerId ?? "anonymous"} />;
}
