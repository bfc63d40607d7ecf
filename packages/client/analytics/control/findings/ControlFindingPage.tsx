/*
 * Shows one finding in full: what was found, the limit it is compared with, why it matters, what
 * to do next and the card for marking it as checked. The page loads the finding by its id and
 * hands the same answer down to the cards, which fetch nothing for reading. Until there is an
 * answer, or once the finding is gone, Loading takes the place of all the cards, while the head
 * with the way back stays.
 */
import { useQuery } from "@tanstack/react-query";
import { Text, View } from "react-native";
import type { ControlFinding } from "../../../core/api/reports/control";
import { labelOf } from "../../../core/format/labelOf";
import { statusOf } from "../../../core/http/failure";
import { useLayout } from "../../../ui/useLayout";
import { entryFor } from "../../kit/entryFor";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { Gives } from "../../kit/parts/Gives";
import { PageHead } from "../../kit/parts/PageHead";
import { Tag } from "../../kit/parts/Tag";
import { controlKeys, getControlFinding } from "../controlClient";
import type { OpenControl } from "../controlView";
import { type ControlCopy, controlWordsOf } from "../copy/controlCopy";
import { Loading } from "./Loading";
import { MarkCard } from "./MarkCard";
import { trailTarget } from "./trailTarget";
import { factLines, limitLine, peopleLines, ruleTitle, trailName, whatLine, whyLine } from "./wording";

type Props = { frame: AnalyticsFrame; id: string; onOpen: OpenControl; onBack: () => void };

export function ControlFindingPage({ frame, id, onOpen, onBack }: Props) {
  const { managerId, place, token } = frame.venue;
  const copy = controlWordsOf(frame.locale);
  const { sideNav } = useLayout();
  // The id is part of the key, so opening another finding does not show the data of the one
  // before.
  const query = useQuery({
    queryKey: controlKeys.finding(managerId, place.id, id),
    queryFn: ({ signal }) => getControlFinding(place.id, token, id, signal),
    retry: false,
  });
  // A finding that has gone must not go on naming people from the cache.
  const answer = statusOf(query.error) === 404 ? undefined : query.data;
  // Without an answer the name of the rule is unknown, so the title of the section stands in.
  const title = answer ? ruleTitle(copy, answer.finding.rule) : copy.title;
  // Must follow the same condition as the wrapper of the two columns below: with side navigation
  // they stand side by side, without it they are stacked.
  const column = sideNav ? kit.column : kit.stack;

  // The test id is set only with an answer, so finding it means that the finding itself is drawn.
  // After a failure other than 404 the cached answer stays on the page. The paused state of the
  // query goes to MarkCard, which locks its buttons while a fetch waits for the network.
  return (
    <View style={kit.stack} testID={answer && "control-finding"}>
      <PageHead back={copy.page.back} eyebrow={copy.title} title={title} onBack={onBack} />
      {answer ? (
        <>
          <View style={kit.wrapRow}>
            <Tag text={copy.single} tone="sky" />
          </View>
          <View style={sideNav ? kit.columns : kit.stack}>
            <View style={column}>
              <Explanation copy={copy} finding={answer.finding} />
            </View>
            <View style={column}>
              <NextSteps copy={copy} finding={answer.finding} onOpen={onOpen} />
              <MarkCard frame={frame} answer={answer} paused={query.isPaused} />
            </View>
          </View>
        </>
      ) : (
        <Loading frame={frame} query={query} />
      )}
    </View>
  );
}

type CardsProps = { copy: ControlCopy; finding: ControlFinding };

/**
 * Three cards that only read the finding. The limit and the reason may be empty for a rule and are
 * then left out, but their cards remain, because each also has a closing line that holds for any
 * finding.
 */
function Explanation({ copy, finding }: CardsProps) {
  const limit = limitLine(copy, finding);
  const why = whyLine(copy, finding);
  return (
    <>
      <Card testID="control-what">
        <CardHead title={copy.page.what} />
        <Text style={kit.answer}>{whatLine(copy, finding)}</Text>
        {[...peopleLines(copy, finding), ...factLines(copy, finding)].map((line) => (
          <Text key={line} style={kit.body}>
            {line}
          </Text>
        ))}
      </Card>
      <Card testID="control-compare">
        <CardHead title={copy.page.compare} />
        {limit ? <Text style={kit.body}>{limit}</Text> : null}
        <Text style={kit.meta}>{copy.feed.thresholdOnly}</Text>
      </Card>
      <Card testID="control-why">
        <CardHead title={copy.page.why} />
        {why ? <Text style={kit.body}>{why}</Text> : null}
        <Text style={kit.meta}>{copy.page.whyTail}</Text>
      </Card>
    </>
  );
}

/**
 * The advice and the way to the trail. The trail card is drawn for every finding, with its heading
 * chosen by the kind of trail.
 */
function NextSteps({ copy, finding, onOpen }: CardsProps & { onOpen: OpenControl }) {
  // A rule without an entry in the copy gives nothing here, and the card of steps is left out
  // rather than shown empty.
  const steps = entryFor(copy.steps, finding.rule);
  return (
    <>
      {steps && (
        <Card testID="control-steps">
          <CardHead title={copy.page.steps} />
          <Gives lines={steps} />
        </Card>
      )}
      <Card testID="control-trail-card">
        <CardHead title={labelOf(copy.page.trail, finding.trail.kind)} />
        <QuietButton
          label={trailName(copy, finding.trail)}
          onPress={() => onOpen(trailTarget(finding))}
          testID="control-open-trail"
        />
      </Card>
    </>
  );
}
