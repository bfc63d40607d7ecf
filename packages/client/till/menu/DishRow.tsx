/*
 * Draws one dish as a list item with its tags, lines of details and links to its edit and recipe
 * forms. The form names built here are also what `DishSections` compares with the open form, to
 * decide which row holds it and which form to put in as `children`.
 */
import { memo, type ReactNode } from "react";
import type { TillMenuItem, TillModifierGroup } from "../../core/api/ownTill/tillCatalogue";
import type { TabProps } from "../kit/context";
import { tillSetupComboCopy } from "../kit/copy/tillSetupComboCopy";
import { EditLink, ListItem, type OpenForms, OpenLink, Tag } from "../kit/kit";
import { detailsLine, groupsLine, unsellableText } from "./dishLines";
import type { Stations } from "./dishList";
import { tillSetupPricesCopy } from "./prices/tillSetupPricesCopy";

/**
 * The prefix keeps the two forms of one dish apart: id 7 gives `dish:7` here and `recipe:7` below.
 */
export const formOf = ({ item_id }: TillMenuItem) => `dish:${item_id}`;
export const recipeOf = ({ item_id }: TillMenuItem) => `recipe:${item_id}`;

type DishRowProps = TabProps & {
  /** from `useRowForms` */
  forms: OpenForms;
  item: TillMenuItem;
  stations: Stations;
  /**
   * Undefined while the groups have no data.
   */
  groups: TillModifierGroup[] | undefined;
  /** a combo's dishes */
  contents: string | null;
  /**
   * Decides whether the edit link is drawn; `takesRecipe` does the same for the recipe link.
   */
  editable: boolean;
  takesRecipe: boolean;
  /**
   * The open form, or null for a closed row. An element is a new object at each draw, so a row
   * with one is drawn anew with its parent.
   */
  children: ReactNode;
};

/** Kept from drawing anew: a menu may have hundreds of rows. */
export const DishRow = memo(function DishRow(props: DishRowProps) {
  const { ctx, forms, item, stations, groups, contents, editable, takesRecipe } = props;
  const { c, locale } = ctx;
  const unsellable = unsellableText(ctx, item);
  return (
    <ListItem
      testID="till-dish"
      title={item.name}
      active={forms.open !== null}
      tags={
        <>
          {unsellable ? <Tag label={unsellable} /> : null}
          {item.own_price_minor === null ? null : <Tag label={tillSetupPricesCopy[locale].tag} plate="neutral" />}
          {item.combo ? <Tag label={tillSetupComboCopy[locale].tag} plate="neutral" /> : null}
        </>
      }
      lines={[detailsLine(ctx, item, stations), contents, groupsLine(ctx, item, groups)]}
      actions={
        <>
          {editable ? <EditLink c={c} forms={forms} name={formOf(item)} of={item.name} /> : null}
          {takesRecipe ? (
            <OpenLink
              forms={forms}
              name={recipeOf(item)}
              icon="pencil-outline"
              label={c.stock.recipe}
              accessibilityLabel={c.stock.recipeOf(item.name)}
            />
          ) : null}
        </>
      }
    >
      {props.children}
    </ListItem>
  );
});
