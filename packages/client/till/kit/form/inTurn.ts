/** Sends each after the answer to the one before; the first failure stops the rest. */
export async function inTurn<T, A>(items: readonly T[], send: (item: T) => Promise<A>): Promise<A[]> {
  const answers: A[] = [];
  for (const item of items) answers.push(await send(item));
  return answers;
}
