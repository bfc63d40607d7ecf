/*
 * Checks that a value shown once stays while its page is open and for ten minutes after it closes,
 * whether or not timers ran meanwhile.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react-native";
import type { ReactNode } from "react";
import { createAppQueryClient } from "./appQueryClient";
import { holdsShownOnce, useShownOnce } from "./useShownOnce";

const MINUTE = 60_000;
/**
 * Moves the clock and fires the timers that fall due, unlike `sleep`, which moves the clock alone.
 */
const pass = (minutes: number) => jest.advanceTimersByTime(minutes * MINUTE);
const sleep = (minutes: number) => jest.setSystemTime(Date.now() + minutes * MINUTE);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["nine minutes later", () => pass(9), "code"],
  ["eleven minutes later", () => pass(11), null],
  ["after a sleep of nine minutes", () => sleep(9), "code"],
  ["after a sleep of eleven minutes, during which timers stand still", () => sleep(11), null],
])("what was shown for an hour, %s", (_, wait, left) => {
  const client = createAppQueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const open = () => renderHook(() => useShownOnce<string>(["codes"]), { wrapper });
  const page = open();
  act(() => page.result.current[1]("code"));
  // An hour passes with the page open, far beyond the limit: the ten minutes count from leaving.
  act(() => pass(30));
  act(() => sleep(30));
  expect(page.result.current[0]).toBe("code");
  expect(holdsShownOnce(client)).toBe(true);

  page.unmount();
  wait();
  // Asked before the page opens again, as opening removes an expired value itself.
  expect(holdsShownOnce(client)).toBe(left !== null);
  expect(open().result.current[0]).toBe(left);
});
