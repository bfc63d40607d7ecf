import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo, StyleSheet, Text } from "react-native";
import { MotionPreferences, useReducedMotion } from "../motion/MotionPreferences";
import { Button } from "./Button";

// The phone's own animation thread does not run here.
jest.mock("../motion/nativeDriver", () => ({ nativeDriver: false }));

const scale = () => StyleSheet.flatten(screen.getByRole("button").props.style).transform[0].scale;
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function draw(button = <Button label="Save" />) {
  render(button, { wrapper: MotionPreferences });
  await act(async () => {});
}

test("a pressed button shrinks and comes back", async () => {
  await draw();
  fireEvent(screen.getByRole("button"), "pressIn");
  pass(200);
  expect(scale()).toBe(0.975);
  fireEvent(screen.getByRole("button"), "pressOut");
  pass(250);
  expect(scale()).toBe(1);
});

test("nothing moves for a press from a key, nor under reduced motion", async () => {
  await draw();
  fireEvent(screen.getByRole("button"), "pressIn", { type: "keydown" });
  pass(200);
  expect(scale()).toBe(1);
  screen.unmount();

  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
  await draw();
  fireEvent(screen.getByRole("button"), "pressIn");
  pass(200);
  expect(scale()).toBe(1);
});

test("a button that starts loading while pressed stands still at full size", async () => {
  await draw();
  fireEvent(screen.getByRole("button"), "pressIn");
  pass(200);
  screen.rerender(<Button label="Save" loading />);
  expect(scale()).toBe(1);
});

function Shown() {
  return <Text>{useReducedMotion() ? "still" : "moving"}</Text>;
}

test("a change of the motion setting wins over the older first answer", async () => {
  let answer: (reduced: boolean) => void = () => {};
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockReturnValueOnce(new Promise((done) => (answer = done)));
  const listen = jest.mocked<(event: "reduceMotionChanged", changed: (reduced: boolean) => void) => unknown>(
    AccessibilityInfo.addEventListener,
  );
  listen.mockClear();
  render(<Shown />, { wrapper: MotionPreferences });
  screen.getByText("still");
  act(() => listen.mock.calls[0]?.[1](false));
  await act(async () => answer(true));
  screen.getByText("moving");
});
