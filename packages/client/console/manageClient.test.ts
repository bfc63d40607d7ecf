/*
 * Checks what the console's client puts on the wire: method, path, CSRF header, and whether the
 * call counts as activity. A fake `fetch` records each request, so the real request code runs
 * underneath.
 */
import type { ManageConfirmation } from "../core/api/console";
import {
  addKey,
  closeMode,
  getReviewHistory,
  getTillJournal,
  listKeys,
  listReviewComplaints,
  removeManager,
  restoreMode,
  startOpening,
} from "./manageClient";
import { onModeActivity } from "./manageRequest";

let sent: { address: string; csrf: string | null }[];
// Keeps only the part of the address after the manage prefix. The empty object it answers with
// also proves that readers survive an answer without `items` or `entries`.
globalThis.fetch = async (input: string | URL | Request, init?: RequestInit) => {
  const address = `${init?.method ?? "GET"} ${String(input).replace(/.*\/b2b\/manage\//, "")}`;
  sent.push({ address, csrf: new Headers(init?.headers).get("X-Manage-CSRF-Token") });
  return Response.json({});
};
const activity = jest.fn();
// `mockClear` returns the mock itself, so one line both resets the count and registers the hook.
beforeEach(() => {
  sent = [];
  onModeActivity(activity.mockClear());
});

const result = { id: "k", rawId: "k", type: "public-key", clientExtensionResults: {} } as const;
const credential = { ...result, response: { clientDataJSON: "", attestationObject: "", transports: [] } };
const confirmation: ManageConfirmation = {
  ceremony_id: "c",
  assertion: { ...result, response: { clientDataJSON: "", authenticatorData: "", signature: "", userHandle: null } },
};

// `restoreMode` is the odd one: no CSRF token, yet one activity. Null filters leave no trace in
// the query, and ids are escaped, so "a/b" stays one segment as `a%2Fb`.
test.each<[string, string | null, number, () => Promise<unknown>]>([
  ["POST session/options", null, 0, () => startOpening("t")],
  ["POST keys", null, 0, () => addKey("t", "c", "Mac", credential)],
  ["GET session", null, 1, () => restoreMode("t")],
  ["DELETE session", "x", 1, () => closeMode("t", "x")],
  ["GET till/places/p/journal?limit=50", "x", 1, () => getTillJournal("t", "x", "p", null, null)],
  [
    "GET till/places/p/journal?limit=50&action=pin_set&before=a+b%26",
    "x",
    1,
    () => getTillJournal("t", "x", "p", "pin_set", "a b&"),
  ],
  ["GET reviews/history?limit=50&cursor=c", "x", 1, () => getReviewHistory("t", "x", "c")],
  ["GET reviews/complaints?status=open&limit=50", "x", 1, () => listReviewComplaints("t", "x", "open")],
  ["POST places/a%2Fb/managers/c%20d/remove", "x", 1, () => removeManager("t", "x", "a/b", "c d", confirmation)],
])("%s carries the mode's token %s and counts as %i activities", async (address, csrf, pings, call) => {
  await call();
  expect(sent).toEqual([{ address, csrf }]);
  expect(activity).toHaveBeenCalledTimes(pings);
});

// The refusal must come before both the hook and `fetch`; noting activity first would fail here.
test("without either token nothing is sent, and the mode is not kept awake", async () => {
  await expect(listKeys("t", "")).rejects.toMatchObject({ status: 401, problem: null });
  await expect(listKeys("", "x")).rejects.toMatchObject({ status: 401, problem: null });
  expect(sent).toEqual([]);
  expect(activity).not.toHaveBeenCalled();
});
