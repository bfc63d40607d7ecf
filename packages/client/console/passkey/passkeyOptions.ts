/*
 * Turns the backend's options into the publicKey options of the two ceremonies, decoding the
 * challenge, the user id and the credential ids. Malformed text throws a PasskeyError before the
 * device is asked.
 */
import type { PasskeyCreationOptions, PasskeyRef, PasskeyRequestOptions } from "../../core/api/passkeys";
import { fromBase64url } from "./base64url";
import { PasskeyError } from "./PasskeyError";

// The backend writes bytes as base64url; the platform wants the bytes. Everything else passes as it came.

const descriptors = (refs: PasskeyRef[] | undefined) =>
  (Array.isArray(refs) ? refs : []).map(({ id, transports }) => ({
    type: "public-key" as const,
    id: fromBase64url(id),
    ...(transports && { transports }),
  }));

export function creationOptions(options: PasskeyCreationOptions) {
  const { user } = options;
  // Optional chaining lets a missing user fail this check as well, so user.id below can't raise a
  // TypeError.
  if (typeof user?.name !== "string" || typeof user.displayName !== "string") throw new PasskeyError("failed");
  return {
    ...options,
    challenge: fromBase64url(options.challenge),
    user: { id: fromBase64url(user.id), name: user.name, displayName: user.displayName },
    excludeCredentials: descriptors(options.excludeCredentials),
  };
}

export function requestOptions(options: PasskeyRequestOptions) {
  // A list that is missing or not an array becomes an empty one.
  return {
    ...options,
    challenge: fromBase64url(options.challenge),
    allowCredentials: descriptors(options.allowCredentials),
  };
}
