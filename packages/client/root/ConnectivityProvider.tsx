import { focusManager, onlineManager, useQueryClient } from "@tanstack/react-query";
import { type ReactNode, useEffect, useState } from "react";
import { AppState, StatusBar, StyleSheet, Text, View } from "react-native";
import { SafeAreaProvider, SafeAreaView } from "react-native-safe-area-context";
import { useI18n } from "../core/i18n/I18nProvider";
import { whenWaiting } from "../core/write/connection";
import { colors, spacing, textStyle } from "../ui/tokens";
import { healthProbe } from "./healthProbe";

// The device's own idea of a connection says nothing about the backend, so the cache must not follow it.
onlineManager.setEventListener(() => undefined);
focusManager.setEventListener(() => undefined);

export function ConnectivityProvider({ children }: { children: ReactNode }) {
  const [online, setOnline] = useState(true);
  const client = useQueryClient();

  useEffect(() => {
    const apply = (verdict: boolean) => {
      setOnline(verdict);
      onlineManager.setOnline(verdict);
      // Who comes back has the connection tried first: reads that fail would hide the page.
      focusManager.setFocused(AppState.currentState === "active");
    };
    const probe = healthProbe(apply);
    focusManager.setFocused(AppState.currentState === "active");
    probe.run();
    // The last verdict can be older than the connection: whatever begins to wait for it has the backend asked anew.
    whenWaiting(probe.hurry);
    const stopWatching = client.getQueryCache().subscribe((event) => {
      if (event.type === "updated" && event.action.type === "pause") probe.hurry();
    });
    const appState = AppState.addEventListener("change", (state) => {
      if (state === "active") return probe.run();
      focusManager.setFocused(false);
      probe.stop();
    });
    return () => {
      appState.remove();
      stopWatching();
      whenWaiting(() => {});
      probe.stop();
      focusManager.setFocused(undefined);
      // The next account starts without a verdict. Told when its cache exists, its first reads would have begun to wait.
      onlineManager.setOnline(true);
    };
  }, [client]);

  return (
    <View style={styles.fill}>
      {online ? null : <OfflineBanner />}
      <SafeAreaProvider style={styles.fill}>{children}</SafeAreaProvider>
    </View>
  );
}

function OfflineBanner() {
  const { t } = useI18n();
  return (
    <SafeAreaView edges={["top"]} style={styles.area} testID="offline-banner-area">
      {/* The clock stands on the dark strip now. */}
      <StatusBar barStyle="light-content" />
      <View accessible accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.banner}>
        <Text style={styles.text}>{t("offlineBanner")}</Text>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  area: { backgroundColor: colors.ink },
  banner: {
    minHeight: 34,
    justifyContent: "center",
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.sm,
  },
  text: { ...textStyle("meta", colors.surface, "600"), textAlign: "center" },
});
