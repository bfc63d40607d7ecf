/*
 * Holds the unsaved draft of a floor plan and writes it to the server. The draft shown is worked
 * out on each render: the stored plan while nothing has been edited, otherwise the edit as
 * reconciled with the current plan and the saves of unknown outcome. A successful save puts its
 * answer into the cache and then drops the draft, while a refresh drops it and reads floor and
 * tables again.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { TillFloor, TillFloorUpdate } from "../../core/api/ownTill/till";
import type { RestaurantTable } from "../../core/api/tables";
import { putAnswer } from "../../core/write/putAnswer";
import { readAgain } from "../../core/write/useWrite";
import { saveTillFloor } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { useFocusLater, useFrozenSubmit } from "../kit/kit";
import { refused } from "../kit/tillProblem";
import { keysOf } from "../kit/useTillRead";
import { afterOwnSave, type FloorDraft, floorDraft, sameFloor } from "./floorDraft";

/**
 * Begins with the floor key, so whatever matches queries by that prefix reaches the codes too.
 */
export const tableCodesKey = (ctx: TillSetupContext) => [...keysOf(ctx).floor, "codes"];

export type FloorEditor = ReturnType<typeof useFloorEditor>;

/** The plan as it is being edited: the stored one until the first change. */
export function useFloorEditor(ctx: TillSetupContext, plan: TillFloor, tables: RestaurantTable[]) {
  const client = useQueryClient();
  const keys = keysOf(ctx);
  const focus = useFocusLater();
  const [edited, setEdited] = useState<FloorDraft | null>(null);
  // Bodies of saves that failed without being refused, in the order they failed. They may have
  // been stored all the same, so afterOwnSave needs them to judge a plan read later.
  const [unanswered, setUnanswered] = useState<TillFloorUpdate[]>([]);
  const [expanded, expand] = useState<string | null>(null);
  const dropDraft = () => {
    setEdited(null);
    setUnanswered([]);
  };
  const save = useFrozenSubmit({
    call: (body: TillFloorUpdate) => saveTillFloor(ctx.placeId, ctx.token, body),
    touches: [keys.floor],
    onSuccess: async (saved) => {
      // Awaited before the draft is dropped: the other way round, the screen would fall back to
      // the plan from before the save.
      await putAnswer(client, keys.floor, saved);
      dropDraft();
      readAgain(client, [tableCodesKey(ctx)]); // they name the zones
    },
    onError: (error, body) => {
      if (!refused(error)) setUnanswered((before) => [...before, body]);
    },
  });

  const stored = floorDraft(plan, tables, ctx.c.floor.defaultZone);
  const draft = edited ? afterOwnSave(edited, plan, unanswered) : stored;
  return {
    draft,
    changed: !sameFloor(draft, stored),
    save,
    focus,
    /** the table whose row shows its links */
    expanded,
    expand,
    /** `thenFocus`: for an edit that takes the pressed link away */
    edit: (next: FloorDraft, thenFocus?: string) => {
      save.reset();
      // The unanswered bodies outlive an edit; a successful save or a refresh empties them.
      setEdited(next);
      if (thenFocus) focus.next(thenFocus);
    },
    refresh: () => {
      dropDraft();
      expand(null);
      readAgain(client, [keys.floor, keys.tables]);
    },
  };
}
