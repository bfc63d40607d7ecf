/*
 * Stands in for a QR code until the module that draws it has arrived, then passes its props on to
 * the real component unchanged. Until then it shows the loading or failed state, with a retry, in
 * a box at least as large as the code, so the content around it moves little when the code comes
 * in.
 */
import { StyleSheet, View } from "react-native";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { useI18n } from "../../core/i18n/I18nProvider";
import { ModuleLoadStatus, useDeferredModule } from "../loading/deferred";
import { colors, spacing, textStyle } from "../tokens";
import type { QrCodeProps } from "./QrCode";

/**
 * Kept outside the component, so the hook gets the same function on every render. The import of
 * QrCodeProps is type-only and doesn't pull the module in early.
 */
export const loadQrCode = () => import("./QrCode");

/** A QR code whose encoder is loaded when the first code is shown. */
export function LazyQrCode(props: QrCodeProps) {
  const { locale } = useI18n();
  const { loaded, failed, retry } = useDeferredModule(loadQrCode);
  if (loaded) return <loaded.QrCode {...props} />;
  const { loading, qrError } = loadStatesCopy[locale];
  return (
    <View style={[styles.box, { minWidth: props.size, minHeight: props.size }]}>
      <ModuleLoadStatus
        failed={failed}
        onRetry={retry}
        error={qrError}
        loading={loading}
        messageStyle={styles.message}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center", gap: spacing.md },
  message: { ...textStyle("body", colors.muted), textAlign: "center" },
});
