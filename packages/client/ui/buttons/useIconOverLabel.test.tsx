/*
 * Checks first the rule that tells a break inside a word from an allowed one, then the hook in a
 * small row, to which the test itself reports the laid-out lines.
 */
import { fireEvent, render, screen } from "@testing-library/react-native";
import { Dimensions, Text, View } from "react-native";
import { breaksInsideWord, useIconOverLabel } from "./useIconOverLabel";

const lines = (...texts: string[]) => texts.map((text) => ({ text }));

test.each([
  [lines("Бронирования"), false],
  [lines("Все ", "брони"), false],
  [lines("QR-", "код"), false],
  [lines("Бронирова", "ния"), true],
])("a break inside a word in %j: %s", (laidOut, broken) => {
  expect(breaksInsideWord(laidOut)).toBe(broken);
});

function IconAndLabel({ label }: { label: string }) {
  const { over, onTextLayout } = useIconOverLabel(true, label);
  return (
    <View testID="row" style={over}>
      <Text onTextLayout={onTextLayout}>{label}</Text>
    </View>
  );
}

// The limit of 1.7 itself counts as large; at 1.69 the hook hands out no layout handler, so the
// same broken lines change nothing.
test.each([
  [1.69, undefined],
  [1.7, { flexDirection: "column" }],
])("with text %s times as large the row of a broken label is laid out as %j", (fontScale, layout) => {
  jest.spyOn(Dimensions, "get").mockReturnValue({ width: 390, height: 800, scale: 1, fontScale });
  render(<IconAndLabel label="Бронирования" />);
  fireEvent(screen.getByText("Бронирования"), "textLayout", { nativeEvent: { lines: lines("Бронирова", "ния") } });
  expect(screen.getByTestId("row").props.style).toEqual(layout);
  // A new label drops the column at once, before any new layout event, because the remembered case
  // holds the old label.
  screen.rerender(<IconAndLabel label="Меню" />);
  expect(screen.getByTestId("row").props.style).toBeUndefined();
});
