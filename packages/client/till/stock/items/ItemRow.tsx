/*
 * Draws one stock item as a list row with its tags, a line of figures and links that open its form
 * or its moves. The open content comes in as children from the parent. Because the row is
 * memoized, it is skipped only while ctx, forms, item and children all keep their identity.
 */
import { memo, type ReactNode } from "react";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../../kit/context";
import { EditLink, ListItem, type OpenForms, OpenLink, Tag } from "../../kit/kit";
import { itemLine } from "./itemLines";

/**
 * The prefixes let one item own two names, so its form and its moves are told apart in the same
 * open state.
 */
export const formOf = ({ id }: TillStockItem) => `item:${id}`;
export const movesOf = ({ id }: TillStockItem) => `moves:${id}`;

/** `forms` are from `useRowForms`. */
type ItemRowProps = TabProps & { forms: OpenForms; item: TillStockItem; children: ReactNode };

/** Kept from drawing anew: a stock may have hundreds of rows. */
export const ItemRow = memo(function ItemRow({ ctx, forms, item, children }: ItemRowProps) {
  const { c } = ctx;
  const form = formOf(item);
  // An inactive item gets the off tag in place of the low one, and the moves link is for
  // ingredients only.
  return (
    <ListItem
      title={item.name}
      active={forms.open === form}
      tags={
        <>
          {item.active ? item.low && <Tag label={c.stock.low} /> : <Tag label={c.stock.off} plate="neutral" />}
          {item.stop_at_zero ? <Tag label={c.stock.stopTag} plate="neutral" /> : null}
        </>
      }
      lines={[itemLine(ctx, item)]}
      actions={
        <>
          <EditLink c={c} forms={forms} name={form} of={item.name} />
          {item.kind === "ingredient" ? (
            <OpenLink
              forms={forms}
              name={movesOf(item)}
              icon="history"
              label={c.stock.moves}
              accessibilityLabel={c.stock.movesOf(item.name)}
            />
          ) : null}
        </>
      }
    >
      {children}
    </ListItem>
  );
});
