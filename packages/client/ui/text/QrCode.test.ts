/*
 * Checks the path drawn for rows of modules, written here as strings in which `#` is dark.
 */
import { qrPath } from "./QrCode";

const rows = (...texts: string[]) => texts.map((text) => [...text].map((module) => module === "#"));

test.each([
  [rows("##.#"), "M0 0h2v1h-2zM3 0h1v1h-1z"],
  [rows("....", ".###"), "M1 1h3v1h-3z"],
  [rows("...."), ""],
])("the path of %j", (modules, path) => {
  expect(qrPath(modules)).toBe(path);
});
