/*
 * Checks which text a failure ends up with, and how the Russian copy counts. The table passes a
 * distinct fallback, so a case that falls through can't be mistaken for a matched one.
 */
import { ApiError } from "../../core/http/ApiError";
import { NetworkError } from "../../core/http/NetworkError";
import { vorodazeEditorCopy } from "./copy/editorCopy";
import { editorError } from "./editorError";

const { en, ru } = vorodazeEditorCopy;
/**
 * Builds a refusal with at most one reason; without it the error list is empty.
 */
const refusal = (status: number, code: string, reason?: string) =>
  new ApiError(status, { code, detail: "", errors: reason ? [{ reason }] : [] });

// `constructor` is a name that plain objects inherit, so this case fails if the lookup stops
// checking for own keys.
test.each([
  ["no answer", new NetworkError(new Error("cut")), en.offline],
  ["a slip of our own", new Error("no draft"), "fallback"],
  ["a status before its code", refusal(401, "TEXT_NOT_ALLOWED"), en.sessionExpired],
  ["a code before 422", refusal(422, "TEXT_NOT_ALLOWED"), en.textNotAllowed],
  ["a request that has gone", refusal(404, "CONTENT_REQUEST_NOT_FOUND"), en.conflict],
  ["a known reason", refusal(409, "MEDIA_LIMIT", "records"), en.mediaLimit.records],
  ["an unknown reason", refusal(422, "MEDIA_INVALID", "constructor"), en.invalid],
  ["no reason", refusal(400, "MEDIA_INVALID"), "fallback"],
  ["no code", new ApiError(409), "fallback"],
])("%s", (_what, failure, text) => expect(editorError(failure, en, "fallback")).toBe(text));

test("after «нет» and «для» Russian counts in two forms", () => {
  // 11 ends in 1 but takes the plural, while 21 takes the singular. The pattern picks out the word
  // after the number.
  expect([1, 2, 11, 21].map((count) => /нет \d+ (\S+)/.exec(ru.stopNote("", count))?.[1])).toEqual([
    "блюда",
    "блюд",
    "блюд",
    "блюда",
  ]);
  // A single branch gets no count at all.
  expect([1, 2, 21].map((count) => ru.menuEyebrow("Тамыз", count))).toEqual([
    "Тамыз",
    "Тамыз · общее для 2 филиалов",
    "Тамыз · общее для 21 филиала",
  ]);
});
