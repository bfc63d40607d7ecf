/*
 * Shows a link that gives way to a group of chips, one for each item that can still be added.
 * Picking a chip closes the group and hands the item's id to `onPick`; the parent passes the
 * chosen lines back in through `lines`, which takes those items off the offer. Cancelling closes
 * it too and sends the focus back to the link.
 */
import { memo, useDeferredValue, useState } from "react";
import { View } from "react-native";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../context";
import { Chip, FormTitle, kit, LinkAction, type OpenForms, TextField } from "../kit";

type ItemPickerProps = TabProps &
  Pick<OpenForms, "focus"> & {
    choices: TillStockItem[];
    /** their items are not offered again */
    lines: readonly { itemId: string }[];
    searchable: boolean;
    locked: boolean;
    onPick: (itemId: string) => void;
  };

/** "Add an ingredient", and the choice that opens in its place. */
export function ItemPicker({ ctx, choices, lines, searchable, locked, focus, onPick }: ItemPickerProps) {
  const { c } = ctx;
  const [open, setOpen] = useState(false);
  const [search, setSearch] = useState("");
  // The deferred value lets the field keep up with typing while the chips follow. Trimmed and in
  // lower case, " Flo" finds "Flour".
  const wanted = useDeferredValue(search).trim().toLowerCase();
  const close = () => {
    setOpen(false);
    setSearch("");
  };
  // Sets no focus, unlike `cancel`: where it goes after a pick is left to `onPick`.
  const pick = (itemId: string) => {
    close();
    onPick(itemId);
  };
  const cancel = () => {
    close();
    // The link isn't drawn while the group is open, so the focus must wait for the next drawing,
    // when the link has registered under "add".
    focus.next("add");
  };

  if (!open) {
    return (
      <LinkAction
        ref={focus.ref("add")}
        icon="plus"
        label={c.stock.addLine}
        disabled={locked || choices.length === 0}
        onPress={() => setOpen(true)}
      />
    );
  }
  const taken = new Set(lines.map(({ itemId }) => itemId));
  // The title mounts anew with each opening, and that is what moves the focus into the group.
  return (
    <View role="group" aria-label={c.stock.pick} style={[kit.item, kit.form]}>
      <FormTitle>{c.stock.pick}</FormTitle>
      {searchable ? (
        <TextField label={c.menu.search} value={search} onChangeText={setSearch} autoCorrect={false} />
      ) : null}
      <Offered items={choices.filter(({ id }) => !taken.has(id))} wanted={wanted} locked={locked} onPick={pick} />
      <LinkAction label={c.cancel} onPress={cancel} />
    </View>
  );
}

type Picking = Pick<ItemPickerProps, "locked" | "onPick">;

function Offered({ items, wanted, locked, onPick }: Picking & { items: TillStockItem[]; wanted: string }) {
  return (
    <View style={kit.wrap}>
      {items
        .filter(({ name }) => name.toLowerCase().includes(wanted))
        .map((item) => (
          <ItemChip key={item.id} item={item} locked={locked} onPick={onPick} />
        ))}
    </View>
  );
}

/**
 * `memo` spares a chip only while `item`, `locked` and `onPick` are the same references as before;
 * a new `onPick` draws every chip again.
 */
const ItemChip = memo(function ItemChip({ item, locked, onPick }: Picking & { item: TillStockItem }) {
  return <Chip label={item.name} selected={false} disabled={locked} onPress={() => onPick(item.id)} />;
});
