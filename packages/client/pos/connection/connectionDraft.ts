/*
 * Turns the text typed in the connection form into the body of a save, or refuses it. One flat
 * draft holds the fields of both providers. The time zone is checked first, then the part for the
 * chosen provider trims, splits and checks its own fields, so text in the other provider's fields
 * is neither checked nor sent.
 */
import type { PosConnectionPayload, PosProvider } from "../../core/api/pos";
import type { PosTexts } from "./posCopy";

export type PosConnectionDraft = { provider: PosProvider; enabled: boolean } & Record<DraftField, string>;
export type DraftField = "timezone" | (typeof PROVIDER_FIELDS)[PosProvider][number];

export const PROVIDER_NAMES: Record<PosProvider, string> = { iiko: "iiko", rkeeper: "R-Keeper" };

/**
 * The const assertion keeps the names as literal types, from which DraftField is derived. A name
 * added here therefore becomes a required field of emptyDraft as well.
 */
export const PROVIDER_FIELDS = {
  iiko: ["appId", "organization", "terminal", "tables", "clientSecret", "apiKey"],
  rkeeper: ["objectId", "tableCodes", "token"],
} as const;

/**
 * Spread over a draft, this blanks the credentials and leaves the rest. A new secret field needs
 * an entry here, or it would survive that.
 */
export const NO_SECRETS = { clientSecret: "", apiKey: "", token: "" };
export const SECRET_MAX = 2048;
const TABLES_MAX = 200;

export const emptyDraft = (): PosConnectionDraft => ({
  provider: "iiko",
  timezone: "Asia/Almaty",
  enabled: false,
  appId: "",
  organization: "",
  terminal: "",
  tables: "",
  objectId: "",
  tableCodes: "",
  ...NO_SECRETS,
});

/** The body of a save. Throws an error whose message is for the user. */
export function payload(
  draft: PosConnectionDraft,
  copy: Pick<PosTexts, "invalid" | "invalidZone">,
): PosConnectionPayload {
  const timezone = draft.timezone.trim();
  if (!isTimeZone(timezone)) throw new Error(copy.invalidZone);
  const own = draft.provider === "iiko" ? iikoPart(draft) : rkeeperPart(draft);
  if (!own) throw new Error(copy.invalid);
  return { currency: "KZT", timezone, enabled: draft.enabled, ...own };
}

export type DraftProblem = "invalid" | "invalidZone";

/**
 * Each key stands in for its text, so the message thrown by payload is itself the key that
 * bodyOrProblem looks for.
 */
const PROBLEMS = { invalid: "invalid", invalidZone: "invalidZone" };

/** The body of a save, or the key of the text that says what is wrong. */
export function bodyOrProblem(draft: PosConnectionDraft): PosConnectionPayload | DraftProblem {
  try {
    return payload(draft, PROBLEMS);
  } catch (problem) {
    return problem instanceof Error && problem.message === PROBLEMS.invalidZone ? "invalidZone" : "invalid";
  }
}

function iikoPart({ appId, organization, terminal, tables, clientSecret, apiKey }: PosConnectionDraft) {
  const ids = { app_id: appId.trim(), organization_id: organization.trim(), terminal_group_id: terminal.trim() };
  const table_ids = listOf(tables);
  const credentials = { client_secret: clientSecret, api_key: apiKey };
  // An empty table list passes, as every() is true for it, while a blank id fails isUuid.
  // Duplicates are kept and count towards the limit.
  const valid =
    [...Object.values(ids), ...table_ids].every(isUuid) &&
    table_ids.length <= TABLES_MAX &&
    Object.values(credentials).every(isSecret);
  return valid ? ({ provider: "iiko", ...ids, table_ids, credentials } as const) : null;
}

/**
 * objectId is trimmed only for the check, since Number ignores blanks around the digits: " 42 " is
 * sent as 42.
 */
function rkeeperPart({ objectId, tableCodes, token }: PosConnectionDraft) {
  const codes = listOf(tableCodes);
  if (![objectId.trim(), ...codes].every(isCode) || codes.length > TABLES_MAX || !isSecret(token)) return null;
  return {
    provider: "rkeeper",
    object_id: Number(objectId),
    table_codes: codes.map(Number),
    credentials: { token },
  } as const;
}

function isTimeZone(timeZone: string): boolean {
  try {
    new Intl.DateTimeFormat("en", { timeZone });
    return timeZone !== ""; // some engines take a blank name for the device's own zone
  } catch {
    return false;
  }
}

/**
 * A separator at either end leaves an empty string, which the filter drops: "7, 8;" gives "7" and
 * "8".
 */
const listOf = (text: string) => text.split(/[\s,;]+/).filter(Boolean);

const isUuid = (text: string) => /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text);

/**
 * Without leading zeros or signs the number stands for exactly the text typed. 2 ** 53 is refused,
 * because from there on different integers can become the same number.
 */
const isCode = (text: string) => /^[1-9]\d*$/.test(text) && Number.isSafeInteger(Number(text));

const isSecret = (text: string) =>
  text.length <= SECRET_MAX && /^\S+$/.test(text) && [...text].every((sign) => sign > " ");
