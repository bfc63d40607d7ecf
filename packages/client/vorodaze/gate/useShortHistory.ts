import { useNavigation } from "expo-router";
import { useEffect } from "react";

const KEPT = 50;

/** Each page change keeps the page before, and the browser's history a copy of all of them: only the last ones stay. */
export function useShortHistory(): void {
  const navigation = useNavigation();
  useEffect(() => {
    // The browser has taken the new page by then. It would follow a shorter list at once with as many steps back.
    const timer = setTimeout(() => {
      const { routes = [] } = navigation.getState() ?? {};
      if (routes.length <= 2 * KEPT) return;
      navigation.dispatch({ type: "RESET", payload: { index: KEPT - 1, routes: routes.slice(-KEPT) } });
    });
    return () => clearTimeout(timer);
  }, [navigation]);
}
