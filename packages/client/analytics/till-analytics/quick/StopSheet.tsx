/*
 * Asks whether to stop a dish and sends that once it is confirmed. `useWrite` supplies the state
 * that `AskSheet` shows, and a write still waiting for a connection can be taken back with
 * "Cancel". After a success the venue's menu reads are repeated and the caller, if it listens,
 * gets the dish's id.
 */
import { useQueryClient } from "@tanstack/react-query";
import { factReads } from "../../../core/cache/facts";
import { readAgain, useWrite } from "../../../core/write/useWrite";
import type { AnalyticsFrame } from "../../kit/frame";
import { stopDish } from "../quickActionsClient";
import { AskSheet } from "./AskSheet";
import { failedWith } from "./actionFailure";

type StopSheetProps = {
  frame: AnalyticsFrame;
  dish: { item_id: string; name: string };
  onDone?: (itemId: string) => void;
  onClose: () => void;
};

export function StopSheet({ frame, dish, onDone, onClose }: StopSheetProps) {
  const { venue, words } = frame;
  const { managerId, place, token } = venue;
  const { stop } = words;
  const client = useQueryClient();
  const touches = factReads(managerId, place.id, "menu");
  const { send, reset, pending, waiting, succeeded, error } = useWrite<string, unknown>({
    offline: "later",
    touches,
    call: (itemId) => stopDish(place.id, token, itemId),
    // `itemId` is the one given to `send`, so the answer is matched to the dish that was
    // confirmed. The sheet stays open with the success text until `onClose`.
    onSuccess: (_, itemId) => {
      readAgain(client, touches);
      onDone?.(itemId);
    },
  });
  return (
    <AskSheet
      frame={frame}
      title={stop.title(dish.name)}
      question={stop.text}
      confirm={stop.confirm}
      doing={stop.doing}
      pending={pending}
      takeBack={waiting && reset}
      done={succeeded ? stop.done(dish.name) : null}
      failed={failedWith(words, stop.failed(dish.name), error)}
      onConfirm={() => send(dish.item_id)}
      onClose={onClose}
      testID="analytics-stop"
    />
  );
}
