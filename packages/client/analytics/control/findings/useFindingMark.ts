/*
 * Sends a finding's mark, or its undoing, through one shared write and works out what may still be
 * said about it. The answer goes into the finding's own cache entry before the refresh starts.
 * Notice and failure are compared with the current mark at each render, so a later read can
 * silence either.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import type { ControlFinding } from "../../../core/api/reports/control";
import { putAnswer } from "../../../core/write/putAnswer";
import { useWrite } from "../../../core/write/useWrite";
import type { AnalyticsFrame } from "../../kit/frame";
import { controlKeys, markControlFinding } from "../controlClient";
import { useControlRefresh } from "../useControlRefresh";

export function useFindingMark(frame: AnalyticsFrame, { id, checked }: ControlFinding) {
  const { managerId, place, token } = frame.venue;
  const client = useQueryClient();
  const refresh = useControlRefresh(frame);
  const [notice, setNotice] = useState<"done" | "returned" | null>(null);
  const [missed, setMissed] = useState<boolean | null>(null);
  const write = useWrite({
    offline: "now",
    touches: [controlKeys.all(managerId, place.id)],
    call: (wanted: boolean) => markControlFinding(place.id, token, id, wanted),
    onSuccess: async (answer, wanted) => {
      await putAnswer(client, controlKeys.finding(managerId, place.id, id), answer);
      setNotice(wanted ? "done" : "returned");
      refresh();
    },
    onError: (_, wanted) => setMissed(wanted),
  });
  // When only the answer was lost, the next read shows that the mark is as it was wanted.
  const marked = checked != null;
  // After a failed mark missed is true: while checked is null, true !== false shows the failure;
  // once a read brings a checked value, true !== true hides it.
  const failed = write.error !== null && missed !== marked;
  const stillTrue = notice === (marked ? "done" : "returned");
  return {
    notice: stillTrue ? notice : null,
    failed,
    busy: write.pending,
    mark: () => write.send(true),
    undo: () => write.send(false),
  };
}
