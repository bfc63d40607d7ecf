/*
 * Follows one memo through repeated, refused and delivered values.
 */
import { idempotencyMemo } from "./idempotencyMemo";

test("a value keeps its key until it has arrived", () => {
  const memo = idempotencyMemo();
  const first = memo.take("a");
  expect(memo.take("a")).toBe(first);
  const second = memo.take("b");
  expect(second).not.toBe(first);
  memo.refused();
  expect(memo.take("b, corrected")).toBe(second);
  // The take before cleared the refusal, so one refusal lets only one changed value keep the key.
  expect(memo.take("b, changed again")).not.toBe(second);
  const last = memo.take("c");
  memo.done();
  expect(memo.take("c")).not.toBe(last);
});
