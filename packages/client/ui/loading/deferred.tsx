/*
 * Stands in for code that is fetched when needed: a whole screen, or a form behind a button.
 * useDeferredModule hands over the module, a failure flag and a retry; until the module is there,
 * ModuleLoadStatus turns these into a spinner or an error with a retry button. A screen also gets
 * an error boundary, so that an error while it renders ends in the same failed state as a load
 * that did not arrive.
 */
import { type Href, router } from "expo-router";
import { Component, type ComponentType, type ReactNode, useState } from "react";
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from "react-native";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { reloadPage } from "../../core/http/page";
import { useI18n } from "../../core/i18n/I18nProvider";
import type { Locale } from "../../core/i18n/locale";
import { SIGNS_IN } from "../../core/session/product";
import { AppScreen } from "../AppScreen";
import { Button } from "../buttons/Button";
import { colors, layoutWidths, spacing, textStyle } from "../tokens";
import { useLateStyle } from "../useLateStyle";
import { Spinner } from "./Spinner";
import { type Loader, useDeferredModule } from "./useDeferredModule";

export { type Loader, useDeferredModule };

export function DeferredScreen({ load }: { load: Loader<{ default: ComponentType }> }) {
  const { loaded, failed, attempt, retry } = useDeferredModule(load);
  if (!loaded) return <ScreenLoadState failed={failed} onRetry={retry} />;
  // Retry sets loaded back to null, which takes a broken boundary off the tree; the screen then
  // returns under a new one, keyed 1 after the first retry.
  const Screen = loaded.default;
  return (
    <LoadBoundary key={attempt} fallback={<ScreenLoadState failed onRetry={retry} />}>
      <Screen />
    </LoadBoundary>
  );
}

/**
 * Swaps its children for the fallback once one of them throws while rendering. Nothing here sets
 * broken back to false, so it takes a new instance to show the children again.
 */
class LoadBoundary extends Component<{ fallback: ReactNode; children: ReactNode }, { broken: boolean }> {
  state = { broken: false };

  static getDerivedStateFromError() {
    return { broken: true };
  }

  render() {
    return this.state.broken ? this.props.fallback : this.props.children;
  }
}

// Only the guest app's build has that route, so the types of this one's routes don't know it.
const guestProfile = "/(tabs)/profile" as Href;

export function ScreenLoadState({ failed = false, onRetry }: { failed?: boolean; onRetry?: () => void }) {
  const { locale } = useI18n();
  const texts = loadStatesCopy[locale];
  // Applied only while loading; a failure is drawn without it.
  const late = useLateStyle();
  return (
    <AppScreen hideHeader>
      <View style={[styles.screen, !failed && late]}>
        <ModuleLoadStatus
          failed={failed}
          onRetry={onRetry}
          error={texts.screenError}
          loading={texts.loading}
          messageStyle={styles.screenMessage}
          allowReload
        />
        <Button
          variant="secondary"
          label={SIGNS_IN ? texts.toLogin : texts.toProfile}
          onPress={() => router.replace(SIGNS_IN ? "/login" : guestProfile)}
        />
      </View>
    </AppScreen>
  );
}

type ModuleLoadStatusProps = {
  failed: boolean;
  onRetry?: () => void;
  error: string;
  loading: string;
  messageStyle: StyleProp<TextStyle>;
  locale?: Locale;
  allowReload?: boolean;
};

export function ModuleLoadStatus(props: ModuleLoadStatusProps) {
  const { locale } = useI18n();
  // A given locale wins over the app's for the button labels; the error and loading texts arrive
  // already worded.
  const texts = loadStatesCopy[props.locale ?? locale];
  if (!props.failed) {
    return <Spinner label={props.loading} />;
  }
  return (
    <>
      <Text accessibilityRole="alert" style={props.messageStyle}>
        {props.error}
      </Text>
      <Button label={texts.retry} onPress={props.onRetry} />
      {props.allowReload && reloadPage ? (
        <Button variant="secondary" label={texts.reload} onPress={reloadPage} />
      ) : null}
    </>
  );
}

type DeferredActionProps<P extends object> = {
  load: Loader<{ default: ComponentType<P> }>;
  componentProps: P;
  label: string;
  locale: Locale;
  contentKey?: string;
  /** for a caller that keeps whether it is open, so that the form comes back with its page */
  openState?: [boolean, (open: boolean) => void];
};

export function DeferredAction<P extends object>(props: DeferredActionProps<P>) {
  // Called even when openState is given, since hooks must run in the same order on every render.
  const ownState = useState(false);
  const [open, setOpen] = props.openState ?? ownState;
  // Nothing is fetched while open is false, so the press that opens the form also starts its load.
  const { loaded, failed, retry } = useDeferredModule(props.load, open);
  const texts = loadStatesCopy[props.locale];

  if (!open) return <Button variant="secondary" label={props.label} onPress={() => setOpen(true)} />;
  // Another contentKey mounts the form anew and drops the state it held.
  if (loaded) {
    const Form = loaded.default;
    return <Form key={props.contentKey} {...props.componentProps} />;
  }
  // Retry clears the failure here, and an answer still on its way is ignored. As open turns false
  // in the same update, the new attempt loads nothing until the next press. Without it a reopened
  // form would first show the old error.
  const close = () => {
    setOpen(false);
    retry();
  };
  return (
    <View style={styles.form}>
      <ModuleLoadStatus
        failed={failed}
        onRetry={retry}
        error={texts.formError}
        loading={texts.loading}
        messageStyle={styles.formMessage}
        locale={props.locale}
        allowReload
      />
      <Button variant="secondary" label={texts.close} onPress={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    width: "100%",
    maxWidth: layoutWidths.phone,
    alignSelf: "center",
    justifyContent: "center",
    gap: spacing.lg,
  },
  screenMessage: { ...textStyle("body"), fontSize: 16, lineHeight: 24, textAlign: "center" },
  form: { gap: spacing.md },
  formMessage: textStyle("body", colors.muted),
});
