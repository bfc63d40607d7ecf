/*
 * Renders the lazy connection screen and re-exports the router's error boundary.
 */
import { LazyPosConnectionScreen } from "../../../pos/lazyScreens";

export { ErrorBoundary } from "expo-router";

export default function PosRoute() {
  return <LazyPosConnectionScreen />;
}
