/*
 * Draws one task as a row that opens on a press and, where allowed, carries a button that sets or
 * takes back its done mark. The button sends the opposite of the current mark through useWrite,
 * and a success calls onChanged so the parent can read the tasks again. The row never flips the
 * mark itself: what it shows comes from the task it is given.
 */
import { useState } from "react";
import type { ReportTask } from "../../../core/api/reports/reportsHub";
import { useWrite } from "../../../core/write/useWrite";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import type { AnalyticsFrame } from "../../kit/frame";
import { QuietButton } from "../../kit/parts/buttons";
import { Row } from "../../kit/parts/Row";
import { reportsWords } from "../copy/reportsCopy";
import { markTask, reportsKeys } from "../reportsClient";
import { RowAlert } from "./RowAlert";
import { taskTexts } from "./taskWording";

type Props = {
  frame: AnalyticsFrame;
  task: ReportTask;
  first: boolean;
  canMark: boolean;
  onOpen: () => void;
  /** A returned promise keeps the button disabled until the tasks have been read again. */
  onChanged: () => unknown;
};

export function TaskRow({ frame, task, first, canMark, onOpen, onChanged }: Props) {
  const { managerId, place, token } = frame.venue;
  const words = reportsWords(frame).tasks;
  // The mark the last failed write asked for. If marking fails this is true, and while done is
  // still false the two differ and the alert shows. Once a new read brings done as true they match
  // and the alert goes, since the mark did arrive.
  const [missed, setMissed] = useState<boolean | null>(null);
  const { send, pending, error } = useWrite({
    offline: "now",
    touches: [reportsKeys.tasks(managerId, place.id)],
    call: (done: boolean) => markTask(place.id, token, task.id, done),
    onSuccess: () => onChanged(),
    onError: (_, wanted) => setMissed(wanted),
  });
  const texts = taskTexts(frame, task);
  // Must stay below the hooks above, which have to run in the same order on every render, even for
  // a task without a row.
  if (!texts) return null;

  const { kind, done } = task;
  // When only the answer was lost, the next read turns the button round: "try again" would undo the mark.
  const failed = error !== null && missed !== Boolean(done);
  const button = (
    <SteadyView since={String(done)}>
      <QuietButton
        small
        label={done ? words.unmark : words.mark}
        said={done ? words.unmarkSaid(texts.title) : words.markSaid(texts.title)}
        disabled={pending}
        onPress={() => send(!done)}
        testID={`home-task-${kind}-mark`}
      />
    </SteadyView>
  );
  return (
    <>
      <Row
        {...texts}
        icon={kind === "price" ? "bolt" : "skip"}
        first={first}
        onPress={onOpen}
        action={canMark ? button : undefined}
        testID={`home-task-${kind}`}
      />
      {failed && <RowAlert text={words.failed} />}
    </>
  );
}
