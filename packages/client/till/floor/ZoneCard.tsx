/*
 * Draws one zone of the floor plan with its name field and table rows, and turns presses into
 * edits. It keeps no state of its own: the draft, the open row, the save lock and the focus
 * targets live in the editor. A press computes a new draft and passes it to `edit`, usually with
 * the name of the element to focus, since the pressed one may move or vanish. Those names must
 * match the refs set here and in the floor plan around it. While a save is locked the edits are
 * disabled, but rows still open and close.
 */
import { StyleSheet, Text, View } from "react-native";
import type { RestaurantTable } from "../../core/api/tables";
import { accessibleState } from "../../ui/a11y";
import { AppIcon } from "../../ui/icons/AppIcon";
import { colors, radii, spacing } from "../../ui/tokens";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { Card, Focusable, kit, LinkAction, linkAfterMove, Note, TextField, UpDown } from "../kit/kit";
import { NAME_LENGTH } from "../kit/tillFormats";
import type { Step } from "../kit/tillLists";
import { type DraftZone, deleteZone, moveTable, moveZone, removeTable, renameZone, transferTable } from "./floorDraft";
import type { FloorEditor } from "./useFloorEditor";

type ZoneProps = { c: TillTexts; editor: FloorEditor; zone: DraftZone };

const shownName = (c: TillTexts, zone: DraftZone) => zone.name.trim() || c.floor.unnamedZone;

export function ZoneCard({ c, editor, zone, index, tables }: ZoneProps & { index: number; tables: RestaurantTable[] }) {
  const t = c.floor;
  const { draft, save, focus, edit } = editor;
  const { key } = zone;
  const name = shownName(c, zone);
  // Deleting is offered for an empty zone only, the same rule that deleteZone keeps. The card goes
  // with its links, so the focus passes to the link that adds a zone.
  const links = (
    <View style={[kit.actions, styles.shrinks]}>
      <UpDown
        c={c}
        id={key}
        focus={focus}
        spoken={[t.zoneUpOf(name), t.zoneDownOf(name)]}
        index={index}
        count={draft.zones.length}
        disabled={save.locked}
        onMove={(step) => edit(moveZone(draft, key, step), linkAfterMove(key, index, step, draft.zones.length))}
      />
      {zone.tables.length === 0 ? (
        <LinkAction
          danger
          icon="delete"
          label={t.deleteZone}
          accessibilityLabel={t.deleteZoneOf(name)}
          disabled={save.locked}
          onPress={() => edit(deleteZone(draft, key), "addZone")}
        />
      ) : null}
    </View>
  );
  // Typing passes no focus target, so the field isn't left after a letter. The spoken label
  // carries the zone's number, which tells unnamed zones apart. Rows follow the order of ids in
  // the zone, and an id without a table in the list gets no row.
  return (
    <Card title={name} titleRef={focus.ref(`zone:${key}`)} action={links}>
      <TextField
        label={t.zoneName}
        accessibilityLabel={`${t.zoneName} ${index + 1}`}
        value={zone.name}
        onChangeText={(typed) => edit(renameZone(draft, key, typed))}
        maxLength={NAME_LENGTH}
        editable={!save.locked}
      />
      {zone.tables.length === 0 ? (
        <Note>{t.zoneEmpty}</Note>
      ) : (
        <View>
          {zone.tables
            .flatMap((id) => tables.find((table) => table.id === id) ?? [])
            .map((table) => (
              <TableRow key={table.id} c={c} editor={editor} zone={zone} table={table} />
            ))}
        </View>
      )}
    </Card>
  );
}

function TableRow({ c, editor, zone, table: { id, name, capacity } }: ZoneProps & { table: RestaurantTable }) {
  const t = c.floor;
  const { draft, save, focus, edit, expand } = editor;
  // The editor remembers one expanded id, so opening this row closes any other, in whichever zone
  // it is.
  const open = editor.expanded === id;
  const index = zone.tables.indexOf(id);
  const count = zone.tables.length;
  // linkAfterMove is given the position and count from before the move, as the new draft isn't
  // rendered yet.
  const move = (step: Step) => edit(moveTable(draft, id, step), linkAfterMove(id, index, step, count));
  // The row disappears, so the focus goes to the link that can place the table again, in the card
  // of tables off the plan. The expanded id is cleared because it would point to a row that is
  // gone.
  const takeOff = () => {
    edit(removeTable(draft, id), `off:${id}`);
    expand(null);
  };
  // An open row has one link for each other zone: with three zones, that makes two. A move to
  // another zone puts the table at its end and leaves the expanded id alone, so the row is still
  // open there and takes the focus.
  return (
    <View style={[styles.table, open && styles.open]}>
      <Focusable
        ref={focus.ref(`table:${id}`)}
        ring="keyboard"
        accessibilityRole="button"
        accessibilityLabel={`${name} · ${t.seats(capacity)}`}
        {...accessibleState({ expanded: open })}
        onPress={() => expand(open ? null : id)}
        style={styles.row}
      >
        <Text style={[kit.itemTitle, styles.name]}>{name}</Text>
        <Text style={kit.itemMeta}>{t.seats(capacity)}</Text>
        <AppIcon name={open ? "chevron-down" : "chevron-right"} size={20} color={colors.muted} />
      </Focusable>
      {open ? (
        <View style={[kit.actions, styles.links]}>
          <UpDown
            c={c}
            id={id}
            focus={focus}
            spoken={[c.upOf(name), c.downOf(name)]}
            index={index}
            count={count}
            disabled={save.locked}
            onMove={move}
          />
          {draft.zones
            .filter(({ key }) => key !== zone.key)
            .map((other) => (
              <LinkAction
                key={other.key}
                icon="arrow-right"
                label={t.moveTo(shownName(c, other))}
                accessibilityLabel={t.moveToOf(name, shownName(c, other))}
                disabled={save.locked}
                onPress={() => edit(transferTable(draft, id, other.key), `table:${id}`)}
                style={styles.shrinks}
              />
            ))}
          <LinkAction
            danger
            icon="close"
            label={t.remove}
            accessibilityLabel={t.removeOf(name)}
            disabled={save.locked}
            onPress={takeOff}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The border of 2 and the padding of `spacing.sm - 2` add up to `spacing.sm`, which the negative
 * margin takes back. The text thus lines up with the card's content while the tint of an open row
 * reaches further out.
 */
const styles = StyleSheet.create({
  table: { marginHorizontal: -spacing.sm, borderRadius: radii.control },
  open: { backgroundColor: colors.accentPale },
  row: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.sm,
    paddingHorizontal: spacing.sm - 2,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  name: { flexGrow: 1 },
  links: { paddingHorizontal: spacing.sm, paddingBottom: spacing.xs, rowGap: 0 },
  shrinks: { flexShrink: 1 },
});
