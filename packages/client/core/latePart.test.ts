/*
 * The first load fails. Two asks make one call, the waiting subscriber brings about the retry
 * after 10 s, and the last ask finds the part there, so load ran twice.
 */
import { latePart } from "./latePart";

test("a part that did not arrive is fetched again while somebody waits, and once for all", async () => {
  jest.useFakeTimers();
  const load = jest.fn(async () => "part").mockRejectedValueOnce(new Error("offline"));
  const part = latePart(load);
  const changed = jest.fn();
  part.subscribe(changed);
  part.ask();
  part.ask();
  await jest.advanceTimersByTimeAsync(0);
  expect(part.current()).toBeNull();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(part.current()).toBe("part");
  expect(changed).toHaveBeenCalledTimes(1);
  part.ask();
  expect(load).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
