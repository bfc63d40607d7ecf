/*
 * Holds the rules for a cloud register that need no React: how its status is worded and whether
 * typed credentials can be sent. fiscalStatus sorts a provider's error code into a class and takes
 * the text of that class from the given copy. checkCredentials gives the field errors and the
 * request body from the same tests, so the two can't disagree.
 */
import type { FiscalCloud, TillFiscalCredentials, TillFiscalStatus } from "../../core/api/ownTill/till";
import { joined } from "../../core/format/joined";
import type { RegisterTexts } from "../kit/copy/registerCopy";

/**
 * Anchored at both ends, so a space inside fails: "AB-12" passes and "AB 12" doesn't. Trim before
 * testing.
 */
export const ZNM_PATTERN = /^[A-Za-z0-9_-]{4,32}$/;
export const LOGIN_PATTERN = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

type ErrorClass = "refused" | "keyRefused" | "notReady" | "noRights" | "noAnswer";

/** The first class whose pattern takes the code holds. */
const FISCAL_ERROR_CLASSES: Record<FiscalCloud, [ErrorClass, RegExp][]> = {
  rekassa: [
    ["refused", /^(ACCESS_DENIED|WRONG_PASSWORD|CASH_REGISTER_NOT_FOUND)$/],
    ["keyRefused", /^API_KEY_NOT_FOUND$/],
    ["noAnswer", /^(register_(unknown|error)|(UNKNOWN|UNEXPECTED)_ERROR|HTTP_.*)$/],
    ["noAnswer", /^(SERVICE_TEMPORARILY_UNAVAILABLE|CASH_REGISTER_ATTEMPT_LIMIT_EXCEEDED)$/],
  ],
  webkassa: [
    ["refused", /^WK_(1|5|6)$/],
    ["keyRefused", /^HTTP_(401|403)$/],
    ["notReady", /^WK_(CASHBOX_.*|7|10|18)$/],
    ["noRights", /^WK_4$/],
    ["noAnswer", /^(register_(unknown|error)|WK_(M1|505)|HTTP_.*)$/],
  ],
};

type StatusLine = { tone: "muted" | "warn" | "alert"; text: string };

/**
 * The cases narrow in order: not connected, then ok, then anything but failed. The error code is
 * looked at only after these.
 */
export function fiscalStatus(register: TillFiscalStatus, t: RegisterTexts): StatusLine {
  const { provider, connected, status, cash_register } = register;
  if (!connected) return { tone: "muted", text: t.off };
  if (status === "ok") {
    const name = joined([cash_register?.name, cash_register?.model], ", ");
    return { tone: "muted", text: t.ok(name || t.title) };
  }
  if (status !== "failed") return { tone: "warn", text: t.unchecked };
  const code = register.error ?? "";
  // Order decides where patterns overlap. For webkassa, HTTP_401 fits both keyRefused and the wide
  // HTTP_ pattern of noAnswer; keyRefused stands earlier and wins. For rekassa the same code is
  // noAnswer.
  const kind = FISCAL_ERROR_CLASSES[provider]?.find(([, pattern]) => pattern.test(code))?.[0];
  // A missing answer is a warning; every other failure, known or not, is an alert. A code without
  // a class, such as WK_2, is shown itself, and an empty one becomes a dash.
  return { tone: kind === "noAnswer" ? "warn" : "alert", text: (kind && t[kind]) ?? t.failed(code || "—") };
}

export type TypedCredentials = Required<TillFiscalCredentials>;

export function checkCredentials(provider: FiscalCloud, typed: TypedCredentials) {
  // The password is not trimmed, since spaces may belong to it. Two spaces count as a password of
  // length 2.
  const [znm, login, password] = [typed.znm.trim(), typed.login.trim(), typed.password];
  const znmOk = ZNM_PATTERN.test(znm);
  const loginOk = provider === "rekassa" || (login.length <= 254 && LOGIN_PATTERN.test(login));
  const complete = znmOk && loginOk && password.length >= 1 && password.length <= 128;
  const body: TillFiscalCredentials = provider === "rekassa" ? { znm, password } : { znm, password, login };
  // An empty field isn't flagged as invalid, yet it still keeps the body null.
  return { znmInvalid: znm !== "" && !znmOk, loginInvalid: login !== "" && !loginOk, body: complete ? body : null };
}
