/*
 * Tests the pure rules of the settings form and of the cloud registers, without rendering
 * anything. The tables feed an edit, an error code or typed credentials through the real
 * functions. Texts are mostly compared with the copy itself, so rewording a class there doesn't
 * break those rows.
 */
import type { FiscalCloud, TillSettings } from "../../core/api/ownTill/till";
import { registerCopy } from "../kit/copy/registerCopy";
import { SETTINGS_DEFAULTS, settingsPayload } from "../kit/reads/settingsPayload";
import { checkCredentials, fiscalStatus } from "./fiscalRules";
import { readSettings, registerList, type SettingsValues, settingsChanged, settingsDraft } from "./settingsForm";

/**
 * A service rate and a version are set so that the payload can be seen to carry both: the rate
 * must survive an edit elsewhere, and the version must come back as expected_version.
 */
const saved: TillSettings = { ...SETTINGS_DEFAULTS, service_bp: 1000, fiscal_provider: "rekassa", version: 3 };

// Each row gives the edits, whether the form is then dirty, and the fields that differ from the
// defaults in the payload. An empty object means a payload without differences; null means nothing
// can be sent.
test.each<[Partial<SettingsValues>, boolean, object | null]>([
  [{ cutoff: "6:00" }, false, {}],
  [{ cutoff: "24:00" }, true, null],
  [{ taxMode: "vat", vat: "12,5" }, true, { tax_mode: "vat", vat_bp: 1250 }],
  [{ taxMode: "vat", vat: "100,01" }, true, null],
  [{ vat: "nonsense" }, false, {}],
  [{ provider: "rekassa" }, false, {}],
  [{ provider: "none" }, true, { fiscal_provider: "none" }],
])("the edits %j", (edits, dirty, sent) => {
  // The edits lie over a fresh draft of the saved settings, as they would after typing in the
  // form.
  const values = { ...settingsDraft(saved, "ru"), ...edits };
  const changes = readSettings(values);
  // Unreadable values give null, which skips settingsPayload and ends up as the null expected
  // below. This covers "24:00", which is dirty and yet can't be sent.
  const body = changes && settingsPayload(saved, changes);
  expect([settingsChanged(values, saved), body]).toEqual([
    dirty,
    sent && { ...SETTINGS_DEFAULTS, service_bp: 1000, ...sent, expected_version: 3 },
  ]);
});

test("a saved register that is no longer offered stays in the list", () => {
  // Without fiscal_providers the offer falls back to "none"; the saved rekassa is then added after
  // it.
  expect(registerList({ settings: saved, devices: 0 })).toEqual(["none", "rekassa"]);
});

const { rekassa, webkassa } = registerCopy.en;
// The rows pin the order of the error classes as well as the patterns. HTTP_401 must be an alert
// for webkassa but a warning for rekassa, and a code of the other provider, such as WK_4 for
// rekassa, must fall through to the general text.
test.each<[FiscalCloud, string, string, string]>([
  ["webkassa", "HTTP_401", "alert", webkassa.keyRefused],
  ["webkassa", "HTTP_500", "warn", webkassa.noAnswer],
  ["webkassa", "WK_CASHBOX_BLOCKED", "alert", webkassa.notReady],
  ["webkassa", "WK_10", "alert", webkassa.notReady],
  ["webkassa", "WK_1", "alert", webkassa.refused],
  ["webkassa", "WK_4", "alert", webkassa.noRights],
  ["webkassa", "WK_2", "alert", "Webkassa refused: WK_2."],
  ["rekassa", "HTTP_401", "warn", rekassa.noAnswer],
  ["rekassa", "WK_4", "alert", "re:Kassa refused: WK_4."],
])("%s failed with %s", (provider, error, tone, text) => {
  expect(fiscalStatus({ provider, connected: true, status: "failed", error }, registerCopy.en[provider])).toEqual({
    tone,
    text,
  });
});

// Without cash_register the joined name is empty, and the title from the copy fills in.
test("a register without a name is called by its provider", () => {
  expect(fiscalStatus({ provider: "rekassa", connected: true, status: "ok" }, rekassa).text).toBe(
    "Connected: re:Kassa.",
  );
});

// The password is two spaces in each row, to show that it goes out untrimmed while the serial and
// the login are trimmed. For rekassa the login is left out of the body, whatever was typed.
test.each<[FiscalCloud, string, string, object | null]>([
  ["rekassa", " AB-12 ", "ignored", { znm: "AB-12", password: "  " }],
  ["rekassa", "AB 12", "", null],
  ["webkassa", "AB-12", " a@b.kz ", { znm: "AB-12", password: "  ", login: "a@b.kz" }],
  ["webkassa", "AB-12", "a@b", null],
])("%s with the serial %j and the login %j", (provider, znm, login, body) => {
  expect(checkCredentials(provider, { znm, login, password: "  " }).body).toEqual(body);
});
