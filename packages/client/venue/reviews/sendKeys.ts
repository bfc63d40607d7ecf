import { idempotencyMemo } from "../../core/write/idempotencyMemo";
import { isRefusal } from "../../core/write/outcome";

export type SendKeys = ReturnType<typeof sendKeys>;

/** The idempotency keys of one reply or complaint. */
export function sendKeys() {
  const memo = idempotencyMemo();
  let inDoubt = false;
  return {
    take: memo.take,
    failed(failure: unknown) {
      // A refusal says nothing about an earlier send that got no answer: its key may be used up.
      inDoubt ||= !isRefusal(failure);
      if (!inDoubt) memo.refused();
    },
    /** One of the sends may have arrived. */
    inDoubt: () => inDoubt,
  };
}
