import { fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { colors } from "../tokens";
import { Button } from "./Button";

const look = () => StyleSheet.flatten(screen.getByRole("button").props.style);

test("while loading it takes no presses, says that it is busy and keeps its colour and its label", async () => {
  const onPress = jest.fn();
  render(<Button label="Save" loading disabled accessibilityState={{ expanded: true }} onPress={onPress} />);
  const button = screen.getByRole("button", { name: "Save", busy: true, disabled: true, expanded: true });
  await userEvent.press(button);
  expect(onPress).not.toHaveBeenCalled();
  expect(look()).toMatchObject({ backgroundColor: colors.accent });
  screen.getByText("Save", { includeHiddenElements: true });
});

test("disabled, a primary button turns grey and any other one pale", () => {
  render(<Button label="Save" disabled />);
  expect(look()).toMatchObject({ backgroundColor: colors.surfaceTertiary });
  expect(look().opacity).toBeUndefined();
  screen.rerender(<Button label="Save" disabled variant="secondary" />);
  expect(look()).toMatchObject({ backgroundColor: colors.surfaceSecondary, opacity: 0.5 });
});

test("the focus ring goes when the button is disabled and stays away until it is focused anew", () => {
  render(<Button label="Save" />);
  fireEvent(screen.getByRole("button"), "focus");
  expect(look().borderColor).toBe(colors.ink);
  screen.rerender(<Button label="Save" disabled />);
  expect(look().borderColor).toBe("transparent");
  screen.rerender(<Button label="Save" />);
  expect(look().borderColor).toBe("transparent");
  fireEvent(screen.getByRole("button"), "focus");
  expect(look().borderColor).toBe(colors.ink);
});
