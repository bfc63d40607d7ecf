/*
 * Shows and edits the recipe of one dish. The outer component reads the recipe and the stock items
 * and mounts the inner one when both are there; the inner one hands the draft, the saving and the
 * lock to useRecordForm. The query that reads the recipe is also the one the form is given, so a
 * saved recipe and the displayed one share a cache entry.
 */
import { Text, View } from "react-native";
import type { Sparse } from "../../../core/api/common";
import type { TillRecipe } from "../../../core/api/ownTill/tillCatalogue";
import type { TillStockItem } from "../../../core/api/ownTill/tillStock";
import { joined } from "../../../core/format/joined";
import { getTillRecipe, saveTillRecipe } from "../../kit/client";
import type { TillSetupContext } from "../../kit/context";
import { type RecordFormProps, useRecordForm } from "../../kit/form/useRecordForm";
import { FormTitle, kit, LinkAction, Loaded, Note, SubmitRow, useDirtyMark, useLockReport } from "../../kit/kit";
import { RecipeLinesEditor } from "../../kit/lines/RecipeLinesEditor";
import { editorLines, linesChanged, recipeLinesValid } from "../../kit/lines/recipeLines";
import { nameIn } from "../../kit/lines/stockTexts";
import { stockKeys, useStock } from "../../kit/reads/useStock";
import { stockMoney } from "../../kit/tillFormats";
import { keysOf, tillQuery, useTillQuery } from "../../kit/useTillRead";

/**
 * Fills in lists that the answer may leave out, so that the code below can use lines and unpriced
 * without checks. Read and saved recipes both pass through it.
 */
const completeRecipe = (recipe: Sparse<TillRecipe>): TillRecipe => ({
  ...recipe,
  lines: recipe.lines ?? [],
  unpriced: recipe.unpriced ?? [],
});

const recipeQuery = (ctx: TillSetupContext, dishId: string) =>
  tillQuery(ctx, keysOf(ctx).recipe("dish", dishId), (placeId, token, signal) =>
    getTillRecipe(placeId, token, "dish", dishId, signal).then(completeRecipe),
  );

type DishRecipeFormProps = RecordFormProps & { dishId: string; dishName: string };

export function DishRecipeForm(props: DishRecipeFormProps) {
  const { ctx, forms, name, dishId, dishName } = props;
  const recipe = useTillQuery(recipeQuery(ctx, dishId));
  const stock = useStock(ctx);
  // Joins two reads into the shape that Loaded takes. The lines need the stock for their names, so
  // there is no data until both have some, and trying again reads both.
  const both = {
    data: recipe.data && stock.data && { view: recipe.data, items: stock.data.items },
    error: recipe.error ?? stock.error,
    refetch: () => Promise.all([recipe.refetch(), stock.refetch()]),
  };
  // The form's own Close comes with the loaded lines, so until then another one is offered here;
  // otherwise a failed read would leave no way to close.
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

type DishRecipeLinesProps = DishRecipeFormProps & { view: TillRecipe; items: TillStockItem[] };

function DishRecipeLines({ ctx, forms, name, dishId, view, items }: DishRecipeLinesProps) {
  const { c, locale } = ctx;
  // The hook is given a single recipe where it speaks of a list: find returns the recipe itself,
  // and put replaces it whole with the saved one.
  const {
    draft: lines,
    edit,
    locked,
    submit,
  } = useRecordForm({
    list: recipeQuery(ctx, dishId),
    find: (recipe) => recipe,
    stored: view,
    // The recipe may be undefined here, hence the optional access.
    draftOf: (recipe) => editorLines(recipe?.lines, locale),
    fieldsOf: recipeLinesValid,
    changed: (typed, recipe) => linesChanged(typed, recipe?.lines),
    // Sends the version that the draft was based on, not simply the newest one read, and falls
    // back to the shown recipe when there is none.
    save: ({ from, fields }) =>
      saveTillRecipe(ctx.placeId, ctx.token, "dish", dishId, {
        expected_version: (from ?? view).version,
        lines: fields,
      }).then(completeRecipe),
    put: (_, saved) => saved,
    touches: stockKeys(ctx),
  });
  // Reports unsaved changes and the lock to the holder of the open forms, which can't see this
  // component's state.
  useDirtyMark(forms.markDirty, name, submit.dirty);
  useLockReport(forms, name, locked);
  // Looks at the stored recipe, not the typed lines: the cost belongs to what was last read or
  // saved and doesn't follow typing.
  const hasRecipe = view.lines.length > 0;
  // Stock items without a price, by name; with none of them the warning is left out.
  const unpriced = joined(
    view.unpriced.map((id) => nameIn(items, id)),
    ", ",
  );

  // The picker gets active items alone, while names are looked up among all of them. Close is held
  // back during a write, unless that write is merely waiting.
  return (
    <>
      {!hasRecipe && lines.length === 0 ? <Note>{c.stock.recipeEmpty}</Note> : null}
      <RecipeLinesEditor
        ctx={ctx}
        lines={lines}
        choices={items.filter(({ active }) => active)}
        locked={locked}
        onChange={edit}
      />
      {hasRecipe ? <Text style={kit.subTitle}>{c.stock.cost(stockMoney(view.cost_minor))}</Text> : null}
      {unpriced ? <Note tone="warn">{c.stock.unpriced(unpriced)}</Note> : null}
      {recipeLinesValid(lines) ? null : <Note tone="alert">{c.stock.linesInvalid}</Note>}
      <SubmitRow {...submit} c={c} saved={c.stock.saved}>
        <LinkAction
          label={c.close}
          disabled={submit.write.pending && !submit.write.waiting}
          onPress={() => forms.close(name)}
          style={kit.selfCentre}
        />
      </SubmitRow>
    </>
  );
}
