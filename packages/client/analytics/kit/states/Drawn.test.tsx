/*
 * Checks that a child which throws while drawing is replaced alone, and that Retry brings it back
 * once it can be drawn.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text, View } from "react-native";
import { vorodazeAnalyticsCopy } from "../copy/analyticsCopy";
import type { AnalyticsFrame } from "../frame";
import { Drawn } from "./Drawn";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

const frame: AnalyticsFrame = JSON.parse('{"locale":"en"}');
frame.copy = vorodazeAnalyticsCopy.en;

/**
 * Kept outside the component so that the test can mend the dish between the first drawing and the
 * press on Retry.
 */
let bad = true;
function Dish() {
  if (bad) throw new Error("A dish without a name");
  return <Text>Plov</Text>;
}

function Page() {
  const [dataUpdatedAt, readAt] = useState(1);
  // A refetch changes only the time of the answer, which is what Drawn hands on as its record.
  const query = { dataUpdatedAt, isPaused: false, refetch: () => readAt(2) };
  return (
    <View>
      <Drawn frame={frame} query={query}>
        <Dish />
      </Drawn>
      <Drawn frame={frame} query={query}>
        <Text>Revenue</Text>
      </Drawn>
    </View>
  );
}

test("a card that can't be drawn leaves the others, and Retry draws it anew", () => {
  // React logs errors that a boundary catches, which would fill the test's output.
  jest.spyOn(console, "error").mockImplementation(() => {});
  render(<Page />);
  screen.getByText("Revenue");
  bad = false;
  fireEvent.press(screen.getByTestId("analytics-retry"));
  screen.getByText("Plov");
});
