/*
 * Tells how a venue answered its guests' requests: counts by state, the time taken to answer, what
 * was left open and why requests were declined. All of it is read from one block, and the button
 * at the end leads to the bookings page. A block with zero requests gets a single line instead.
 */
import { Text, View } from "react-native";
import type { GuestRequests } from "../../core/api/reports/analytics";
import { Stat } from "../kit/figures/Stat";
import { count } from "../kit/formats";
import type { AnalyticsFrame } from "../kit/frame";
import { kit } from "../kit/kit";
import { QuietButton } from "../kit/parts/buttons";
import { Line } from "../kit/parts/Line";
import { answerTime } from "./guestTexts";

/**
 * The order here is the order on screen. Each name is a key of the block and of `texts.items` at
 * once, so a new state needs both.
 */
const STATES = ["requests", "pending", "confirmed", "completed", "no_show", "rejected", "cancelled"] as const;
const REASONS = ["no_tables", "cannot_prepare", "other", "unspecified"] as const;

export function AnswersBody({ frame, block }: { frame: AnalyticsFrame; block: GuestRequests }) {
  const texts = frame.copy.guests.answers;
  if (block.requests === 0) {
    return (
      <Text testID="analytics-answers-none" style={kit.few}>
        {texts.none}
      </Text>
    );
  }
  const { pending, expired_unanswered: expired, cancelled_by_guest: byGuest, declined } = block;
  // Without `declined` the comparison is undefined > 0, which is false, so the list stays empty
  // and the lookups in `declined` below never run.
  const reasons = REASONS.filter((reason) => declined?.[reason] > 0);
  // The three remarks are tested by truthiness and end in an explicit null, so a count of 0 hides
  // its sentence and no bare 0 lands outside a Text, which React Native rejects.
  return (
    <>
      <View style={kit.stats}>
        {STATES.map((state) => {
          // A state without a figure is skipped, but a 0 is still shown.
          const n = block[state];
          return n == null ? null : (
            <Stat key={state} roomy label={texts.items[state]} value={count(n)} testID={`analytics-answers-${state}`} />
          );
        })}
      </View>
      <Text style={kit.body}>{texts.guestsIn(block.guests, count(block.guests))}</Text>
      <Text testID="analytics-answers-time" style={kit.answer}>
        {answerTime(frame, block)}
      </Text>
      {pending || expired || byGuest ? (
        <View>
          {pending ? <Text style={kit.body}>{texts.pending(pending)}</Text> : null}
          {expired ? <Text style={kit.body}>{texts.expired(expired)}</Text> : null}
          {byGuest ? <Text style={kit.body}>{texts.byGuest(byGuest)}</Text> : null}
        </View>
      ) : null}
      {reasons.length > 0 ? (
        <View>
          <Text style={kit.subhead}>{texts.reasons}</Text>
          {reasons.map((reason, index) => (
            <Line key={reason} first={index === 0} title={texts.reason[reason]} value={count(declined[reason])} />
          ))}
        </View>
      ) : null}
      <Text style={kit.meta}>{texts.note}</Text>
      <View style={kit.wrapRow}>
        <QuietButton
          label={texts.open}
          onPress={() => frame.venue.open({ page: "bookings" })}
          testID="analytics-open-bookings"
        />
      </View>
    </>
  );
}
