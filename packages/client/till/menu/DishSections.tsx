/*
 * Lays out the menu as one flat list of section headings and dish rows, narrowed by the search and
 * the filter. A single open form name, shared by the whole list, decides which heading or row
 * holds a form. Headings and rows get their forms through `useRowForms` with a test for their own
 * names, which lets the memoised ones stay as they are while another opens. A row or section with
 * an open form stays in the list even when nothing in it passes.
 */
import { memo, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import { heading } from "../../ui/a11y";
import { CardRows } from "../../ui/lists/CardRows";
import { spacing } from "../../ui/tokens";
import type { RecordFormProps } from "../kit/form/useRecordForm";
import { useRowForms } from "../kit/form/useRowForms";
import { kit, Note, OpenLink } from "../kit/kit";
import { comboText } from "./combos/comboDraft";
import { DishForm } from "./DishForm";
import { DishRow, formOf, recipeOf } from "./DishRow";
import { bySection, type DishFilter, type DishListProps, dishShown } from "./dishList";
import { DishRecipeForm } from "./recipes/DishRecipeForm";
import { SectionStation } from "./SectionStation";

/**
 * Null, for no open form, matches neither name, so no dish owns it.
 */
const owns = (item: TillMenuItem, name: string | null) => name === formOf(item) || name === recipeOf(item);

/** What has a form open stays whatever the search says: with it would go what was typed, or a save under way. */
export function DishSections({ search, filter, ...list }: DishListProps & { search: string; filter: DishFilter }) {
  const { ctx, forms, menu, stations } = list;
  const formsOf = useRowForms(forms);
  const t = ctx.c.menu;
  // Kept apart from `owns`, because the note that nothing was found asks this alone: a row held
  // only by its open form doesn't count as a find.
  const passes = (item: TillMenuItem) => dishShown(item, filter, search, stations.data);
  const working = (stations.data ?? []).filter(({ active }) => active);
  // `items` keeps the whole section beside `shown`, since the station form works on all its dishes
  // and not just the visible ones.
  const sections = bySection(menu.items).map(({ section, items }) => ({
    section,
    items,
    shown: items.filter((item) => passes(item) || owns(item, forms.open)),
  }));
  // The dishes in the order they appear on screen, across sections, so the neighbours of a
  // section's last dish include the first of the next.
  const all = sections.flatMap(({ shown }) => shown);
  // One flat list, of which a phone mounts what is near sight.
  const rows = sections.flatMap(({ section, items, shown }) => {
    const name = `section:${section}`;
    // A section with no dish to show goes with its heading, unless its own station form is open.
    if (shown.length === 0 && forms.open !== name) return [];
    // The link needs a working station to assign and at least one dish of the section that can be
    // sold.
    const takesStation = working.length > 0 && items.some(({ unsellable }) => !unsellable);
    const head = (
      <SectionHead
        key={name}
        ctx={ctx}
        forms={formsOf((each) => each === name)}
        name={name}
        section={section}
        takesStation={takesStation}
      >
        {forms.open === name ? (
          <SectionStation ctx={ctx} forms={forms} name={name} section={section} items={items} stations={working} />
        ) : null}
      </SectionHead>
    );
    return [head, ...shown.map((item) => dishRow(item, all, list, formsOf))];
  });
  // Turns the open form's name into the key of the row holding it: `dish:7` and `recipe:7` both
  // give the id 7. A section's form name matches no dish and is passed on as it is, being already
  // the key of its heading.
  const opened = all.find((item) => owns(item, forms.open))?.item_id ?? forms.open;
  return (
    <>
      {menu.items.some(passes) ? null : <Note live>{t.nothingFound}</Note>}
      <CardRows rows={rows} open={opened} />
    </>
  );
}

/**
 * `children` is null while the section's form is closed, which is what lets the memo hold for a
 * closed heading.
 */
type SectionHeadProps = RecordFormProps & { section: string; takesStation: boolean; children: ReactNode };

/** Kept from drawing anew, as the rows below it are. */
const SectionHead = memo(function SectionHead({ ctx, forms, name, section, takesStation, children }: SectionHeadProps) {
  const t = ctx.c.menu;
  return (
    <View style={styles.section}>
      <View style={[kit.itemRow, styles.head]}>
        <Text {...heading(3)} style={[kit.formTitle, styles.title]}>
          {section}
        </Text>
        {takesStation ? (
          <OpenLink
            forms={forms}
            name={name}
            label={t.sectionStation}
            accessibilityLabel={t.sectionStationOf(section)}
          />
        ) : null}
      </View>
      {children}
    </View>
  );
});

/** The dishes after this one, then those before it. */
function nearest(item: TillMenuItem, shown: TillMenuItem[]) {
  // Compares by identity, so `item` must come from the same array as `shown`. For b in a, b, c, d
  // the result is c, d, a.
  const place = shown.indexOf(item);
  return [...shown.slice(place + 1), ...shown.slice(0, place).reverse()];
}

/** A closed row gets nothing that changes when another one opens or is saved. */
function dishRow(
  item: TillMenuItem,
  shown: TillMenuItem[],
  list: DishListProps,
  formsOf: ReturnType<typeof useRowForms>,
) {
  // With own prices off, a dish unsellable as `no_price` or `tiyn` gets no edit link. A recipe
  // link needs stock, a sellable dish, and no combo contents while combos are on.
  const { ctx, menu, stations, groups } = list;
  const forms = formsOf((name) => owns(item, name));
  // Expected to be null or one of this dish's two form names: below, whatever is not the edit form
  // is drawn as the recipe form.
  const { open } = forms;
  return (
    <DishRow
      key={item.item_id}
      ctx={ctx}
      forms={forms}
      item={item}
      stations={stations.data}
      groups={groups.data}
      contents={comboText(ctx, item, menu.items)}
      editable={menu.own_prices || (item.unsellable !== "no_price" && item.unsellable !== "tiyn")}
      takesRecipe={ctx.stock && !item.unsellable && !(item.combo && menu.combos)}
    >
      {open === null ? null : open === formOf(item) ? (
        <DishForm {...list} name={open} item={item} neighbours={nearest(item, shown).map(formOf)} />
      ) : (
        <DishRecipeForm ctx={ctx} forms={forms} name={open} dishId={item.item_id} dishName={item.name} />
      )}
    </DishRow>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.md, marginTop: spacing.sm },
  head: { minHeight: 44 },
  title: { flexGrow: 1, flexShrink: 1 },
});
