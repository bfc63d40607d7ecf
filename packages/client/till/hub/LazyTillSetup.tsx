/*
 * Fetches the code of the setup page when it is first needed and shows a load status with a retry
 * until it has come. The props then pass through unchanged. TillSetup is imported here as a type
 * alone, since an ordinary import would pull its code in at once.
 */
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { ModuleLoadStatus, useDeferredModule } from "../../ui/loading/deferred";
import { PageScroll } from "../../ui/PageScroll";
import { textStyle } from "../../ui/tokens";
import type { TillSetupProps } from "./TillSetup";

/**
 * Stands outside the component, so that every render hands over the same function.
 */
const load = () => import("./TillSetup");

/** The hub with all its tabs, whose code only those fetch who may set the till up. */
export function LazyTillSetup(props: TillSetupProps) {
  const { screenError, loading } = loadStatesCopy[useI18n().locale];
  const { loaded, failed, retry } = useDeferredModule(load);
  if (loaded) return <loaded.TillSetup {...props} />;
  return (
    <PageScroll>
      <ModuleLoadStatus
        failed={failed}
        onRetry={retry}
        error={screenError}
        loading={loading}
        messageStyle={textStyle("body")}
        allowReload
      />
    </PageScroll>
  );
}
