/*
 * Loads the trail of one order or shift and lays it out as a head with figures, a list of steps
 * and, when the trail has an order, its check. The kind picks the request, and the finding the
 * page was opened with goes along to the server. Until there is a trail, the head shows general
 * titles and Loading takes the place of the cards. With a side navigation the cards stand in two
 * columns, otherwise in one stack.
 */
import { useQuery } from "@tanstack/react-query";
import { StyleSheet, Text, View } from "react-native";
import type { ControlTrail } from "../../../core/api/reports/control";
import { statusOf } from "../../../core/http/failure";
import { NoteText } from "../../../ui/text/NoteText";
import { spacing } from "../../../ui/tokens";
import { useLayout } from "../../../ui/useLayout";
import { Stat } from "../../kit/figures/Stat";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { Card } from "../../kit/parts/Card";
import { CardHead } from "../../kit/parts/CardHead";
import { Line } from "../../kit/parts/Line";
import { PageHead } from "../../kit/parts/PageHead";
import { weekdayOf } from "../../kit/period/periods";
import { controlKeys, getControlOrder, getControlShift, type TrailKind } from "../controlClient";
import { type ControlCopy, controlWordsOf } from "../copy/controlCopy";
import { Loading } from "../findings/Loading";
import { StepLine } from "./StepLine";
import { trailStats, trailTitle } from "./trailWording";

type Props = { frame: AnalyticsFrame; kind: TrailKind; id: string; finding: string | null; onBack: () => void };

export function ControlTrailPage({ frame, kind, id, finding, onBack }: Props) {
  const { managerId, place, token } = frame.venue;
  const copy = controlWordsOf(frame.locale);
  const { sideNav } = useLayout();
  // The finding is part of the key as well as of the request: one order opened from two findings
  // is cached as two answers, so the steps flagged for one do not show up under the other.
  const query = useQuery({
    queryKey: controlKeys.trail(managerId, place.id, kind, id, finding),
    // The two getters take the same arguments, so only the function is chosen by kind. The signal
    // lets React Query cancel a request that is no longer needed.
    queryFn: ({ signal }) =>
      (kind === "order" ? getControlOrder : getControlShift)(place.id, token, id, finding, signal),
    retry: false,
  });
  // React Query keeps the earlier data when a later read fails. A 404 means the trail is gone, so
  // the kept data is dropped here; after other failures the last trail stays on the page.
  const trail = statusOf(query.error) === 404 ? undefined : query.data;

  return (
    <View style={kit.stack} testID={trail && "control-trail"}>
      <PageHead
        back={copy.page.back}
        eyebrow={trail ? copy.trail.eyebrow[kind](weekdayOf(trail.day), trail.day) : copy.title}
        title={trail ? trailTitle(copy, trail) : copy.page.trail[kind]}
        onBack={onBack}
      />
      {trail ? (
        <View style={sideNav ? kit.columns : kit.stack}>
          <View style={sideNav ? [kit.column, kit.columnWide] : kit.stack}>
            <Card testID="control-trail-head">
              <View style={kit.stats}>
                {trailStats(copy, trail).map(({ label, value }) => (
                  <Stat key={label} label={label} value={value} />
                ))}
              </View>
            </Card>
            <StepsCard copy={copy} trail={trail} />
          </View>
          <View style={sideNav ? [kit.column, kit.columnNarrow] : kit.stack}>
            {trail.order && <CheckCard copy={copy} trail={trail} />}
            <NoteText>{copy.trail.privacy}</NoteText>
          </View>
        </View>
      ) : (
        <Loading frame={frame} query={query} />
      )}
    </View>
  );
}

type CardProps = { copy: ControlCopy; trail: ControlTrail };

/**
 * Steps are drawn in the order they came. The note about lateness is given once under the list, as
 * soon as at least one step is late.
 */
function StepsCard({ copy, trail }: CardProps) {
  const { steps } = trail;
  return (
    <Card testID="control-steps-list">
      <CardHead title={copy.trail.steps} />
      <NoteText>{copy.trail.lead}</NoteText>
      <View role="list" style={styles.steps}>
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: steps have no ids, and a journal only grows at its end
          <StepLine key={index} copy={copy} step={step} />
        ))}
      </View>
      {steps.some(({ late }) => late) && <NoteText>{copy.trail.lateNote}</NoteText>}
    </Card>
  );
}

/**
 * Absent and empty lines both give the note instead of a list. The total is the order's own figure
 * and is not added up from the lines; it is hidden when null but shown when it is 0.
 */
function CheckCard({ copy: { trail: words }, trail: { lines, order } }: CardProps) {
  return (
    <Card testID="control-lines">
      <CardHead title={words.inCheck} />
      {lines?.length ? (
        <View>
          {lines.map(({ name, quantity, total_minor }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dish may stand in a check twice
            <Line key={index} first={index === 0} title={`${name} × ${quantity}`} value={money(total_minor)} />
          ))}
        </View>
      ) : (
        <NoteText>{words.noLines}</NoteText>
      )}
      {order?.total_minor != null && (
        <View style={[kit.wrapRow, styles.total]}>
          <Text style={kit.answer}>{words.total}</Text>
          <Text style={kit.answer}>{money(order.total_minor)}</Text>
        </View>
      )}
    </Card>
  );
}

/**
 * The steps reach out of the card by their own padding of spacing.sm plus their border of 2, which
 * brings their text back in line with the card's other text. A change to either in StepLine has to
 * be matched here.
 */
const styles = StyleSheet.create({
  steps: { gap: 2, marginHorizontal: -spacing.sm - 2 },
  total: { justifyContent: "space-between" },
});
