/*
 * Renders a selected tile with a picture beside an unselected one without, and checks role, state
 * and press.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { SelectionTile } from "./SelectionTile";

test("a tile is one choice of several, with a picture or without", () => {
  const onPress = jest.fn();
  render(
    <>
      <SelectionTile label="Kazakh" selected imageSource={{ uri: "kazakh.png" }} onPress={onPress} />
      <SelectionTile label="Other" selected={false} onPress={onPress} />
    </>,
  );
  // The query itself is the check: getByRole throws when no such radio is found.
  screen.getByRole("radio", { name: "Kazakh", selected: true });
  fireEvent.press(screen.getByRole("radio", { name: "Other", selected: false }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
