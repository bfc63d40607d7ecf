/*
 * Loads the control feed of one place and picks the screen for it: waiting, closed access, the
 * switch step or the feed. The checks run in that order because access and the switch state both
 * come with the answer, so neither can be judged before there is one. The feed is drawn only when
 * the switch state is "on". From then on a stale answer keeps the feed on screen and puts a band
 * with a retry above it.
 */
import { useQuery } from "@tanstack/react-query";
import { View } from "react-native";
import type { Day } from "../../../core/api/common";
import type { AnalyticsAccess } from "../../../core/api/reports/analytics";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { ClosedBlock } from "../../kit/states/ClosedBlock";
import { Drawn } from "../../kit/states/Drawn";
import { refused, staleOf } from "../../kit/states/failures";
import { StaleBand } from "../../kit/states/StaleBand";
import { Waiting } from "../../kit/states/Waiting";
import { ControlRoleBlock } from "../ControlRoleBlock";
import { controlKeys, getControlFeed } from "../controlClient";
import type { OpenControl } from "../controlView";
import { controlWordsOf } from "../copy/controlCopy";
import { SwitchStep } from "../switch/SwitchStep";
import { Feed } from "./Feed";

const POLL_MS = 60_000;

type Props = { frame: AnalyticsFrame; day: Day | null; onOpen: OpenControl; onDay: (day: Day | null) => void };

export function ControlFeedView({ frame, day, onOpen, onDay }: Props) {
  const { managerId, place, token } = frame.venue;
  const copy = controlWordsOf(frame.locale);
  // The day goes into the key, so each week asked for is a query of its own, and a step to a week
  // not loaded yet passes through Waiting again.
  const query = useQuery({
    queryKey: controlKeys.feed(managerId, place.id, day),
    queryFn: ({ signal }) => getControlFeed(place.id, token, day, signal),
    retry: false,
    // The owner may be back from accepting them in the till.
    refetchOnMount: ({ state }) => (state.data?.switch?.state === "staff_terms" ? "always" : true),
    // A refusal ends the polling; after any other error the next try still comes a minute later.
    refetchInterval: ({ state }) => (refused(state.error) ? false : POLL_MS),
  });
  const feed = query.data;
  // A failed refetch leaves the earlier data in place, so this branch is for having no answer at
  // all.
  if (!feed) return <Waiting frame={frame} query={query} label={copy.feed.loading} />;
  if (!feed.access?.open) return <ControlClosed frame={frame} access={feed.access} />;
  // A missing switch lands here too, since undefined is not "on".
  if (feed.switch?.state !== "on") return <SwitchStep frame={frame} state={feed.switch} />;

  const stale = staleOf(query);
  return (
    <View style={kit.stack} testID="control-feed">
      {stale && <StaleBand frame={frame} kind={stale} generatedAt={feed.generated_at} retry={() => query.refetch()} />}
      <Drawn frame={frame} query={query}>
        <Feed frame={frame} copy={copy} feed={feed} onOpen={onOpen} onDay={onDay} />
      </Drawn>
    </View>
  );
}

function ControlClosed({ frame, access }: { frame: AnalyticsFrame; access: AnalyticsAccess }) {
  if (access?.reason === "role") return <ControlRoleBlock frame={frame} />;
  return <ClosedBlock frame={frame} section="control" access={access} />;
}
