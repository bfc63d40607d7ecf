/*
 * Draws a component whose module is fetched when this one first mounts. useDeferredModule runs the
 * loader, and ModuleLoadStatus stands in with a spinner or an error until the default export is
 * there. The loader must stay the same function between renders, since another one starts another
 * load.
 */
import type { ComponentType } from "react";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { colors, textStyle } from "../tokens";
import { type Loader, ModuleLoadStatus, useDeferredModule } from "./deferred";

type LoadedPartProps<P extends object> = {
  load: Loader<{ default: ComponentType<P> }>;
  componentProps: P;
};

/** A part of a card or dialog whose code comes when it is first shown. */
export function LoadedPart<P extends object>({ load, componentProps }: LoadedPartProps<P>) {
  const texts = loadStatesCopy[useI18n().locale];
  const { loaded, failed, retry } = useDeferredModule(load);
  if (loaded) {
    const Part = loaded.default;
    return <Part {...componentProps} />;
  }
  return (
    <ModuleLoadStatus
      failed={failed}
      onRetry={retry}
      error={texts.formError}
      loading={texts.loading}
      messageStyle={textStyle("body", colors.muted)}
      allowReload
    />
  );
}
