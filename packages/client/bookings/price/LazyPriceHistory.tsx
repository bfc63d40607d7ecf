/*
 * Shows the price history once its module has loaded, and a loading or error message with a retry
 * until then.
 */
import { ModuleLoadStatus, useDeferredModule } from "../../ui/loading/deferred";
import { colors, textStyle } from "../../ui/tokens";
import type { PriceHistoryProps } from "./PriceHistory";
import { priceAgreementCopy } from "./priceAgreementCopy";

/**
 * Kept outside the component so that the hook gets the same function on each render.
 */
const loadHistory = () => import("./PriceHistory");

export function LazyPriceHistory(props: PriceHistoryProps) {
  const { loaded, failed, retry } = useDeferredModule(loadHistory);
  const copy = priceAgreementCopy[props.locale];
  if (loaded) return <loaded.default {...props} />;
  return (
    <ModuleLoadStatus
      failed={failed}
      onRetry={retry}
      error={copy.historyError}
      loading={copy.historyLoading}
      messageStyle={textStyle("body", colors.muted)}
      locale={props.locale}
      allowReload
    />
  );
}
