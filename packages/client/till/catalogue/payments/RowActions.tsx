/*
 * Draws the edit link of a row and the two links that move it up or down its list. The parent does
 * the work through `onEdit` and `onMove`; this code only decides what can be pressed and registers
 * the focus targets. `busy` stops all three links, `readOnly` only the editing.
 */
import { View } from "react-native";
import type { TillTexts } from "../../core/copy/tillSetupCopy";
import { kit, LinkAction, type OpenForms, OpenLink } from "../../core/kit";
import type { Step } from "./orderedRows";
import { moveTarget, type OrderedRow } from "./useOrderedList";

type RowActionsProps = {
  c: TillTexts;
  forms: OpenForms;
  /** of the row's form */
  name: string;
  row: OrderedRow;
  /**
   * Counts from zero: of 3 rows, 0 can't go up and 2 can't go down. A single row can do neither.
   */
  index: number;
  count: number;
  busy: boolean;
  /** each place orders its own list, so the row still moves */
  readOnly: boolean;
  onEdit: () => void;
  /**
   * -1 moves the row up and 1 down; `moveTarget` takes the same numbers, so the focus can find the
   * link again after a move.
   */
  onMove: (step: Step) => void;
};

export function RowActions({ c, forms, name, row, index, count, busy, readOnly, onEdit, onMove }: RowActionsProps) {
  return (
    <>
      <OpenLink
        forms={forms}
        name={name}
        icon="pencil-outline"
        label={c.edit}
        accessibilityLabel={c.editOf(row.name)}
        disabled={busy || readOnly}
        onOpen={onEdit}
      />
      <View style={kit.actions}>
        <LinkAction
          ref={forms.focus.ref(moveTarget(row.id, -1))}
          icon="chevron-up"
          label={c.up}
          accessibilityLabel={c.upOf(row.name)}
          disabled={busy || index === 0}
          onPress={() => onMove(-1)}
        />
        <LinkAction
          ref={forms.focus.ref(moveTarget(row.id, 1))}
          icon="chevron-down"
          label={c.down}
          accessibilityLabel={c.downOf(row.name)}
          disabled={busy || index === count - 1}
          onPress={() => onMove(1)}
        />
      </View>
    </>
  );
}
