// Ceremony, challenge and credential ids are checked here; signatures are not.

import { randomUUID } from "node:crypto";
import type { PasskeyCeremony, PasskeyCreationOptions, PasskeyRequestOptions } from "../../client/core/api/passkeys";
import { secret } from "../account/sessions";
import { MINUTE } from "../almaty";
import type { SignedInCall } from "../area";
import { instant } from "../instant";
import { type ReadBy, record, text } from "../read";
import type { Passkey } from "./record";

/**
 * Serves both as the deadline kept in the World and as the timeout told to the browser, so the two
 * agree.
 */
const CEREMONY_MS = 5 * MINUTE;
const RELYING_PARTY = "localhost";

/**
 * Of the device's answer only the credential id and the client data are read.
 */
export const readResult = record({ id: text(2000, 1), response: record({ clientDataJSON: text(4000) }) });
type Result = ReadBy<typeof readResult>;

/**
 * The array is new but the keys in it are the stored ones, which is why answeringKey can write to
 * what it finds here.
 */
export const keysOf = ({ world, account }: SignedInCall): Passkey[] =>
  world.console.keys.filter(({ account_id }) => account_id === account.id);

const credentialsOf = (call: SignedInCall) =>
  keysOf(call).map(({ credential_id }) => ({ id: credential_id, type: "public-key" as const }));

/**
 * Remembers whose ceremony it is and what for, so takeCeremony can compare both. Each call adds
 * its own entry, so an account may have several ceremonies open at once.
 */
function begin({ world, account }: SignedInCall, purpose: string) {
  const [ceremony_id, challenge] = [randomUUID(), secret()];
  world.console.ceremonies.set(ceremony_id, {
    account_id: account.id,
    purpose,
    challenge,
    ends: world.clock() + CEREMONY_MS,
  });
  return { ceremony_id, challenge };
}

/**
 * The account's present keys go along as excluded, so that a device holding one of them does not
 * make a second. Purpose "creation" is what the answer must be taken with.
 */
export function startCreation(call: SignedInCall): PasskeyCeremony<PasskeyCreationOptions> {
  const { id, email, name } = call.account;
  const { ceremony_id, challenge } = begin(call, "creation");
  return {
    ceremony_id,
    public_key: {
      challenge,
      rp: { id: RELYING_PARTY, name: "Tavo" },
      user: { id: Buffer.from(id).toString("base64url"), name: email, displayName: name },
      pubKeyCredParams: [-7, -257].map((alg) => ({ type: "public-key", alg })),
      excludeCredentials: credentialsOf(call),
      authenticatorSelection: { residentKey: "preferred", userVerification: "required" },
      timeout: CEREMONY_MS,
    },
  };
}

/**
 * The purpose is the caller's own string, and the answer is accepted only if takeCeremony is given
 * exactly the same one.
 */
export function startRequest(call: SignedInCall, purpose: string): PasskeyCeremony<PasskeyRequestOptions> {
  const { ceremony_id, challenge } = begin(call, purpose);
  return {
    ceremony_id,
    public_key: {
      challenge,
      rpId: RELYING_PARTY,
      allowCredentials: credentialsOf(call),
      userVerification: "required",
      timeout: CEREMONY_MS,
    },
  };
}

/** Spends the ceremony, and tells whether it was begun by this account, for this purpose, and answered in time. */
export function takeCeremony(
  { world, account }: SignedInCall,
  id: string,
  purpose: string,
  { response }: Result,
): boolean {
  const ceremony = world.console.ceremonies.get(id);
  // Deleted before any check, so a wrong or late answer uses the ceremony up as well, and a new
  // one has to be begun.
  world.console.ceremonies.delete(id);
  // An unknown id fails at the first comparison. An answer arriving exactly five minutes after the
  // start is late. The quotes around the challenge make it match as a whole JSON string, not as
  // part of a longer one.
  return (
    ceremony?.account_id === account.id &&
    ceremony.purpose === purpose &&
    ceremony.ends > world.clock() &&
    Buffer.from(response.clientDataJSON, "base64url").toString().includes(`"${ceremony.challenge}"`)
  );
}

/** The account's key that has answered the ceremony, if one has. */
export function answeringKey(call: SignedInCall, id: string, purpose: string, assertion: Result): Passkey | undefined {
  // The ceremony is spent first, so it is gone even if no key matches.
  if (!takeCeremony(call, id, purpose, assertion)) return undefined;
  // Only the account's own keys are searched; another credential id gives undefined, and no time
  // of use is noted.
  const key = keysOf(call).find(({ credential_id }) => credential_id === assertion.id);
  if (key) key.last_used_at = instant(call.world.clock());
  return key;
}
