import { useState } from "react";
import { View } from "react-native";
import type { TillMenuItem, TillMenuItemUpdate } from "../../core/api/ownTill/tillCatalogue";
import {
  Chip,
  FieldNote,
  Group,
  kit,
  LoadState,
  Note,
  OpenForm,
  TextField,
  useDraftVersion,
  useFrozenSubmit,
} from "../kit/kit";
import { saveDish, useDishMerge, useMenuRenewal, usePriceFollowers } from "../kit/reads/useMenu";
import { keysOf } from "../kit/useTillRead";
import { ComboBlock } from "./combos/ComboBlock";
import { checkDish, type DishDraft, dishDraft } from "./dishDraft";
import type { DishListProps } from "./dishList";
import { GroupChips } from "./GroupChips";
import { PlacePrice } from "./prices/PlacePrice";
import { StationChoice } from "./StationChoice";

const COURSES = [null, 1, 2, 3, 4, 5] as const;

type DishFormProps = DishListProps & {
  name: string;
  item: TillMenuItem;
  /** the forms of the dishes around it: a save may take the dish out of the shown ones */
  neighbours: string[];
};

export function DishForm({ ctx, forms, name, item, neighbours, menu, stations, groups }: DishFormProps) {
  const { c } = ctx;
  const t = c.menu;
  const [draft, setDraft] = useState(() => dishDraft(item));
  const change = (changes: Partial<DishDraft>) => setDraft((before) => ({ ...before, ...changes }));
  const merge = useDishMerge(ctx);
  const followPrice = usePriceFollowers(ctx);
  const renew = useMenuRenewal(ctx);
  const version = useDraftVersion(item, (stored) => [dishDraft(stored), stored.station_id]);
  const write = useFrozenSubmit({
    call: (body: TillMenuItemUpdate) => saveDish(ctx, item.item_id, body),
    touches: [keysOf(ctx).menu],
    onSuccess: (saved) => {
      merge(saved);
      followPrice(item, saved);
      forms.close(name, ...neighbours);
    },
  });
  const { locked } = write;
  const check = checkDish(draft, { ...item, version }, stations.data, menu);
  const switchedOff = stations.data?.find(({ id, active }) => id === item.station_id && !active);

  return (
    <OpenForm
      c={c}
      forms={forms}
      name={name}
      title={c.editOf(item.name)}
      write={write}
      dirty={check.changed}
      ready={check.ready}
      onSubmit={() => write.submit(() => check.body)}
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
