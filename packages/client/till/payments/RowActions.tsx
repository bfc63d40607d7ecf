/*
 * Draws the edit link and the up and down buttons of one row. `busy` disables both, while
 * `readOnly` disables just the edit link. The component keeps no state and hands the chosen step
 * to `onMove`.
 */
import { View } from "react-native";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { EditLink, kit, type OpenForms, UpDown } from "../kit/kit";
import type { Step } from "../kit/tillLists";
import type { OrderedRow } from "./useOrderedList";

type RowActionsProps = {
  c: TillTexts;
  forms: OpenForms;
  /** of the row's form */
  name: string;
  row: OrderedRow;
  /**
   * Counted from 0 in the order shown; together with `count` it tells `UpDown` where the row
   * stands.
   */
  index: number;
  count: number;
  busy: boolean;
  /** each place orders its own list, so the row still moves */
  readOnly: boolean;
  /**
   * Runs when the edit link opens the form; `ListRows` uses it to clear an old problem.
   */
  onEdit: () => void;
  onMove: (step: Step) => void;
};

export function RowActions({ c, forms, name, row, index, count, busy, readOnly, onEdit, onMove }: RowActionsProps) {
  return (
    <>
      <EditLink c={c} forms={forms} name={name} of={row.name} disabled={busy || readOnly} onOpen={onEdit} />
      <View style={kit.actions}>
        <UpDown
          c={c}
          id={row.id}
          spoken={[c.upOf(row.name), c.downOf(row.name)]}
          index={index}
          count={count}
          disabled={busy}
          focus={forms.focus}
          onMove={onMove}
        />
      </View>
    </>
  );
}
