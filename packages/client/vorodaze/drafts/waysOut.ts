import { router } from "expo-router";
import { BackHandler } from "react-native";
import type { CabinetGuard } from "./cabinetGuard";

/** Has the system's back button and gesture ask as the page's own arrow does. */
export function watchWaysOut(guard: CabinetGuard): () => void {
  let registration: { remove: () => void } | undefined;
  // Who registers last is asked first. The router does so while the first page is drawn; open sheets come later.
  const timer = setTimeout(() => {
    registration = BackHandler.addEventListener("hardwareBackPress", () => {
      if (!guard.losesOnBack()) return false;
      guard.confirm(() => (router.canGoBack() ? router.back() : BackHandler.exitApp()));
      return true;
    });
  });
  return () => {
    clearTimeout(timer);
    registration?.remove();
  };
}
