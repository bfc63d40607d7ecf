/*
 * Runs the browser's WebAuthn ceremonies and shapes their results for the backend. Creating and
 * getting a passkey share one path, ceremony, and differ in the function that asks the device and
 * the one that reads its response. Options are decoded to bytes on the way in, binary results
 * become base64url on the way out, and failures leave as a PasskeyError.
 */
import type {
  PasskeyAssertion,
  PasskeyCreationOptions,
  PasskeyCredential,
  PasskeyRequestOptions,
  PasskeyResult,
} from "../../core/api/passkeys";
import { toBase64url } from "./base64url";
import { PasskeyError, toPasskeyError } from "./PasskeyError";
import { creationOptions, requestOptions } from "./passkeyOptions";

/**
 * typeof on an undeclared global gives "undefined" instead of throwing, so this can be called in a
 * browser without WebAuthn.
 */
export const passkeysSupported = (): boolean =>
  typeof PublicKeyCredential !== "undefined" &&
  typeof navigator.credentials?.create === "function" &&
  typeof navigator.credentials.get === "function";

export const createPasskey = (options: PasskeyCreationOptions): Promise<PasskeyCredential> =>
  ceremony(
    () => navigator.credentials.create({ publicKey: creationOptions(options) }),
    (response) => {
      if (!(response instanceof AuthenticatorAttestationResponse)) throw new PasskeyError("failed");
      return {
        clientDataJSON: toBase64url(response.clientDataJSON),
        attestationObject: toBase64url(response.attestationObject),
        transports: response.getTransports?.() ?? [],
      };
    },
  );

export const getPasskey = (options: PasskeyRequestOptions): Promise<PasskeyAssertion> =>
  ceremony(
    () => navigator.credentials.get({ publicKey: requestOptions(options) }),
    (response) => {
      if (!(response instanceof AuthenticatorAssertionResponse)) throw new PasskeyError("failed");
      // A missing user handle stays null, so it can't be confused with an encoded value.
      return {
        clientDataJSON: toBase64url(response.clientDataJSON),
        authenticatorData: toBase64url(response.authenticatorData),
        signature: toBase64url(response.signature),
        userHandle: response.userHandle ? toBase64url(response.userHandle) : null,
      };
    },
  );

/**
 * The options are built inside ask, so a malformed challenge is caught by the same try as a
 * refusal from the device.
 */
async function ceremony<T>(
  ask: () => Promise<Credential | null>,
  read: (response: AuthenticatorResponse) => T,
): Promise<PasskeyResult<T>> {
  if (!passkeysSupported()) throw new PasskeyError("unsupported");
  try {
    const credential = await ask();
    // A null credential fails the instanceof test too, so it needs no check of its own.
    if (!(credential instanceof PublicKeyCredential) || credential.type !== "public-key")
      throw new PasskeyError("failed");
    const { id, rawId, authenticatorAttachment, response } = credential;
    return {
      id,
      rawId: toBase64url(rawId),
      type: "public-key",
      clientExtensionResults: { ...credential.getClientExtensionResults() },
      ...(authenticatorAttachment && { authenticatorAttachment }),
      response: read(response),
    };
  } catch (failure) {
    // A PasskeyError thrown above keeps its reason; other failures are mapped by their name.
    throw toPasskeyError(failure);
  }
}
