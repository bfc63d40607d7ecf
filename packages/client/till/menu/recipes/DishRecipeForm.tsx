import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { Text, View } from "react-native";
import type { TillRecipe, TillRecipeLine } from "../../../core/api/ownTill/tillCatalogue";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import { joined } from "../../../core/format/joined";
import { getTillRecipe, saveTillRecipe } from "../../kit/client";
import type { TabProps } from "../../kit/context";
import {
  FormTitle,
  kit,
  LinkAction,
  Loaded,
  Note,
  type OpenForms,
  SubmitRow,
  useDirtyMark,
  useFrozenSubmit,
  useLockReport,
} from "../../kit/kit";
import { RecipeLinesEditor } from "../../kit/lines/RecipeLinesEditor";
import { editorLines, linesChanged, recipeLinesValid } from "../../kit/lines/recipeLines";
import { nameIn } from "../../kit/lines/stockTexts";
import { stockKeys, useStock } from "../../kit/reads/useStock";
import { stockMoney } from "../../kit/tillFormats";
import { changeCached, keysOf, useTillRead } from "../../kit/useTillRead";

/** `name` is the form's name among the tab's `forms`. */
type DishRecipeFormProps = TabProps & { forms: OpenForms; name: string; dishId: string; dishName: string };

export function DishRecipeForm(props: DishRecipeFormProps) {
  const { ctx, forms, name, dishId, dishName } = props;
  const recipe = useTillRead(ctx, keysOf(ctx).recipe("dish", dishId), (placeId, token, signal) =>
    getTillRecipe(placeId, token, "dish", dishId, signal),
  );
  const stock = useStock(ctx);
  const both = {
    data: recipe.data && stock.data && { view: recipe.data, items: stock.data.items },
    error: recipe.error ?? stock.error,
    refetch: () => Promise.all([recipe.refetch(), stock.refetch()]),
  };
  return (
    <View style={kit.form} testID="till-recipe">
      <FormTitle>{ctx.c.stock.recipeOf(dishName)}</FormTitle>
      <Loaded c={ctx.c} read={both}>
        {({ view, items }) => <DishRecipeLines {...props} view={view} items={items} />}
      </Loaded>
      {both.data ? null : <LinkAction label={ctx.c.close} onPress={() => forms.close(name)} />}
    </View>
  );
}

function DishRecipeLines({
  ctx,
  forms,
  name,
  dishId,
  view,
  items,
}: DishRecipeFormProps & { view: TillRecipe; items: TillStockItem[] }) {
  const { c, locale } = ctx;
  const client = useQueryClient();
  const keys = keysOf(ctx);
  const [lines, setLines] = useState(() => editorLines(view.lines, locale));
  const [version, setVersion] = useState(view.version);
  const write = useFrozenSubmit({
    call: (body: { expected_version: number; lines: TillRecipeLine[] }) =>
      saveTillRecipe(ctx.placeId, ctx.token, "dish", dishId, body),
    touches: stockKeys(ctx),
    onSuccess: (saved) => {
      setVersion(saved.version);
      changeCached<TillRecipe>(client, keys.recipe("dish", dishId), () => saved);
      client.invalidateQueries({ queryKey: keys.stock });
    },
    // What was typed stays; the recipe is read anew when the form opens next.
    onError: () => client.invalidateQueries({ queryKey: keys.recipe("dish", dishId), refetchType: "none" }),
  });
  // A version that this form didn't save starts it afresh. While a body is held, that version may be its own.
  if (view.version > version && !write.locked) {
    setVersion(view.version);
    setLines(editorLines(view.lines, locale));
  }

  const valid = recipeLinesValid(lines);
  const changed = linesChanged(lines, view.lines);
  useDirtyMark(forms.markDirty, name, changed);
  useLockReport(forms, name, write.locked);
  const hasRecipe = Boolean(view.lines?.length);
  const unpriced = joined(
    (view.unpriced ?? []).map((id) => nameIn(items, id)),
    ", ",
  );

  return (
    <>
      {!hasRecipe && lines.length === 0 ? <Note>{c.stock.recipeEmpty}</Note> : null}
      <RecipeLinesEditor
        ctx={ctx}
        lines={lines}
        choices={items.filter(({ active }) => active)}
        locked={write.locked}
        onChange={setLines}
      />
      {hasRecipe ? <Text style={kit.subTitle}>{c.stock.cost(stockMoney(view.cost_minor))}</Text> : null}
      {unpriced ? <Note tone="warn">{c.stock.unpriced(unpriced)}</Note> : null}
      {valid ? null : <Note tone="alert">{c.stock.linesInvalid}</Note>}
      <SubmitRow
        c={c}
        write={write}
        ready={valid !== null && changed}
        saved={changed ? undefined : c.stock.saved}
        onSubmit={() => write.submit(() => valid && { expected_version: version, lines: valid })}
      >
        <LinkAction
          label={c.close}
          disabled={write.pending && !write.waiting}
          onPress={() => forms.close(name)}
          style={kit.selfCentre}
        />
      </SubmitRow>
    </>
  );
}
