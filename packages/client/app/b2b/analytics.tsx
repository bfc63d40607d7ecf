/*
 * Chooses between two analytics pages by the venue's analytics feature, each loaded on demand.
 * Until the features are settled only the loading state stands.
 */
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { DeferredScreen, ScreenLoadState } from "../../ui/loading/deferred";
import { useB2BFeatures } from "../../vorodaze/gate/useB2BFeatures";

const loadSection = async () => ({ default: (await import("../../analytics/screens")).VorodazeAnalyticsSection });

const loadOlderPage = async () => ({
  default: (await import("../../bookings/reports/VorodazeAnalyticsScreen")).VorodazeAnalyticsScreen,
});

export default function VorodazeAnalyticsRoute() {
  // No wait for the session here: the layout's gate hides the page while that is checked.
  const { features, settled } = useB2BFeatures(useAdminAuthStore((state) => state.token));
  if (!settled) return <ScreenLoadState />;
  // Anything but true leads to the older page. The different keys make React mount a fresh loader
  // when the feature changes.
  return features?.analytics === true ? (
    <DeferredScreen key="section" load={loadSection} />
  ) : (
    <DeferredScreen key="older" load={loadOlderPage} />
  );
}
