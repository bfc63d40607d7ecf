/*
 * Pins the rules for drafts, status chips, failure texts and table names through plain function
 * calls, without rendering. The draft cases start from one filled draft that is valid for either
 * provider and change just the fields they are about. The status cases spell out their texts, so
 * rewording the English copy can break them.
 */
import type { PosConnection } from "../../core/api/pos";
import { ApiError } from "../../core/http/ApiError";
import { emptyDraft, type PosConnectionDraft, payload } from "./connectionDraft";
import { connectionStatus } from "./connectionStatus";
import { posCopy } from "./posCopy";
import { posError } from "./posError";
import { labelsOf } from "./tableNames";

const copy = posCopy.en;
/**
 * The mixed case matters: isUuid ignores case, and the body must carry the id as it was typed.
 */
const ID = "0F8B6C1E-2d4a-4c39-9a58-7e6f5d4c3b2a";
const filled = {
  appId: ` ${ID} `,
  organization: ID,
  terminal: ID,
  clientSecret: "s",
  apiKey: "k",
  objectId: " 42 ",
  token: "t",
};
/**
 * Later spreads win, so a case can override any field. One that names no provider runs against
 * iiko, the choice of emptyDraft.
 */
const build = (fields: Partial<PosConnectionDraft>) => payload({ ...emptyDraft(), ...filled, ...fields }, copy);

test("each provider sends its own fields only, with lists in the order typed", () => {
  const common = { currency: "KZT", timezone: "Asia/Oral", enabled: false };
  // The comma, semicolon, line break and trailing comma exercise the splitting, and the three
  // equal ids show that duplicates are kept.
  expect(build({ timezone: " Asia/Oral ", tables: `${ID}, ${ID};\n${ID},` })).toEqual({
    ...common,
    provider: "iiko",
    app_id: ID,
    organization_id: ID,
    terminal_group_id: ID,
    table_ids: [ID, ID, ID],
    credentials: { client_secret: "s", api_key: "k" },
  });
  // This token of 2048 characters and the 200 codes sit exactly on their limits and must pass; the
  // refused drafts further down go one over, with 2049 and 201.
  const token = "t".repeat(2048);
  expect(build({ provider: "rkeeper", timezone: "Asia/Oral", tableCodes: "7 ".repeat(200), token })).toEqual({
    ...common,
    provider: "rkeeper",
    object_id: 42,
    table_codes: Array(200).fill(7),
    credentials: { token },
  });
});

test.each(["", " ", "Asia/Nowhere"])("the time zone %j hides every other fault", (timezone) => {
  // The empty appId is a fault too, so getting the text about the zone proves that the zone is
  // checked first.
  expect(() => build({ timezone, appId: "" })).toThrow(copy.invalidZone);
});

test.each<Partial<PosConnectionDraft>>([
  { appId: `{${ID}}` },
  { terminal: ID.replaceAll("-", "") },
  { tables: "12" },
  { tables: `${ID} `.repeat(201) },
  ...["", " k", "a\tb", "k\u00a0", "a\u0001", "k".repeat(2049)].map((apiKey) => ({ apiKey })),
  ...["0", "007", "+5", "1.0", String(2 ** 53)].map((objectId) => ({ provider: "rkeeper" as const, objectId })),
  { provider: "rkeeper", tableCodes: "7 ".repeat(201) },
  { provider: "rkeeper", token: "" },
])("draft %# is refused", (fields) => {
  expect(() => build(fields)).toThrow(copy.invalid);
});

test.each<[object, string, string]>([
  [{ configured: false, provider: undefined }, "POS not connected", "idle"],
  [{ enabled: false, status: "ready" }, "iiko · Menu updates are off", "idle"],
  [{ status: "disabled" }, "iiko · Menu updates are off", "working"],
  [{ provider: "rkeeper", status: "error" }, "R-Keeper · Couldn't update the menu", "failed"],
  [{ provider: "another", status: "saved" }, "Checking status", "working"],
])("the status of %j", (fields, text, state) => {
  // A configured and enabled connection without a status, over which each case lays its fields. An
  // explicit provider: undefined overwrites "iiko", and so the text loses the name in front.
  const connection: PosConnection = {
    place_id: "1",
    configured: true,
    enabled: true,
    worker_enabled: true,
    provider: "iiko",
  };
  expect(connectionStatus({ ...connection, ...fields }, copy)).toEqual({ text, state });
});

test("only the statuses with a text of their own hide that a save may have arrived", () => {
  // Only the 503 has an entry in the map of posError; the TypeError carries no status at all and
  // takes the fallback like the 409 and the 500.
  const failures = [new ApiError(503), new ApiError(409), new ApiError(500), new TypeError()];
  expect(failures.map((failure) => posError(failure, copy, "?"))).toEqual([copy.unavailable, "?", "?", "?"]);
});

test("table names go trimmed and without the empty ones, each a single line of up to 80 characters", () => {
  expect(labelsOf({ 1: " Bar ", 2: " ", 3: "a".repeat(80) })).toEqual({ 1: "Bar", 3: "a".repeat(80) });
  for (const name of ["a\nb", "a\u0085b", "a".repeat(81)]) expect(labelsOf({ 1: name })).toBeNull();
});
