import { createIdempotencyKey } from "../../core/http/requestIdentity";
import { isRefusal } from "../../core/write/outcome";

type Call<A> = (code: string, idempotencyKey: string) => Promise<A>;

/**
 * Sends the codes of one form. After a lost answer the earlier code goes first, under its own key: the backend may have
 * taken it, and would refuse every other, while it still holds what it answered.
 */
export function codeAttempts() {
  let last: { code: string; key: string; lost: boolean } | null = null;

  async function attempt<A>(code: string, key: string, call: Call<A>): Promise<A> {
    try {
      const answer = await call(code, key);
      last = null;
      return answer;
    } catch (failure) {
      last = { code, key, lost: !isRefusal(failure) };
      throw failure;
    }
  }

  return async <A>(code: string, call: Call<A>): Promise<A> => {
    if (last?.lost && last.code !== code) {
      try {
        return await attempt(last.code, last.key, call);
      } catch (failure) {
        if (!isRefusal(failure)) throw failure;
      }
    }
    return attempt(code, last?.code === code ? last.key : createIdempotencyKey(), call);
  };
}
