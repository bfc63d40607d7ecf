/*
 * Renders a whole AppScreen at three window widths and checks which guest navigation appears, how
 * wide it is, which tab is selected and where a press leads.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { router } from "expo-router";
import { Dimensions, StyleSheet, Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { AppScreen } from "../AppScreen";

// 599 and 600 sit on either side of the switch from bar to rail; 1280 gives the wide rail with
// labels beside the icons.
test.each([
  [599, "bottom-nav-bar", "bottom-tab-saved", "100%"],
  [600, "side-nav", "side-tab-saved", 88],
  [1280, "side-nav", "side-tab-saved", 240],
])("in a window %s wide the guest tabs stand in %s", async (width, bar, savedTab, barWidth) => {
  jest.spyOn(Dimensions, "get").mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
  const replace = jest.spyOn(router, "replace").mockImplementation(() => {});
  const frame = { x: 0, y: 0, width, height: 800 };
  render(
    <SafeAreaProvider initialMetrics={{ frame, insets: { top: 0, left: 0, right: 0, bottom: 0 } }}>
      <I18nProvider>
        <AppScreen showBottomNav activeTab="saved">
          <Text>Content</Text>
        </AppScreen>
      </I18nProvider>
    </SafeAreaProvider>,
  );
  expect(StyleSheet.flatten((await screen.findByTestId(bar)).props.style).width).toBe(barWidth);
  // getByRole throws on a second match, so this also proves that a single tab is selected.
  expect(screen.getByRole("tab", { selected: true }).props.testID).toBe(savedTab);
  fireEvent.press(screen.getByTestId(savedTab));
  expect(replace).toHaveBeenCalledWith("/(tabs)/saved");
});
