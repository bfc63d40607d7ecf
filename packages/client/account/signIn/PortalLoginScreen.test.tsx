/*
 * Signs in through the real login screen as the console build, with the network operations
 * replaced by stubs. The password is accepted, but the account's role is not admitted by this
 * build, so the form has to end the new session, show the refusal and leave the auth store without
 * a token.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { fireEvent, render, screen } from "@testing-library/react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import type { AdminAccount } from "../../core/api/session";
import { createAppQueryClient } from "../../core/cache/appQueryClient";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { useAdminAuthStore } from "../../core/session/adminAuthStore";
import { PortalLoginScreen } from "./PortalLoginScreen";

// Jest hoists these mocks above the imports, which matters because signInFailure picks FORBIDDEN
// from PRODUCT as it loads.
jest.mock("../../core/session/product", () => ({ PRODUCT: "console", SIGNS_IN: true }));
jest.mock("expo-router", () => ({ useLocalSearchParams: () => ({}) }));

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test("the staff's own build names itself, and turns a restaurant's owner away without a session", async () => {
  const admin: AdminAccount = { id: "a", email: "aliya@tamyz.example", role: "venue_manager", is_active: true };
  // Has to return a promise, since the form chains a catch onto the result.
  const end = jest.fn(async () => {});
  const session = { token: "t", token_type: "Bearer", expires_at: "", admin } as const;
  const signIn = { password: async () => session, secondStep: jest.fn(), end };
  render(
    <QueryClientProvider client={createAppQueryClient()}>
      <I18nProvider>
        <SafeAreaProvider initialMetrics={metrics}>
          <PortalLoginScreen signIn={signIn} landing={null} />
        </SafeAreaProvider>
      </I18nProvider>
    </QueryClientProvider>,
  );
  await screen.findByText("Tavo internal console");
  fireEvent.changeText(screen.getByLabelText("Email"), admin.email);
  fireEvent.changeText(screen.getByLabelText("Password"), "secret");
  fireEvent.press(screen.getByRole("button", { name: "Sign in" }));
  await screen.findByText("This account doesn't have access to the internal console.");
  // The refused session is ended with its own token, as it never reached the store.
  expect(end).toHaveBeenCalledWith("t");
  expect(useAdminAuthStore.getState().token).toBeNull();
});
