/*
 * Fetches the support module by a dynamic import when this component is used, and passes its own
 * props on unchanged. A busy row stands in until the module is there, and a message with a retry
 * after a failed load.
 */
import { loadStatesCopy } from "../../../core/copy/loadStatesCopy";
import { useI18n } from "../../../core/i18n/I18nProvider";
import { BusyRow } from "../../../ui/loading/BusyRow";
import { ModuleLoadStatus, useDeferredModule } from "../../../ui/loading/deferred";
import { colors, textStyle } from "../../../ui/tokens";
import { b2bDashboardCopy } from "../../b2bDashboardCopy";
import type { PosOrderSupportProps } from "./PosOrderSupport";

/**
 * Defined outside the component, so the hook is given the same function on each render.
 */
const loadSupport = () => import("./PosOrderSupport");

/** What became of a pre-order in the outside POS. */
export function LazyPosOrderSupport(props: PosOrderSupportProps) {
  const { locale } = useI18n();
  const { loaded, failed, retry } = useDeferredModule(loadSupport);
  if (loaded) return <loaded.default {...props} />;
  const { loadingPosHelp } = b2bDashboardCopy[locale];
  if (!failed) return <BusyRow label={loadingPosHelp} />;
  return (
    <ModuleLoadStatus
      failed
      onRetry={retry}
      error={loadStatesCopy[locale].formError}
      loading={loadingPosHelp}
      messageStyle={textStyle("body", colors.muted)}
      allowReload
    />
  );
}
