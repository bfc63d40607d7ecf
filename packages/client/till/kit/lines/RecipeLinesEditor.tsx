/*
 * Draws the editable lines of a recipe, with a picker below them that adds an item. It holds no
 * lines itself: `lines` comes from the caller, and each edit goes back up as a function made by
 * `withLine`, `withChanges` or `without`. Net and loss stay as typed text, and parsing them here
 * only decides which problem shows under a field. The lines and the picker share one `focus`, so
 * removing a line can hand the focus to a neighbour or to "add".
 */
import { memo } from "react";
import { Text, View } from "react-native";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import type { TabProps } from "../context";
import { kit, useFocusLater } from "../kit";
import { parseLossBp, parseMilli } from "../tillFormats";
import { ItemPicker } from "./ItemPicker";
import { LineField, LineFrame, type LinePlace, Lines } from "./LineFrame";
import { type EditLines, type EditorLine, withChanges, withLine, without } from "./recipeLines";
import { MISSING, unitText } from "./stockTexts";

/**
 * The picker becomes searchable at this many choices: 11 do without, 12 have it.
 */
const SEARCH_FROM = 12;

type Editing = TabProps & { locked: boolean; onChange: EditLines<EditorLine> };

/**
 * Rows are keyed by item id, which holds because `withLine` refuses an item that is already in the
 * list. A picked item starts with both fields empty.
 */
export function RecipeLinesEditor({
  ctx,
  lines,
  choices,
  locked,
  onChange,
}: Editing & { lines: EditorLine[]; choices: TillStockItem[] }) {
  const label = ctx.c.stock.recipe;
  const focus = useFocusLater();
  return (
    <View role="group" aria-label={label} style={kit.group}>
      <Text style={kit.fieldLabel}>{label}</Text>
      <Lines>
        {lines.map((line, index) => (
          <RecipeLine
            key={line.itemId}
            ctx={ctx}
            line={line}
            focus={focus}
            index={index}
            item={choices.find(({ id }) => id === line.itemId)}
            locked={locked}
            onChange={onChange}
          />
        ))}
      </Lines>
      <ItemPicker
        ctx={ctx}
        choices={choices}
        lines={lines}
        focus={focus}
        searchable={choices.length >= SEARCH_FROM}
        locked={locked}
        onPick={(itemId) => onChange(withLine({ itemId, net: "", loss: "" }))}
      />
    </View>
  );
}

type RecipeLineProps = Editing & LinePlace & { line: EditorLine; item: TillStockItem | undefined };

/**
 * `memo` skips a row only while all its props are identical, so a new `onChange` or `ctx` renders
 * every row again. A line with an empty net takes the focus as it appears, and shows no problem
 * until something is typed.
 */
const RecipeLine = memo(function RecipeLine({ ctx, line, item, locked, onChange, ...place }: RecipeLineProps) {
  const t = ctx.c.stock;
  const name = item?.name ?? MISSING;
  // Finds the line by item id and not by `index`, so an edit still hits the right line after
  // another was removed. Typing a net leaves the loss as it is.
  const change = (changes: Partial<EditorLine>) => onChange(withChanges(line.itemId, changes));
  return (
    <LineFrame {...place} c={ctx.c} name={name} locked={locked} onRemove={() => onChange(without(line.itemId))}>
      <LineField
        label={t.net(unitText(ctx, item?.unit))}
        item={name}
        value={line.net}
        onChangeText={(net) => change({ net })}
        editable={!locked}
        autoFocus={line.net === ""}
        problem={line.net.trim() !== "" && parseMilli(line.net) === null && t.quantityInvalid}
      />
      <LineField
        label={t.loss}
        item={name}
        value={line.loss}
        onChangeText={(loss) => change({ loss })}
        editable={!locked}
        problem={parseLossBp(line.loss) === null && t.lossInvalid}
      />
    </LineFrame>
  );
});
