/*
 * Lays out the floor editor: a card for each zone, a link that adds one, and beside them the
 * tables that stand in no zone and the save row. The cards share one draft, held by
 * useFloorEditor. A press makes a new draft with a function of floorDraft and hands it to `edit`
 * together with the name of the element that takes the focus next. Nothing is sent until the save
 * row submits the draft as a whole.
 */
import type { TillFloor } from "../../core/api/ownTill/till";
import type { RestaurantTable } from "../../core/api/tables";
import type { EditingTabProps } from "../kit/context";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import {
  Card,
  Columns,
  FieldNote,
  LinkAction,
  ListItem,
  Note,
  SubmitRow,
  useDirtyFlags,
  useDirtyMark,
} from "../kit/kit";
import { addZone, floorPayload, floorProblem, offPlan, placeTable } from "./floorDraft";
import { type FloorEditor, useFloorEditor } from "./useFloorEditor";
import { ZoneCard } from "./ZoneCard";

type FloorPlanProps = EditingTabProps & {
  plan: TillFloor;
  tables: RestaurantTable[];
  /** the plan's version may be about to change */
  rereading: boolean;
};

export function FloorPlan({ ctx, report, plan, tables, rereading }: FloorPlanProps) {
  const { c } = ctx;
  const t = c.floor;
  const editor = useFloorEditor(ctx, plan, tables);
  const { draft, changed, save, focus, edit } = editor;
  useDirtyMark(useDirtyFlags(report), "floor", changed);
  const problem = floorProblem(draft);
  // addZone returns the key along with the draft, because the new card's title takes the focus
  // under the name `zone:` plus that key.
  const add = () => {
    const added = addZone(draft);
    edit(added.draft, `zone:${added.key}`);
  };

  // A plan of version 0 can be saved without a change. Saving waits while the plan is read again,
  // since a body built now could carry an outdated version.
  const aside = (
    <>
      <OffPlan c={c} editor={editor} tables={offPlan(draft, tables)} />
      <Card>
        <FieldNote problem={problem && (problem === "tooMany" ? t.tooMany : t.nameEach)} />
        <SubmitRow
          c={c}
          write={save}
          ready={!problem && (changed || draft.version === 0) && !rereading}
          label={t.save}
          saved={t.saved}
          onSubmit={() => save.submit(() => (problem ? null : floorPayload(draft)))}
          onRefresh={editor.refresh}
          cancelHeld
        />
      </Card>
    </>
  );
  return (
    <Columns wide={ctx.wide} aside={aside}>
      {draft.zones.map((zone, index) => (
        <ZoneCard key={zone.key} c={c} editor={editor} zone={zone} index={index} tables={tables} />
      ))}
      <LinkAction ref={focus.ref("addZone")} label={t.addZone} icon="plus" disabled={save.locked} onPress={add} />
    </Columns>
  );
}

function OffPlan({ c, editor, tables }: { c: TillTexts; editor: FloorEditor; tables: RestaurantTable[] }) {
  const t = c.floor;
  const { draft, save, focus, edit, expand } = editor;
  if (tables.length === 0) return null;
  // The table goes to the end of the last zone, or into a first zone with the default name if
  // there is none. Its item here disappears with the pressed link, so the focus follows the table
  // to its new row, which opens to offer the moves to other zones.
  const place = (id: string) => {
    edit(placeTable(draft, id, t.defaultZone), `table:${id}`);
    expand(id);
  };
  return (
    <Card title={t.offPlan}>
      <Note>{t.offPlanNote}</Note>
      {tables.map(({ id, name, capacity }) => (
        <ListItem
          key={id}
          title={name}
          lines={[t.seats(capacity)]}
          actions={
            <LinkAction
              ref={focus.ref(`off:${id}`)}
              label={t.place}
              accessibilityLabel={t.placeOf(name)}
              icon="plus"
              disabled={save.locked}
              onPress={() => place(id)}
            />
          }
        />
      ))}
    </Card>
  );
}
