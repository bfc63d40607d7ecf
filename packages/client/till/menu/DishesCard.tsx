/*
 * Reads the menu, stations and groups and shows the dishes under a search field and filter chips.
 * Only the menu holds back the card's content; the other two are passed down as reads, so the list
 * can appear before they have data. What is typed or chosen is kept here, and `DishSections` gets
 * a deferred copy of it.
 */
import { useDeferredValue, useState } from "react";
import type { TillLinks } from "../kit/context";
import { Card, ChipChoice, LinkAction, Loaded, Note, TextField } from "../kit/kit";
import { useGroups } from "../kit/reads/useGroups";
import { useMenu } from "../kit/reads/useMenu";
import { useStations } from "../kit/reads/useStations";
import { DishSections } from "./DishSections";
import { DISH_FILTERS, type DishFilter, type DishListProps, dishShown } from "./dishList";

/**
 * A null `revision` means there is no menu to list: a note takes the list's place, with a link
 * when the caller gave `openMenu`.
 */
export function DishesCard({
  ctx,
  forms,
  openMenu,
}: Pick<DishListProps, "ctx" | "forms"> & Pick<TillLinks, "openMenu">) {
  const t = ctx.c.menu;
  const read = useMenu(ctx);
  const stations = useStations(ctx);
  const groups = useGroups(ctx);
  return (
    <Card title={t.dishes} testID="till-dishes">
      <Loaded c={ctx.c} read={read}>
        {(menu) =>
          menu.revision === null ? (
            <>
              <Note>{t.noMenu}</Note>
              {openMenu ? <LinkAction icon="arrow-right" label={t.openMenu} onPress={() => openMenu()} /> : null}
            </>
          ) : (
            <Dishes ctx={ctx} forms={forms} menu={menu} stations={stations} groups={groups} />
          )
        }
      </Loaded>
    </Card>
  );
}

function Dishes(list: DishListProps) {
  const { ctx, menu, stations } = list;
  const t = ctx.c.menu;
  const [search, setSearch] = useState("");
  const [filter, setFilter] = useState<DishFilter>("all");
  // A letter stands in its field at once; hundreds of rows may follow.
  const listSearch = useDeferredValue(search);
  // Deferred like the search, so a pressed chip can show as chosen before the rows follow.
  const listFilter = useDeferredValue(filter);
  // Counts with an empty search, so the numbers on the chips describe the whole menu and don't
  // move while someone types.
  const count = (each: DishFilter) => menu.items.filter((item) => dishShown(item, each, "", stations.data)).length;
  return (
    <>
      <TextField label={t.search} value={search} onChangeText={setSearch} autoCorrect={false} />
      <ChipChoice
        unlabelled
        label={t.filtersLabel}
        options={DISH_FILTERS.map((value) => ({ value, label: t.filters[value](count(value)) }))}
        value={filter}
        onChange={setFilter}
      />
      {count("unsellable") > 0 ? <Note>{t.unsellableNote}</Note> : null}
      <DishSections {...list} search={listSearch} filter={listFilter} />
      <Note>{t.cookHint}</Note>
    </>
  );
}
