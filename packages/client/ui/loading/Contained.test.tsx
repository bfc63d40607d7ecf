/*
 * Makes a drawing function throw until a variable is set, and presses the retry button before and
 * after that.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { loadStatesCopy } from "../../core/copy/loadStatesCopy";
import { I18nProvider } from "../../core/i18n/I18nProvider";
import { Field } from "../fields/Field";
import { InPage } from "../PageScroll";
import { ContainedData } from "./Contained";

test("a part that can't be drawn leaves what was typed beside it, and is drawn anew on demand", () => {
  // React tells of every failure that was caught.
  jest.spyOn(console, "error").mockImplementation(() => {});
  const onRetry = jest.fn();
  let name: string | undefined;
  // The record stays the same, so only a retry clears the failure.
  const program = {};
  render(
    <InPage value={true}>
      <Field label="Note" />
      <ContainedData data={program} onRetry={onRetry}>
        {() => {
          if (name === undefined) throw new TypeError("The programme has no name");
          return <Text>{name}</Text>;
        }}
      </ContainedData>
    </InPage>,
    { wrapper: I18nProvider },
  );
  const note = screen.getByLabelText("Note");
  const retry = () => fireEvent.press(screen.getByRole("button", { name: loadStatesCopy.ru.retry }));
  // Nothing has been mended yet: the drawing throws again and the button must come back for the
  // second press.
  retry();
  name = "Club";
  retry();
  screen.getByText("Club");
  expect(onRetry).toHaveBeenCalledTimes(2);
  // The same instance shows that the field beside the failed part was never remounted.
  expect(screen.getByLabelText("Note")).toBe(note);
});
