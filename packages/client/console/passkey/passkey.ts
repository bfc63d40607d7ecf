/*
 * Reports passkeys as unsupported and rejects both ceremonies with the "unsupported" reason,
 * keeping the same exports and signatures as passkey.web.ts.
 */
import type {
  PasskeyAssertion,
  PasskeyCreationOptions,
  PasskeyCredential,
  PasskeyRequestOptions,
} from "../../core/api/passkeys";
import { PasskeyError } from "./PasskeyError";

export const passkeysSupported = (): boolean => false;

export const createPasskey = (_options: PasskeyCreationOptions): Promise<PasskeyCredential> =>
  Promise.reject(new PasskeyError("unsupported"));

export const getPasskey = (_options: PasskeyRequestOptions): Promise<PasskeyAssertion> =>
  Promise.reject(new PasskeyError("unsupported"));
