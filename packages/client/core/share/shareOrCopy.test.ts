/*
 * Checks which result each ending of the share sheet leads to, with the sheet and the clipboard
 * both replaced. Each row names the expected result, how the sheet ends and whether copying would
 * work.
 */
import { Share } from "react-native";
import { copyText } from "./clipboard";
import { shareOrCopy } from "./shareOrCopy";

jest.mock("./clipboard", () => ({ copyText: jest.fn() }));

/**
 * Copying would succeed in the row that uses this, so a closed sheet taken for a failure would
 * show up as "copied".
 */
const aborted = Object.assign(new Error("closed"), { name: "AbortError" });

test.each([
  ["shared", () => Promise.resolve({ action: Share.sharedAction }), false],
  ["dismissed", () => Promise.resolve({ action: Share.dismissedAction }), false],
  ["dismissed", () => Promise.reject(aborted), true],
  ["copied", () => Promise.reject(new Error("no sheet")), true],
  ["failed", () => Promise.reject(new Error("no sheet")), false],
])("%s", async (result, sheet, copies) => {
  jest.spyOn(Share, "share").mockImplementation(sheet);
  jest.mocked(copyText).mockResolvedValue(copies);
  const telegram = { text: "Join us", start: "s_abcd" };
  await expect(shareOrCopy({ message: "Join: https://t", url: "https://t", telegram })).resolves.toBe(result);
  if (result === "copied") expect(copyText).toHaveBeenCalledWith("https://t");
});

test("a share that a browser completes without a word is not copied as well", async () => {
  jest.spyOn(Share, "share").mockImplementation(jest.fn().mockResolvedValue(undefined));
  // Calls from the rows above would otherwise still be counted.
  jest.mocked(copyText).mockClear();
  await expect(shareOrCopy({ message: "KWMP-72RD" })).resolves.toBe("shared");
  expect(copyText).not.toHaveBeenCalled();
});
