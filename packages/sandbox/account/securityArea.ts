/*
 * Answers the security calls of a signed-in account: its overview, the password change and
 * two-step sign-in. Two-step sign-in goes from off, through a stored setup secret, to on once a
 * code confirms it; disabling clears the secret and the backup codes again. Handlers that take a
 * code first refuse a call that doesn't fit the current state with 409, and only then a wrong code
 * with 422.
 */
import type { SecurityView, TwoFactorSetup } from "../../client/core/api/security";
import type { RenewedSession } from "../../client/core/api/session";
import { type Area, keyed, type SignedInCall, signedIn } from "../area";
import { Refusal } from "../Refusal";
import { record, text } from "../read";
import type { Account } from "../world";
import { checkNewPassword } from "./passwords";
import { isAppCode, newSetupSecret, renewBackupCodes, takeCode } from "./secondStep";
import {
  appSessionBody,
  endSessionsOf,
  startAppSession,
  startWebSession,
  webSessionBody,
  withCookie,
} from "./sessions";

const readPasswordChange = record({ current_password: text(), new_password: text() });
const readCode = record({ code: text() });

const view = ({ two_factor }: Account): SecurityView => ({
  two_factor: two_factor.on ? "on" : "off",
  backup_codes_left: two_factor.backup_codes.length,
});

function changePassword({ world, account, session, body }: SignedInCall) {
  const { current_password, new_password } = readPasswordChange(body);
  if (account.password !== current_password) {
    throw new Refusal(422, "CURRENT_PASSWORD_INVALID", "The current password is wrong.");
  }
  checkNewPassword(new_password, "new_password");
  account.password = new_password;
  // Ends every session of the account, the caller's own included. The replacement must be started
  // after this, or it would be removed with the others.
  endSessionsOf(world, account.id);
  if (session.kind === "app") {
    return { app: appSessionBody(world, startAppSession(world, account)) } satisfies RenewedSession;
  }
  // The web caller stays in the same portal, but its cookie and CSRF token are both new: the
  // cookie travels in the header, the token in the body.
  const renewed = startWebSession(world, account, session.portal);
  return withCookie(renewed, { web: webSessionBody(world, renewed) } satisfies RenewedSession);
}

/**
 * `fits` is the handler's own precondition, while the message only tells the present state.
 * Confirming before any setup therefore answers "Two-step sign-in is off."
 */
function checkState({ two_factor }: Account, fits: boolean) {
  if (!fits) throw new Refusal(409, "TWO_FACTOR_STATE", `Two-step sign-in is ${two_factor.on ? "on" : "off"}.`);
}

function checkCode(valid: boolean) {
  if (!valid) throw new Refusal(422, "TWO_FACTOR_CODE_INVALID", "Wrong code.");
}

function setUp({ account }: SignedInCall): TwoFactorSetup {
  checkState(account, !account.two_factor.on);
  const secret = newSetupSecret();
  // Two-step sign-in stays off until `confirm`. Another setup call before that replaces the
  // secret.
  account.two_factor.setup = secret;
  const label = encodeURIComponent(`Tavo Vorodaze:${account.email}`);
  return { secret, otpauth_uri: `otpauth://totp/${label}?secret=${secret}&issuer=Tavo%20Vorodaze` };
}

function confirm({ account, body }: SignedInCall) {
  const { code } = readCode(body);
  checkState(account, !account.two_factor.on && account.two_factor.setup !== null);
  checkCode(isAppCode(code));
  // With `setup` back to null and `on` true, a second confirmation fails the state check instead
  // of issuing codes again.
  Object.assign(account.two_factor, { on: true, setup: null });
  return { codes: renewBackupCodes(account) };
}

function renew({ account, body }: SignedInCall) {
  const { code } = readCode(body);
  checkState(account, account.two_factor.on);
  // A backup code doesn't count here, unlike in `disable`. The codes issued next replace the whole
  // list, so earlier ones stop working.
  checkCode(isAppCode(code));
  return { codes: renewBackupCodes(account) };
}

function disable({ account, body }: SignedInCall) {
  const { code } = readCode(body);
  checkState(account, account.two_factor.on);
  // A backup code is used up by this check, which no longer matters once the next line empties the
  // list.
  checkCode(takeCode(account, code));
  account.two_factor = { on: false, setup: null, backup_codes: [] };
  return view(account);
}

export const securityArea: Area = {
  routes: [
    signedIn("GET", "/api/v1/b2b/security", null, ({ account }) => view(account)),
    signedIn("POST", "/api/v1/b2b/security/password", null, changePassword),
    signedIn("POST", "/api/v1/b2b/security/two-factor/setup", null, setUp),
    keyed(signedIn("POST", "/api/v1/b2b/security/two-factor/confirm", null, confirm)),
    keyed(signedIn("POST", "/api/v1/b2b/security/two-factor/backup-codes", null, renew)),
    signedIn("POST", "/api/v1/b2b/security/two-factor/disable", null, disable),
  ],
  acts: {},
};
