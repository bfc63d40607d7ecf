/*
 * Taps one of two buttons, then the same or the other one after a given delay and distance, and
 * checks which presses reached their handlers.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { View } from "react-native";
import { CompactButton } from "./CompactButton";

/**
 * Runs on through the rows, since the last press is remembered outside the components: the 10
 * seconds before a first tap keep the row before from swallowing it.
 */
let timestamp = 0;

test.each([
  ["another button under the same finger, at once", "Complete", 150, 0, ["Propose"]],
  ["the same button again", "Propose", 150, 0, ["Propose", "Propose"]],
  ["another button elsewhere", "Complete", 150, 100, ["Propose", "Complete"]],
  ["another button there, a moment later", "Complete", 600, 0, ["Propose", "Complete"]],
])("a second press on %s", (_, second, after, apart, taken) => {
  const pressed: string[] = [];
  const button = (label: string) => <CompactButton key={label} label={label} onPress={() => pressed.push(label)} />;
  render(<View>{["Propose", "Complete"].map(button)}</View>);
  const tap = (name: string, later: number, pageY: number) => {
    timestamp += later;
    fireEvent.press(screen.getByRole("button", { name }), { nativeEvent: { timestamp, pageX: 50, pageY } });
  };
  tap("Propose", 10_000, 200);
  tap(second, after, 200 + apart);
  expect(pressed).toEqual(taken);
});
