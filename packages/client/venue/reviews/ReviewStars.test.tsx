/*
 * Checks the star input and the star count through what is read aloud or written on the screen.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { StarCount, StarInput } from "./ReviewStars";

// Three stars are lit, yet getByRole throws on more than one match, so this also proves that a
// single radio is checked.
test("one star of the input is checked, and a press names its number", () => {
  const onChange = jest.fn();
  render(<StarInput value={3} label="Rating" starLabel={(stars) => `${stars} of 5`} onChange={onChange} />);
  expect(screen.getByRole("radio", { checked: true })).toHaveAccessibleName("3 of 5");
  fireEvent.press(screen.getByRole("radio", { name: "5 of 5" }));
  expect(onChange).toHaveBeenCalledWith(5);
});

// Zero is falsy, so a count rendered on condition would lose it.
test("a count is written as a number, even when it is none", () => {
  render(<StarCount count={0} />);
  expect(screen.getByText("0")).toBeOnTheScreen();
});
