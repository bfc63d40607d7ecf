/*
 * Drives useExport with answers that the tests release by hand, so a late one can be played after
 * a reset. Linking.openURL is mocked, and its calls show which addresses got as far as the system.
 */
import { act, renderHook } from "@testing-library/react-native";
import { Linking } from "react-native";
import type { ExportLink } from "../api/common";
import { useExport } from "./useExport";

const opener = jest.spyOn(Linking, "openURL");
// Also drops the rejection that one of the tests sets, which would make the later ones fail.
beforeEach(() => opener.mockReset());

function startExport() {
  // One resolver for each call of `ask`, so the length counts the requests made.
  const answers: ((link: ExportLink) => void)[] = [];
  const { result } = renderHook(() => useExport(() => new Promise((answer) => answers.push(answer)), "token"));
  act(() => result.current.start());
  // The async `act` lets the promises behind the answer settle, so the state can be read right
  // after it.
  return { result, answers, answer: (url: string, index = 0) => act(async () => answers[index]?.({ url })) };
}

// A relative address gets the backend's origin. An address with a scheme other than http or https
// fails before Linking is called.
test.each([
  ["/api/v1/files/1", "ready", [["http://localhost:4100/api/v1/files/1"]]],
  ["https://files.example/1.xlsx", "ready", [["https://files.example/1.xlsx"]]],
  ["javascript:alert(1)", "failed", []],
  ["intent://scan", "failed", []],
])("the address %s ends as %s", async (url, state, opened) => {
  const { result, answer } = startExport();
  await answer(url);
  expect([result.current.state, opener.mock.calls]).toEqual([state, opened]);
});

test("a file that nothing could open is not called ready", async () => {
  opener.mockRejectedValue(new Error("No application"));
  const { result, answer } = startExport();
  await answer("/api/v1/files/1");
  expect(result.current.state).toBe("failed");
});

test("a second press asks nothing, and the late answer for an earlier choice opens nothing", async () => {
  const { result, answers, answer } = startExport();
  act(() => result.current.start());
  expect(answers).toHaveLength(1);
  act(() => result.current.reset());
  act(() => result.current.start());
  // Answers the first run while the second is going on: the state stays "preparing" and nothing
  // opens.
  await answer("/api/v1/files/old");
  expect([result.current.state, opener.mock.calls]).toEqual(["preparing", []]);
  await answer("/api/v1/files/new", 1);
  expect(opener.mock.calls).toEqual([["http://localhost:4100/api/v1/files/new"]]);
});
