/*
 * Shows the stock moves of one item, page by page, for a chosen period. The period becomes a range
 * of days, which goes both into the key of the paged read and into the request, so choosing
 * another period starts a separate read. The rows are turned into text by moveLine, and the parent
 * decides what closing does.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { TillStockItem, TillWarehouse } from "../../../core/api/ownTill/tillStock";
import { getTillStockMoves } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import { ChipChoice, FormTitle, kit, LinkAction, Loaded, Note } from "../../kit/kit";
import { keepingSums } from "../../kit/tillFormats";
import { presetDays, vorodazeDay } from "../../kit/tillTime";
import { useNow } from "../../kit/useNow";
import { usePagedRead } from "../../kit/usePagedRead";
import { keysOf } from "../../kit/useTillRead";
import { moveLine } from "./itemLines";

const PERIODS = ["all", "today", "week", "month"] as const;

type ItemMovesProps = TabProps & { item: TillStockItem; warehouses: TillWarehouse[]; onClose: () => void };

export function ItemMoves({ ctx, item, warehouses, onClose }: ItemMovesProps) {
  const { c, placeId, token } = ctx;
  const [period, setPeriod] = useState<(typeof PERIODS)[number]>("all");
  // The clock ticks once a minute, so a view left open moves on to the new day. The day is taken
  // to start at midnight.
  const today = vorodazeDay(useNow(60_000), "00:00");
  // "all" sends no days at all, so its key stays the same when the date changes, while the key of
  // "today" does not.
  const days = period === "all" ? {} : presetDays(period, today);
  // The item id and the days are part of the key, which keeps pages of different items or periods
  // from being mixed. The key starts with the stock keys, so it belongs with the other stock
  // reads.
  const read = usePagedRead([...keysOf(ctx).stock, "moves", item.id, days], async (before, signal) => {
    const { moves, next } = await getTillStockMoves(
      placeId,
      token,
      item.id,
      { ...days, before: before || null },
      signal,
    );
    // next is the cursor that comes back as before when the following page is loaded.
    return { rows: moves, next };
  });
  return (
    <View style={kit.form} testID="till-moves">
      <FormTitle>{c.stock.movesOf(item.name)}</FormTitle>
      <ChipChoice
        unlabelled
        label={c.stock.moves}
        options={PERIODS.map((value) => ({ value, label: c.stock.movesPeriods[value] }))}
        value={period}
        onChange={setPeriod}
      />
      <Loaded c={c} read={read}>
        {(moves) =>
          moves.length === 0 ? (
            <Note>{c.stock.movesEmpty}</Note>
          ) : (
            <View style={kit.group}>
              {moves.map((move) => (
                <Text key={move.id} selectable style={[kit.itemMeta, kit.item]}>
                  {keepingSums(moveLine(ctx, move, item, warehouses))}
                </Text>
              ))}
            </View>
          )
        }
      </Loaded>
      <View style={kit.actions}>
        {read.more ? (
          <LinkAction
            icon="chevron-down"
            label={c.stock.movesMore}
            disabled={read.more.loading}
            onPress={read.more.load}
          />
        ) : null}
        <LinkAction label={c.close} onPress={onClose} />
      </View>
    </View>
  );
}
