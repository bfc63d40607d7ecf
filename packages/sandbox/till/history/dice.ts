/**
 * Turns a text into a repeatable row of numbers from 0 up to, but not including, 1. Each throw
 * advances one shared state, so adding or moving a throw changes those after it.
 */
export type Dice = ReturnType<typeof dice>;

/** Throws that are the same for the same seed. */
export function dice(seed: string) {
  let state = [...seed].reduce((hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 16_777_619), 2_166_136_261);
  const next = () => {
    state = (Math.imul(state, 1_664_525) + 1_013_904_223) | 0;
    return (Math.imul(state ^ (state >>> 15), 2_246_822_519) >>> 0) / 2 ** 32;
  };
  function pick<T>(choices: readonly T[], weight: (choice: T) => number = () => 1): T {
    // With weights 1 and 3, a throw of 0.5 starts at 2, falls to 1 and then to -2, which picks the
    // second choice.
    let left = next() * choices.reduce((total, choice) => total + weight(choice), 0);
    for (const choice of choices) {
      left -= weight(choice);
      if (left < 0) return choice;
    }
    throw new Error("Nothing to pick from.");
  }
  return {
    pick,
    chance: (share: number) => next() < share,
    /** Both ends included. */
    between: (least: number, most: number) => least + Math.floor(next() * (most - least + 1)),
  };
}
