import { QueryClientProvider } from "@tanstack/react-query";
import { useState } from "react";
import { KeyboardAvoidingView, StatusBar, StyleSheet } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { createAppQueryClient } from "../core/cache/appQueryClient";
import { I18nProvider } from "../core/i18n/I18nProvider";
import { MotionPreferences } from "../ui/motion/MotionPreferences";
import { colors } from "../ui/tokens";
import { ConnectivityProvider } from "./ConnectivityProvider";
import { PortalStack } from "./PortalStack";
import { SessionAlert } from "./SessionAlert";
import { SessionWatch } from "./SessionWatch";

export function PortalSession() {
  const [queryClient] = useState(createAppQueryClient);
  return (
    <MotionPreferences>
      <SafeAreaProvider>
        {/* Drawn edge to edge, the phone's window no longer shrinks for the keyboard by itself. */}
        <KeyboardAvoidingView behavior="padding" style={styles.screen}>
          <QueryClientProvider client={queryClient}>
            <I18nProvider>
              <ConnectivityProvider>
                <StatusBar barStyle="dark-content" />
                <SessionAlert />
                {/* Insets of its own: under a banner or an alert the screens no longer touch the status bar. */}
                <SafeAreaProvider style={styles.fill}>
                  <PortalStack />
                </SafeAreaProvider>
                <SessionWatch />
              </ConnectivityProvider>
            </I18nProvider>
          </QueryClientProvider>
        </KeyboardAvoidingView>
      </SafeAreaProvider>
    </MotionPreferences>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  fill: { flex: 1 },
});
