/*
 * Checks the side sheet from the outside: what readers can reach, when content goes away, who gets
 * the back action and where the focus moves. Each test draws the sheet over a small page, then
 * rerenders it with other props and advances fake timers to stand at a chosen moment of the slide.
 * The row ref and the onClose mock are shared, and the mock's calls are cleared before each test.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { type ComponentProps, createRef, type ReactElement, type ReactNode } from "react";
import { AccessibilityInfo, BackHandler, DeviceEventEmitter, Text, View } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { Field } from "../fields/Field";
import { MotionPreferences } from "../motion/MotionPreferences";
import { VorodazeSideSheet } from "./VorodazeSideSheet";

// The phone's own animation thread does not run here.
jest.mock("../motion/nativeDriver", () => ({ nativeDriver: false }));

const row = createRef<View>();
const onClose = jest.fn();
/**
 * Open by default; the given props come last and replace the defaults, even with undefined.
 */
const sheet = (props: Partial<ComponentProps<typeof VorodazeSideSheet>>): ReactElement => (
  <VorodazeSideSheet
    open
    title="Booking"
    closeLabel="Close"
    onClose={onClose}
    returnFocus={row}
    sheet={<Text>Table 4</Text>}
    {...props}
  >
    <View ref={row}>
      <Text>Page</Text>
    </View>
  </VorodazeSideSheet>
);
/**
 * MotionPreferences has to be here: without it, reduced motion stays at its default of true and no
 * exit would take time.
 */
const Phone = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <MotionPreferences>{children}</MotionPreferences>
  </SafeAreaInsetsContext>
);
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const back = () => act(() => void DeviceEventEmitter.emit("hardwareBackPress"));
const hidden = { includeHiddenElements: true };

async function draw(element: ReactElement) {
  render(element, { wrapper: Phone });
  // Lets the system's answer on reduced motion arrive, since until then motion counts as reduced.
  await act(async () => {});
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test("the page behind is out of reach while the sheet is open", async () => {
  await draw(sheet({}));
  expect(screen.queryByText("Page")).toBeNull();
  screen.getByText("Table 4");
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test("closing keeps the last content, hidden from readers, until the exit has ended", async () => {
  await draw(sheet({}));
  // 250 ms outlasts the slide of 200 ms, here for the entry and below for the exit.
  pass(250);
  screen.rerender(sheet({ open: false, sheet: undefined }));
  screen.getByText("Page");
  expect(screen.queryByText("Table 4")).toBeNull();
  // Still drawn although the rerender passed no sheet: the content last shown while open is kept.
  screen.getByText("Table 4", hidden);
  pass(250);
  expect(screen.queryByText("Table 4", hidden)).toBeNull();
});

test("opened again during the exit, it stays and starts its body afresh", async () => {
  await draw(sheet({ sheet: <Field label="Note" /> }));
  const field = screen.getByLabelText("Note");
  screen.rerender(sheet({ sheet: <Field label="Note" />, title: "Other" }));
  // A new title within one opening leaves the body mounted, so the field is the same instance.
  expect(screen.getByLabelText("Note")).toBe(field);
  screen.rerender(sheet({ open: false }));
  // Halfway through the exit of 200 ms.
  pass(100);
  screen.rerender(sheet({ sheet: <Field label="Note" /> }));
  pass(500);
  // The second opening has a new number, which keys the body and mounts the field anew.
  expect(screen.getByLabelText("Note")).not.toBe(field);
});

test("under reduced motion it goes at once", async () => {
  jest.mocked(AccessibilityInfo.isReduceMotionEnabled).mockResolvedValueOnce(true);
  await draw(sheet({}));
  // No time passes after this rerender, so the sheet must be gone without a timer.
  screen.rerender(sheet({ open: false }));
  expect(screen.queryByText("Table 4", hidden)).toBeNull();
});

test("back closes the sheet and goes no further, unless another dialog covers it", async () => {
  // Stands for the page's own back handler. It is added before the sheet's, and the newest handler
  // is asked first, so it hears of a press only when the sheet lets it through.
  const leave = jest.fn(() => true);
  const page = BackHandler.addEventListener("hardwareBackPress", leave);
  await draw(sheet({}));
  back();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(leave).not.toHaveBeenCalled();

  // A covered sheet passes the press on, so onClose stays at one call.
  screen.rerender(sheet({ covered: true }));
  back();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(leave).toHaveBeenCalledTimes(1);

  screen.rerender(sheet({ open: false }));
  back();
  expect(leave).toHaveBeenCalledTimes(2);
  page.remove();
});

test("the focus goes to the title, and back to the row only after an opening", async () => {
  const moved = jest.mocked(AccessibilityInfo.sendAccessibilityEvent);
  await draw(sheet({ open: false }));
  pass(300);
  expect(moved).not.toHaveBeenCalled();
  screen.rerender(sheet({}));
  // The focus waits 100 ms after opening: nothing at 99, the title at 100.
  pass(99);
  expect(moved).not.toHaveBeenCalled();
  pass(1);
  expect(moved).toHaveBeenCalledTimes(1);
  screen.rerender(sheet({ open: false }));
  // On closing, the focus returns without a delay.
  expect(moved).toHaveBeenLastCalledWith(row.current, "focus");
});
