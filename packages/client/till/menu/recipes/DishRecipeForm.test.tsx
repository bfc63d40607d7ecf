/*
 * Runs the recipe form against a mocked client and a real query cache. The tests cover saving and
 * opening again, a recipe that is read anew while lines are being typed, and the search in the
 * ingredient picker. All of them start from openRecipe, which leaves the form open with an unsaved
 * net weight.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import type { TillRecipe } from "../../../core/api/ownTill/tillCatalogue";
import { createAppQueryClient } from "../../../core/cache/appQueryClient";
import { getTillRecipe, getTillStock, saveTillRecipe } from "../../kit/client";
import { OpenLink, useOpenForms } from "../../kit/kit";
import { sampleContext as ctx } from "../../kit/samples/sampleContext";
import { stockItem } from "../../kit/samples/stockSamples";
import { keysOf } from "../../kit/useTillRead";
import { DishRecipeForm } from "./DishRecipeForm";

jest.mock("../../kit/client");

/**
 * The cost follows the weight, so the text shows which version is on screen: 250 gives 25 000
 * minor units, or 250 ₸.
 */
const recipe = (version: number, net_milli: number): TillRecipe => ({
  version,
  lines: [{ item_id: "Rice", net_milli, loss_bp: 0 }],
  cost_minor: net_milli * 100,
  unpriced: [],
});

/**
 * Keeps the open forms outside the form itself, so that closing takes the form away and opening
 * mounts it afresh.
 */
function Dish() {
  const forms = useOpenForms();
  return (
    <>
      <OpenLink forms={forms} name="recipe" label="Open" />
      {forms.open ? <DishRecipeForm ctx={ctx} forms={forms} name="recipe" dishId="d" dishName="Pilaf" /> : null}
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
/**
 * Waits for the field, since it appears once both the recipe and the stock are read.
 */
const net = () => screen.findByLabelText("Net, kg — Rice");

async function openRecipe(items = [stockItem("Rice")]) {
  // Clears answers and recorded calls of the test before; the two reads must be set again after
  // it.
  jest.resetAllMocks();
  jest.mocked(getTillRecipe).mockResolvedValue(recipe(1, 100));
  jest.mocked(getTillStock).mockResolvedValue({ items, warehouses: [], suppliers: [] });
  const client = createAppQueryClient();
  render(
    <QueryClientProvider client={client}>
      <Dish />
    </QueryClientProvider>,
  );
  press("Open");
  // The comma and the trailing zero tell typed text from stored text, which would show as "0.25".
  fireEvent.changeText(await net(), "0,250");
  return client;
}

test("a save says so in the form, renews the costs, and is what opens next", async () => {
  const client = await openRecipe();
  const costs = [...keysOf(ctx).stock, "costs"];
  // The costs must be in the cache beforehand, or there would be no query whose invalidation could
  // be seen.
  client.setQueryData(costs, { dishes: [] });
  jest.mocked(saveTillRecipe).mockResolvedValue(recipe(2, 250));
  // A later read has to agree with the save, or it would bring version 1 back.
  jest.mocked(getTillRecipe).mockResolvedValue(recipe(2, 250));
  press("Save");
  await screen.findByText("Saved.");
  expect(await net()).toHaveDisplayValue("0.25");
  screen.getByText("Cost per portion: 250 ₸");
  expect(client.getQueryState(costs)?.isInvalidated).toBe(true);

  press("Close");
  press("Open");
  expect(await net()).toHaveDisplayValue("0.25");
  // Lines that have just come under the finger take no press for a moment.
  await waitFor(() => {
    press("Remove Rice");
    expect(screen.queryByRole("button", { name: "Remove Rice" })).toBeNull();
  });
  await act(async () => press("Save"));
  // The fifth argument is the body. Version 2 shows that the draft was built on the saved recipe,
  // and the empty list that all lines can be removed.
  expect(jest.mocked(saveTillRecipe).mock.lastCall?.[4]).toEqual({ expected_version: 2, lines: [] });
});

test("a recipe read anew keeps the typed lines", async () => {
  const client = await openRecipe();
  // Puts a newer version straight into the cache, as a background read would: the cost moves to
  // 300 ₸ while the typed weight stays.
  await act(async () => void client.setQueryData(keysOf(ctx).recipe("dish", "d"), recipe(2, 300)));
  await screen.findByText("Cost per portion: 300 ₸");
  expect(await net()).toHaveDisplayValue("0,250");
});

test("from twelve items on the picker has a search, and it never offers what a line holds", async () => {
  // Two kinds of rice and ten letters make exactly twelve items.
  await openRecipe(["Rice", "Wild rice", ..."ABCDEFGHIJ"].map((name) => stockItem(name)));
  press("Add an ingredient");
  fireEvent.changeText(screen.getByLabelText("Find a dish"), " RICE");
  screen.getByRole("button", { name: "Wild rice" });
  // "Rice" matches the search but is already in a line; "A" simply doesn't match.
  for (const name of ["Rice", "A"]) expect(screen.queryByRole("button", { name })).toBeNull();
});
