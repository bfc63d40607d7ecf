/**
 * Carries WebAuthn options and results as JSON, with base64url text where the browser API works
 * with binary buffers. A ceremony delivers the options under its id, and the credential made from
 * them returns in one shared envelope whose response differs between registration and sign-in.
 */
export type Base64Url = string; // never with "=" at the end
export type PasskeyTransport = "ble" | "hybrid" | "internal" | "nfc" | "usb";
type Requirement = "discouraged" | "preferred" | "required";
export type PasskeyRef = { id: Base64Url; type?: "public-key"; transports?: PasskeyTransport[] };
export type PasskeyCreationOptions = {
  challenge: Base64Url;
  rp: { id: string; name: string };
  user: { id: Base64Url; name: string; displayName: string };
  /**
   * COSE algorithm numbers: -7 is ES256 and -257 is RS256.
   */
  pubKeyCredParams: { type: "public-key"; alg: number }[]; // -7 and -257
  excludeCredentials?: PasskeyRef[];
  authenticatorSelection?: { residentKey?: Requirement; userVerification?: Requirement };
  timeout?: number;
};
export type PasskeyRequestOptions = {
  challenge: Base64Url;
  rpId: string;
  allowCredentials?: PasskeyRef[];
  userVerification?: Requirement;
  timeout?: number;
};
export type PasskeyCeremony<T> = { ceremony_id: string; public_key: T };
export type PasskeyResult<T> = {
  id: string;
  rawId: Base64Url;
  type: "public-key";
  clientExtensionResults: Record<string, unknown>;
  authenticatorAttachment?: string;
  response: T;
};
export type PasskeyCredential = PasskeyResult<{
  clientDataJSON: Base64Url;
  attestationObject: Base64Url;
  transports: string[];
}>;
export type PasskeyAssertion = PasskeyResult<{
  clientDataJSON: Base64Url;
  authenticatorData: Base64Url;
  signature: Base64Url;
  /**
   * Null when the authenticator returns no user handle.
   */
  userHandle: Base64Url | null;
}>;
