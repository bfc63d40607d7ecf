/*
 * Checks, pair by pair, that a change of one kind of fact makes a query of another page stale. A
 * row gives the fact, words for the test's title and a query key; the key is put into a fresh
 * QueryClient, readAgain gets what factReads returns for the fact, and the key has to be
 * invalidated afterwards. No server and no page takes part, so it is the match between the keys
 * that is tested.
 */
import { QueryClient } from "@tanstack/react-query";
import { analyticsKeys } from "../analytics/kit/analyticsClient";
import { analyticsTillKeys } from "../analytics/kit/analyticsTillKeys";
import { bookingsKey } from "../bookings/bookingPages";
import { restaurantTablesKey } from "../bookings/tables/tablesClient";
import { vorodazeReviewKeys } from "../core/b2b/reviewsClient";
import { type Fact, factReads } from "../core/cache/facts";
import { readAgain } from "../core/write/useWrite";
import { posKeys } from "../pos/posKeys";
import { tillKeys } from "../till/kit/tillKeys";
import { menuEditorKey } from "../venue/editors/editorClient";

/**
 * The rows use the same "m" and "p" as the call of factReads. One menu row has "other" in place of
 * "p": that change must reach beyond the place it was made in.
 */
const till = tillKeys("m", "p");
const today = analyticsKeys.today("m", "p");

// What people saw stand still on another page after a change.
test.each<[Fact, string, readonly unknown[]]>([
  ["stock", "what runs low at Home", today],
  ["stock", "the order to the suppliers", analyticsTillKeys.order("m", "p", 3, "ru")],
  ["stock", "dishes that can't be sold", till.menu],
  ["menu", "a stopped dish at Home", today],
  ["menu", "the menu of another branch", menuEditorKey("m", "other")],
  ["menu", "the till's prices", till.menu],
  ["menu", "a dish's food cost", till.recipe("dish", "1")],
  ["staff", "names in Control", [...analyticsKeys.place("m", "p"), "control", "feed", null]],
  ["staff", "the week's plan", [...till.schedule, "2026-12-21"]],
  ["work", "wages", [...till.pay, "2026-12"]],
  ["money", "profit and loss", [...till.financeReport, "2026-12"]],
  ["money", "the till's journal", [...till.journal, null]],
  ["pos", "what the reports tell of the POS", today],
  ["pos", "the tables' POS links", posKeys.cataloguePos("m", "p")],
  ["pos", "the tables", restaurantTablesKey("m", "p")],
  ["tables", "the till's floor", till.floor],
  ["bookings", "the inbox", bookingsKey("m", "p")],
  ["reviews", "the rating", vorodazeReviewKeys.summary("m")],
])("after a change of %s, %s is read again", (fact, _, queryKey) => {
  const client = new QueryClient();
  // Only a query that the cache holds has a state: without this entry getQueryState gives
  // undefined and the row fails.
  client.setQueryData(queryKey, {});
  readAgain(client, factReads("m", "p", fact));
  expect(client.getQueryState(queryKey)?.isInvalidated).toBe(true);
  client.clear();
});
