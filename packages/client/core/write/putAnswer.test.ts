/*
 * Checks that putAnswer cancels a running read before it writes to the cache.
 */
import { QueryClient } from "@tanstack/react-query";
import { putAnswer } from "./putAnswer";

test("an older read that ends later does not undo the answer of a write", async () => {
  const client = new QueryClient();
  const key = ["booking"];
  let answerRead = (_: string) => {};
  const read = client.fetchQuery({
    queryKey: key,
    queryFn: () =>
      new Promise<string>((resolve) => {
        answerRead = resolve;
      }),
  });
  // Cancelling rejects the read; caught here, it can't fail the test as an unhandled rejection.
  const settled = read.catch(() => undefined);
  await putAnswer(client, key, "confirmed");
  answerRead("pending");
  await settled;
  expect(client.getQueryData(key)).toBe("confirmed");
  client.clear();
});
