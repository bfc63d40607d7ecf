/*
 * Draws the links that move one row of an ordered list up or down, and works out which of them
 * should hold the focus afterwards. Both sides name a link through `linkOf`, by row id and
 * direction and not by position, so the name still fits once the row has moved.
 */
import { TextButton } from "../../../ui/buttons/TextButton";
import type { TillTexts } from "../copy/tillSetupCopy";
import type { Step } from "../tillLists";
import type { FocusLater } from "./focus";

const linkOf = (id: string, step: Step) => `${step < 0 ? "up" : "down"}:${id}`;

/** Where the focus goes after a move from `index`: at the list's end the pressed link is disabled. */
export function linkAfterMove(id: string, index: number, step: Step, count: number): string {
  const place = index + step;
  // In a list of 3, moving up from index 1 lands on 0, where “up” is disabled, so the focus goes
  // to “down”. Moving down from 0 lands on 1 and stays on “down”.
  return linkOf(id, place === 0 ? 1 : place === count - 1 ? -1 : step);
}

type UpDownProps = {
  c: TillTexts;
  id: string;
  spoken: [up: string, down: string];
  index: number;
  count: number;
  disabled: boolean;
  focus: FocusLater;
  onMove: (step: Step) => void;
};

export function UpDown({ c, id, spoken: [up, down], index, count, disabled, focus, onMove }: UpDownProps) {
  return (
    <>
      <TextButton
        ref={focus.ref(linkOf(id, -1))}
        icon="chevron-up"
        label={c.up}
        accessibilityLabel={up}
        disabled={disabled || index === 0}
        onPress={() => onMove(-1)}
      />
      <TextButton
        ref={focus.ref(linkOf(id, 1))}
        icon="chevron-down"
        label={c.down}
        accessibilityLabel={down}
        disabled={disabled || index === count - 1}
        onPress={() => onMove(1)}
      />
    </>
  );
}
