/*
 * Renders a titled `AppScreen` and checks where its back button leads, both with a screen below it
 * and without one.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { I18nProvider } from "../core/i18n/I18nProvider";
import { AppScreen } from "./AppScreen";

/**
 * With initial metrics the provider draws its children at once; otherwise it waits for a native
 * measurement that doesn't come in a test.
 */
const metrics = { frame: { x: 0, y: 0, width: 390, height: 800 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

test.each([
  [true, "back"],
  [false, "/"],
])("a screen with a title has a way back (a screen below it: %s)", async (canGoBack, expected) => {
  // Both ways of navigating write to one list, so the comparison also proves that just one of them
  // was called, once.
  const went: unknown[] = [];
  jest.spyOn(router, "canGoBack").mockReturnValue(canGoBack);
  jest.spyOn(router, "back").mockImplementation(() => went.push("back"));
  jest.spyOn(router, "replace").mockImplementation((path) => went.push(path));
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <I18nProvider>
        <AppScreen title="Favorites">{null}</AppScreen>
      </I18nProvider>
    </SafeAreaProvider>,
  );
  fireEvent.press(await screen.findByRole("button", { name: "Back" }));
  expect(went).toEqual([expected]);
  expect(screen.getByRole("header")).toHaveTextContent("Favorites");
});
