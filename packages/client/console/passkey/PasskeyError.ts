export type PasskeyReason = "unsupported" | "cancelled" | "exists" | "address" | "failed";

/** The device's step of a ceremony failed; the backend has not been asked yet, so the ceremony is still good. */
export class PasskeyError extends Error {
  readonly reason: PasskeyReason;

  constructor(reason: PasskeyReason) {
    super(`Passkey ceremony failed: ${reason}`);
    this.name = "PasskeyError";
    this.reason = reason;
  }
}

const REASONS = new Map<unknown, PasskeyReason>([
  ["NotAllowedError", "cancelled"],
  ["AbortError", "cancelled"],
  ["InvalidStateError", "exists"],
  ["SecurityError", "address"],
  ["NotSupportedError", "unsupported"],
]);

export function toPasskeyError(failure: unknown): PasskeyError {
  if (failure instanceof PasskeyError) return failure;
  const name = typeof failure === "object" && failure !== null && "name" in failure ? failure.name : null;
  return new PasskeyError(REASONS.get(name) ?? "failed");
}
