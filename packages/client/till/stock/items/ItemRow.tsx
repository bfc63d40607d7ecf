import { memo, type ReactNode } from "react";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../../kit/context";
import { LinkAction, ListItem, type OpenForms, Tag } from "../../kit/kit";
import { itemLine } from "./itemLines";

export const formOf = ({ id }: TillStockItem) => `item:${id}`;
export const movesOf = ({ id }: TillStockItem) => `moves:${id}`;

type ItemRowProps = TabProps &
  Pick<OpenForms, "open" | "locked" | "show" | "focus"> & { item: TillStockItem; among: number; children: ReactNode };

/** Kept from drawing anew: a stock may have hundreds of rows. */
export const ItemRow = memo(function ItemRow({ ctx, item, among, open, locked, show, focus, children }: ItemRowProps) {
  const { c } = ctx;
  const [form, moves] = [formOf(item), movesOf(item)];
  return (
    <ListItem
      title={item.name}
      active={open === form}
      among={among}
      tags={
        <>
          {item.active ? item.low && <Tag label={c.stock.low} /> : <Tag label={c.stock.off} plate="neutral" />}
          {item.stop_at_zero ? <Tag label={c.stock.stopTag} plate="neutral" /> : null}
        </>
      }
      lines={[itemLine(ctx, item)]}
      actions={
        <>
          {open === form ? null : (
            <LinkAction
              ref={focus.ref(form)}
              icon="pencil-outline"
              label={c.edit}
              accessibilityLabel={c.editOf(item.name)}
              disabled={locked}
              onPress={() => show(form)}
            />
          )}
          {item.kind === "ingredient" ? (
            <LinkAction
              ref={focus.ref(moves)}
              icon="history"
              label={c.stock.moves}
              accessibilityLabel={c.stock.movesOf(item.name)}
              disabled={locked}
              onPress={() => show(moves)}
            />
          ) : null}
        </>
      }
    >
      {children}
    </ListItem>
  );
});
