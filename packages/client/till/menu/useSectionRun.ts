/*
 * Saves a station onto a list of dishes, one request after another, and reports how far the run
 * has got. Each saved dish goes into the cached menu at once and raises `done`. As the dishes go
 * in order, `done` is also the index of the next one, which names the dish where a failed run
 * stopped.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { TillMenuItem } from "../../core/api/ownTill/tillCatalogue";
import { useWrite } from "../../core/write/useWrite";
import type { TillSetupContext } from "../kit/context";
import { menuQuery, saveDish, withDish } from "../kit/reads/useMenu";
import { tillProblem } from "../kit/tillProblem";
import { changeCached } from "../kit/useTillRead";

type Assignment = { targets: TillMenuItem[]; station_id: string };

/** Own prices and combos are not sent, so they stay as stored. */
async function assignInTurn(
  ctx: TillSetupContext,
  { targets, station_id }: Assignment,
  onSaved: (saved: TillMenuItem, done: number) => void,
) {
  // Each save is awaited, so a rejection leaves the loop and the dishes after it are not sent.
  for (const [index, { item_id, version, course, cook_minutes, modifier_group_ids }] of targets.entries()) {
    const body = { expected_version: version, station_id, course, cook_minutes, modifier_group_ids };
    onSaved(await saveDish(ctx, item_id, body), index + 1);
  }
}

/** Gives dishes a station one by one, and stops at the first that fails. */
export function useSectionRun(ctx: TillSetupContext) {
  const client = useQueryClient();
  const query = menuQuery(ctx);
  const [progress, setProgress] = useState<{ targets: TillMenuItem[]; done: number } | null>(null);
  const write = useWrite({
    call: (assignment: Assignment) =>
      assignInTurn(ctx, assignment, (saved, done) => {
        // Written after each dish and not at the end, so those saved before a failure still show
        // their new station.
        changeCached(client, query, (menu) => withDish(menu, saved));
        setProgress({ targets: assignment.targets, done });
      }),
    touches: [query.queryKey],
  });
  const problem = write.error ? tillProblem(write.error) : null;
  // If the third of five dishes fails, `done` is 2, `total` is 5 and `stoppedAt` is the name of
  // `targets[2]`. Without a problem no dish is named.
  return {
    running: write.pending,
    problem,
    progress: progress && {
      done: progress.done,
      total: progress.targets.length,
      stoppedAt: problem && progress.targets[progress.done]?.name,
    },
    start: (assignment: Assignment) => {
      // Set before sending, so the total is known during the first request, and a failure there
      // still names the first dish.
      setProgress({ targets: assignment.targets, done: 0 });
      write.send(assignment);
    },
    // Clears both the count and the write's error; clearing one alone would leave half of the last
    // run's result showing.
    forget: () => {
      setProgress(null);
      write.reset();
    },
  };
}
