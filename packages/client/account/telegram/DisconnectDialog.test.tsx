/*
 * Draws the dialog with a mock as its Yes handler and presses Yes until one press gets through.
 */
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { DisconnectDialog } from "./DisconnectDialog";
import { vorodazeTelegramCopy } from "./vorodazeTelegramCopy";

jest.mock("react-native-safe-area-context", () => require("react-native-safe-area-context/jest/mock").default);

test("the second of two quick presses, meant for the button before, disconnects nothing", async () => {
  const disconnect = jest.fn();
  render(
    <DisconnectDialog copy={vorodazeTelegramCopy.en} group="Team" busy={false} onYes={disconnect} onNo={jest.fn()} />,
  );
  const pressYes = () => fireEvent.press(screen.getByTestId("telegram-disconnect-yes"));
  // This press comes right after the first render, so it must not reach the handler.
  pressYes();
  expect(disconnect).not.toHaveBeenCalled();
  // waitFor runs the callback again while the count is still 0, pressing anew, and stops at the
  // first press that counts.
  await waitFor(() => {
    pressYes();
    expect(disconnect).toHaveBeenCalledTimes(1);
  });
});
