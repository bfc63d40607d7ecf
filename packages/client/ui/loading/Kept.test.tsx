/*
 * Renders the same tree with changing data and front, and compares field instances to tell hiding
 * from unmounting.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { Field } from "../fields/Field";
import { Kept } from "./Kept";

const page = (data: string | undefined, failure: string | null) => (
  <Kept data={data} front={failure && <Text>{failure}</Text>}>
    {(name) => <Field label={name} />}
  </Kept>
);

test("what was typed outlives a failure in front of it, but not another set of data", () => {
  render(page("Comment", null));
  const field = screen.getByLabelText("Comment");
  fireEvent.changeText(field, "By the window");

  screen.rerender(page("Comment", "No connection"));
  screen.getByText("No connection");
  // Default queries pass over hidden elements, so null here does not mean unmounted.
  expect(screen.queryByLabelText("Comment")).toBeNull();

  screen.rerender(page("Comment", null));
  expect(screen.getByLabelText("Comment")).toBe(field);

  screen.rerender(page(undefined, null));
  // Without data the content is dropped, so even a search among hidden elements finds nothing.
  expect(screen.queryByLabelText("Comment", { includeHiddenElements: true })).toBeNull();
});
