import { createIdempotencyKey } from "../http/requestIdentity";

export type IdempotencyMemo = { take: (value: string) => string; refused: () => void; done: () => void };

/** Keeps the key of one form: the same value is sent under the same key until it has arrived. */
export function idempotencyMemo(): IdempotencyMemo {
  let kept: { value: string; key: string; refused: boolean } | null = null;
  return {
    take: (value) => {
      const reusable = kept && (kept.refused || kept.value === value);
      kept = { value, key: reusable && kept ? kept.key : createIdempotencyKey(), refused: false };
      return kept.key;
    },
    // The backend keeps no refusal, so the corrected value may come under the same key.
    refused: () => {
      if (kept) kept.refused = true;
    },
    done: () => {
      kept = null;
    },
  };
}
