/*
 * Saves the till's settings and manages its connections to cloud registers. The two depend on each
 * other: settings can switch to a cloud register only once it is connected with status "ok", and a
 * register can't be disconnected while the settings use it. So moving to another one means
 * connecting it, saving the settings, and only then disconnecting the old one.
 */
import type { TillFiscalStatus, TillSummary } from "../../../client/core/api/ownTill/till";
import type { PlaceCall, Route } from "../../area";
import { instant } from "../../instant";
import { Refusal } from "../../Refusal";
import { flag, oneOf, optional, record, text, whole } from "../../read";
import { invalid } from "../../refusals";
import { changeVersion } from "../../repeats";
import { inTill, TILL_CONFLICT } from "../inTill";
import { tillOf } from "./tillOf";

const PROVIDERS = ["none", "test", "rekassa", "webkassa"] as const;
const readCloud = oneOf("rekassa", "webkassa");
const readSettings = record({
  service_bp: whole(0, 3000),
  day_cutoff: text(5, 5),
  tax_mode: oneOf("simplified", "vat"),
  vat_bp: whole(0, 10_000),
  auto_send: flag,
  fiscal_provider: optional(oneOf(...PROVIDERS)),
  expected_version: whole(),
});
const readCredentials = record({ znm: text(32, 4), password: text(128, 1), login: optional(text(254, 3)) });

function summary({ world, place }: PlaceCall): TillSummary {
  const { settings, devices } = tillOf(world, place.id);
  return {
    settings,
    fiscal_providers: [...PROVIDERS],
    devices: devices.filter(({ revoked_at }) => !revoked_at).length,
  };
}

function saveSettings({ world, place, body }: PlaceCall) {
  const till = tillOf(world, place.id);
  const { expected_version: expected, ...fields } = readSettings(body);
  // Hours run from 00 to 23 and minutes from 00 to 59, so "24:00" and "5:00" are refused.
  if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(fields.day_cutoff)) throw invalid("day_cutoff", "Not a time of day.");
  const save = () => {
    const chosen = till.settings?.fiscal_provider ?? "none";
    // A body without a provider keeps the one in use, or "none" on the first save.
    const { fiscal_provider: wanted = chosen } = fields;
    const cloud = wanted === "rekassa" || wanted === "webkassa";
    // Only a switch is checked. A till that already uses a register can save other settings even
    // if that register's status is now "failed".
    if (cloud && wanted !== chosen && till.registers[wanted]?.status !== "ok") {
      throw new Refusal(409, "TILL_STATE_INVALID", "Connect this register first.");
    }
    // The provider comes after the spread because the fields may hold it as undefined.
    till.settings = { ...fields, fiscal_provider: wanted, version: expected + 1 };
  };
  // A till without settings counts as version 0, so the first save expects 0 and stores 1.
  changeVersion(
    world,
    `till ${place.id}`,
    { stored: till.settings?.version ?? 0, expected },
    fields,
    save,
    TILL_CONFLICT,
  );
  return till.settings;
}

function registerOf({ world, place, param }: PlaceCall) {
  const provider = readCloud(param("provider"));
  const till = tillOf(world, place.id);
  const off: TillFiscalStatus = {
    provider,
    connected: false,
    status: "unchecked",
    error: null,
    cash_register: null,
    checked_at: null,
  };
  return { till, provider, status: till.registers[provider] ?? off, now: instant(world.clock()) };
}

/** The serial "FAIL-<code>" is refused by the register with that code. The credentials are not kept. */
function connect(call: PlaceCall) {
  const { till, provider, now } = registerOf(call);
  const { znm, login } = readCredentials(call.body);
  // Both sides are booleans: the login must be there for webkassa and must be absent for rekassa.
  if ((provider === "webkassa") !== (login !== undefined)) throw invalid("login", "Only Webkassa needs a login.");
  // "FAIL-expired" gives the error "expired", status "failed" and no cash register, yet connected
  // stays true.
  const error = /^FAIL-(.+)$/.exec(znm)?.[1] ?? null;
  till.registers[provider] = {
    provider,
    connected: true,
    status: error ? "failed" : "ok",
    error,
    cash_register: error ? null : { name: call.place.name, model: "Облачная касса" },
    checked_at: now,
  };
  return till.registers[provider];
}

function check(call: PlaceCall) {
  const { status, now } = registerOf(call);
  // A check renews the time alone; the status from the last connect stands.
  if (status.connected) status.checked_at = now;
  return status;
}

function disconnect(call: PlaceCall) {
  const { till, provider } = registerOf(call);
  if (till.settings?.fiscal_provider === provider) throw new Refusal(409, "TILL_STATE_INVALID", "The till uses it.");
  delete till.registers[provider];
}

export const settingsRoutes: Route[] = [
  inTill("GET", "", summary),
  inTill("PUT", "/settings", saveSettings),
  inTill("GET", "/fiscal/:provider", (call) => registerOf(call).status),
  inTill("PUT", "/fiscal/:provider", connect),
  inTill("POST", "/fiscal/:provider/check", check),
  inTill("DELETE", "/fiscal/:provider", disconnect),
];
