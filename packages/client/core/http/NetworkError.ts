/** A request that got no answer. It derives from the TypeError of `fetch`, so one test covers both. */
export class NetworkError extends TypeError {
  constructor(cause: unknown) {
    super(cause instanceof Error ? cause.message : String(cause), { cause });
    this.name = "NetworkError";
  }
}
