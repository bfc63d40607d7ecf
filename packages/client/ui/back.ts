import { useEffect, useEffectEvent } from "react";
import { BackHandler } from "react-native";

/**
 * The system's back action, in the browser Escape. The handler that became active last is asked first;
 * it answers whether it used the press up.
 */
export function useBack(handler: () => boolean, active: boolean): void {
  const latest = useEffectEvent(handler);
  useEffect(() => {
    if (!active) return;
    const registration = BackHandler.addEventListener("hardwareBackPress", () => latest());
    return () => registration.remove();
  }, [active]);
}
