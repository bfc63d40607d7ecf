/*
 * Edits the till settings of one dish: station, course, cooking minutes, add-on groups, and its
 * price and combo contents where `checkDish` shows them. `useRecordForm` holds the draft, and a
 * control changes it by passing `change` its own field. `checkDish` derives from that draft the
 * fields to send, whether anything changed and whether the form is ready. A save sends those
 * fields with the version they were based on, and closes the form with those of its neighbours.
 */
import { useQueryClient } from "@tanstack/react-query";
import { View } from "react-native";
import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import { readAgain } from "../../core/write/useWrite";
import { useRecordForm } from "../kit/form/useRecordForm";
import { Chip, FieldNote, Group, kit, LoadState, Note, OpenForm, TextField } from "../kit/kit";
import { menuQuery, saveDish, useMenuRenewal, withDish } from "../kit/reads/useMenu";
import { shownBy } from "../kit/useTillRead";
import { ComboBlock } from "./combos/ComboBlock";
import { checkDish, type DishDraft, dishDraft } from "./dishDraft";
import type { DishListProps } from "./dishList";
import { GroupChips } from "./GroupChips";
import { PlacePrice } from "./prices/PlacePrice";
import { StationChoice } from "./StationChoice";

/**
 * Null is the choice of no course. The chips tell it from the numbers by truthiness, so a course 0
 * in this list would be labelled as no course.
 */
const COURSES = [null, 1, 2, 3, 4, 5] as const;

type DishFormProps = DishListProps & {
  name: string;
  item: TillMenuItem;
  /** the forms of the dishes around it: a save may take the dish out of the shown ones */
  neighbours: string[];
};

/**
 * `menu`, `stations` and `groups` are handed down by the list, so opening a form starts no read of
 * its own here for stations or groups.
 */
export function DishForm({ ctx, forms, name, item, neighbours, menu, stations, groups }: DishFormProps) {
  const { c } = ctx;
  const t = c.menu;
  const client = useQueryClient();
  const renew = useMenuRenewal(ctx);
  // `locked` is passed to every control below, so the draft can't be edited in one place while
  // another is held.
  const { draft, change, locked, submit } = useRecordForm({
    list: menuQuery(ctx),
    // The dish is looked up by id, since a renewed menu holds new objects and may hold them in
    // another order.
    find: ({ items }) => items.find(({ item_id }) => item_id === item.item_id),
    stored: item,
    // A dish that is no longer in the list has no stored record; the draft then starts from the
    // row's own `item`.
    draftOf: (stored) => dishDraft(stored ?? item),
    fieldsOf: (typed: DishDraft) => checkDish(typed, item, stations.data, menu).fields,
    changed: (typed) => checkDish(typed, item, stations.data, menu).changed,
    // The version goes with the fields so that the server can tell which state of the dish the
    // edit began from. Without a `from` record the version of `item` stands in.
    save: ({ from, fields }) => saveDish(ctx, item.item_id, { expected_version: (from ?? item).version, ...fields }),
    put: withDish,
    // `item` is still the dish as it was before the save. A price going from 1500 to 1600 triggers
    // the reread, a change of cooking minutes alone does not.
    onSaved: (saved) => {
      // The price enters its food cost, and decides whether the combos that hold it sell.
      if (saved.price_minor !== item.price_minor || saved.unsellable !== item.unsellable)
        readAgain(client, shownBy(ctx, "menu"));
      forms.close(name, ...neighbours);
    },
  });
  // The same check as in `fieldsOf`, here on the live draft, so what is shown and what would be
  // sent follow one set of rules.
  const check = checkDish(draft, item, stations.data, menu);
  // The radio rows offer active stations alone, so a stored station that is switched off has no
  // row. It is found here to be named in a warning; until the stations are read there is none.
  const switchedOff = stations.data?.find(({ id, active }) => id === item.station_id && !active);

  return (
    <OpenForm
      {...submit}
      c={c}
      forms={forms}
      name={name}
      title={c.editOf(item.name)}
      ready={check.ready}
      onRefresh={renew}
    >
      {switchedOff ? <Note tone="warn">{t.stationIsOff(switchedOff.name)}</Note> : null}
      {stations.data ? (
        <StationChoice
          c={c}
          choices={[{ id: null, name: t.withoutStation }, ...stations.data.filter(({ active }) => active)]}
          value={check.station}
          disabled={locked}
          onChange={(station) => change({ station })}
        />
      ) : (
        <LoadState c={c} error={stations.error} onRetry={stations.refetch} />
      )}
      <Group kind="chips" label={t.course}>
        {COURSES.map((course) => (
          <Chip
            key={course}
            label={course ? String(course) : t.noCourse}
            accessibilityLabel={course ? t.courseOf(course) : t.noCourse}
            selected={draft.course === course}
            disabled={locked}
            onPress={() => change({ course })}
          />
        ))}
      </Group>
      <View style={kit.group}>
        <TextField
          label={t.cookMinutes}
          value={draft.minutes}
          onChangeText={(minutes) => change({ minutes })}
          maxLength={3}
          keyboardType="number-pad"
          editable={!locked}
        />
        <FieldNote problem={!check.minutesValid && t.cookInvalid} hint={t.cookHint} />
      </View>
      <GroupChips
        ctx={ctx}
        groups={groups}
        initial={item.modifier_group_ids}
        ids={draft.groupIds}
        locked={locked}
        onChange={(groupIds) => change({ groupIds })}
      />
      {check.showsPrice ? (
        <PlacePrice
          ctx={ctx}
          item={item}
          enabled={menu.own_prices}
          draft={draft.price}
          locked={locked}
          onChange={(price) => change({ price })}
        />
      ) : null}
      {check.showsCombo ? (
        <ComboBlock
          ctx={ctx}
          item={item}
          items={menu.items}
          stations={stations.data ?? []}
          groups={groups.data ?? []}
          enabled={menu.combos}
          draft={draft.combo}
          groupIds={draft.groupIds}
          locked={locked}
          onChange={(combo) => change({ combo })}
        />
      ) : null}
    </OpenForm>
  );
}
