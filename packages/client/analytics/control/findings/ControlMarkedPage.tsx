/*
 * Lists the findings marked as checked and lets each mark be taken off again. One query fills the
 * list and one shared write serves the undo of all rows, so a single pending state locks every
 * button. A row does not remove itself: after a success the refresh brings a new list without the
 * mark. Pressing the row opens the finding, while the button at its end only undoes.
 */
import { useQuery } from "@tanstack/react-query";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { ControlMark } from "../../../core/api/reports/control";
import { useOnline } from "../../../core/cache/useOnline";
import { useWrite } from "../../../core/write/useWrite";
import { SteadyView } from "../../../ui/buttons/SteadyView";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { PageHead } from "../../kit/parts/PageHead";
import { TextRow } from "../../kit/parts/TextRow";
import { almatyDay } from "../../kit/period/periods";
import { Waiting } from "../../kit/states/Waiting";
import { controlKeys, getControlMarked, markControlFinding } from "../controlClient";
import type { OpenControl } from "../controlView";
import { type ControlCopy, controlWordsOf } from "../copy/controlCopy";
import { useControlRefresh } from "../useControlRefresh";
import { ruleTitle } from "./wording";

type Props = { frame: AnalyticsFrame; onOpen: OpenControl; onBack: () => void };

export function ControlMarkedPage({ frame, onOpen, onBack }: Props) {
  const { managerId, place, token } = frame.venue;
  const copy = controlWordsOf(frame.locale);
  // Offline the list can still be read from the cache and its rows opened, but the undo buttons
  // are locked and a note says why.
  const online = useOnline();
  const query = useQuery({
    queryKey: controlKeys.marked(managerId, place.id),
    queryFn: ({ signal }) => getControlMarked(place.id, token, signal),
    retry: false,
  });
  // The id of the undo that failed last. The error does not say which row it belongs to, and
  // without the id the check against the list below could not be made.
  const [missed, setMissed] = useState<string | null>(null);
  // The keys it touches cover everything of this place under control, not just this list, because
  // a mark also shows in the feed and on the page of the finding.
  const undo = useWrite({
    offline: "now",
    touches: [controlKeys.all(managerId, place.id)],
    // The same call sets and removes a mark; false removes it.
    call: (id: string) => markControlFinding(place.id, token, id, false),
    onSuccess: useControlRefresh(frame),
    onError: (_, id) => setMissed(id),
  });
  // Empty until the first answer, so a failure is not reported before there is a list to check it
  // against.
  const marks = query.data?.marks ?? [];
  // When only the answer was lost, the next read no longer lists the mark.
  const failed = undo.error !== null && marks.some(({ finding_id }) => finding_id === missed);

  // No data is tested before an empty list, otherwise the page would claim that nothing is marked
  // while it is still loading. The joined ids given to SteadyView change whenever a row comes,
  // goes or moves, but not when a refetch brings the same marks in the same order.
  return (
    <View style={[kit.stack, kit.readable]} testID="control-marked-page">
      <PageHead back={copy.page.back} eyebrow={copy.title} title={copy.marked.title} onBack={onBack} />
      <NoteText>{copy.marked.lead}</NoteText>
      {!online && <NoteText>{copy.page.offline}</NoteText>}
      {failed && <NoteText tone="alert">{copy.page.failed}</NoteText>}
      {!query.data ? (
        <Waiting frame={frame} query={query} label={copy.feed.loading} />
      ) : marks.length === 0 ? (
        <Card testID="control-marked-none">
          <Text style={kit.few}>{copy.marked.none}</Text>
        </Card>
      ) : (
        <Card testID="control-marked" style={styles.list}>
          <SteadyView aimed since={marks.map(({ finding_id }) => finding_id).join()}>
            {marks.map((mark, index) => (
              <MarkRow
                key={mark.finding_id}
                copy={copy}
                mark={mark}
                first={index === 0}
                locked={!online || undo.pending}
                onOpen={onOpen}
                onUndo={undo.send}
              />
            ))}
          </SteadyView>
        </Card>
      )}
    </View>
  );
}

type RowProps = {
  copy: ControlCopy;
  mark: ControlMark;
  first: boolean;
  /**
   * True for all rows together, offline or while any undo is on its way, so a second one cannot be
   * sent before the first has ended.
   */
  locked: boolean;
  onOpen: OpenControl;
  onUndo: (id: string) => void;
};

/**
 * Draws one mark, with the finding's rule and day as the title and the date of the check below.
 * The id is both what the row opens and what the undo sends.
 */
function MarkRow({ copy, mark: { finding_id: id, rule, day, checked }, first, locked, onOpen, onUndo }: RowProps) {
  const { marked } = copy;
  const name = ruleTitle(copy, rule);
  const title = marked.row(name, day);
  const sub = marked.checked(almatyDay(checked.at));
  // The undo buttons all look the same, so the spoken label adds the name of the rule. The spoken
  // label of the row adds what a press does.
  return (
    <TextRow
      title={title}
      sub={sub}
      said={`${title}. ${sub}. ${marked.open}`}
      first={first}
      onPress={() => onOpen({ view: "finding", id })}
      action={
        <QuietButton
          small
          label={marked.undo}
          said={`${marked.undo}: ${name}`}
          disabled={locked}
          onPress={() => onUndo(id)}
          testID={`control-undo-${id}`}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ list: { gap: 0, paddingVertical: spacing.xs } });
