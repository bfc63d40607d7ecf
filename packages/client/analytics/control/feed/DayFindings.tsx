/*
 * Shows what was found on one day: a card for each finding, or a single calm card with the state
 * of the day when there are none. Each finding card has two ways out, one to the finding itself
 * and one to its trail. Both first remember the control that was pressed, under a key holding the
 * day, and then call onOpen. On the way back that key tells the feed which day to show again.
 */
import { StyleSheet, Text, View } from "react-native";
import type { Day } from "../../../core/api/common";
import type { ControlDay, ControlFinding } from "../../../core/api/reports/control";
import { joined } from "../../../core/format/joined";
import { FocusPressable } from "../../../ui/buttons/press";
import { radii, spacing } from "../../../ui/tokens";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { Tag } from "../../kit/parts/Tag";
import { useOpener } from "../../kit/useOpener";
import type { OpenControl } from "../controlView";
import type { ControlCopy } from "../copy/controlCopy";
import { trailTarget } from "../findings/trailTarget";
import { amountLine, limitLine, ruleTitle, trailName, whoLine } from "../findings/wording";
import { dayStateText } from "./feedRules";
import { openerKey } from "./useChosenDay";

type Shared = { copy: ControlCopy; onOpen: OpenControl };

export function DayFindings({ copy, day, onOpen }: Shared & { day: ControlDay }) {
  // A missing list counts the same as an empty one. The text still depends on the state, so a
  // closed or uncounted day does not read as a calm one.
  if (!day.findings?.length) {
    return (
      <Card testID="control-day-calm">
        <Text style={kit.body}>{dayStateText(copy, day)}</Text>
      </Card>
    );
  }
  return (
    <View style={kit.stack} testID="control-findings">
      {day.findings.map((finding) => (
        <FindingCard key={finding.id} copy={copy} day={day.day} finding={finding} onOpen={onOpen} />
      ))}
    </View>
  );
}

function FindingCard({ copy, day, finding, onOpen }: Shared & { day: Day; finding: ControlFinding }) {
  const { id, rule, trail } = finding;
  // The key carries the day as its second word: the finding 7 of 2026-03-17 gives "control
  // 2026-03-17 7".
  const [mainRef, rememberMain] = useOpener(openerKey(day, id));
  // The ending keeps this key apart from the one of the main button. It stands after the day, so
  // reading the day back from the key is not disturbed.
  const [trailRef, rememberTrail] = useOpener(openerKey(day, `${id} trail`));
  // Remembering comes before opening, because the feed leaves the screen once another view is
  // open.
  const openFinding = () => {
    rememberMain();
    onOpen({ view: "finding", id });
  };
  const openTrail = () => {
    rememberTrail();
    onOpen(trailTarget(finding));
  };
  const title = ruleTitle(copy, rule);
  const amount = amountLine(copy, finding);
  const who = whoLine(copy, finding);
  const limit = limitLine(copy, finding);
  // The upper part is one button, so its label gathers all the lines inside it for a screen
  // reader. The trail button stands outside it and takes its own press.
  return (
    <Card testID={`control-finding-${rule}`}>
      <FocusPressable
        accessibilityRole="button"
        accessibilityLabel={joined([title, copy.single, amount, who, limit], ". ")}
        ref={mainRef}
        onPress={openFinding}
        testID={`control-open-${id}`}
        style={styles.main}
      >
        <View style={[kit.wrapRow, styles.head]}>
          <Text style={[kit.strong, styles.title]}>{title}</Text>
          <Tag text={copy.single} tone="sky" />
        </View>
        <Text style={kit.answer}>{amount}</Text>
        {who ? <Text style={kit.body}>{who}</Text> : null}
        {limit ? <Text style={kit.meta}>{limit}</Text> : null}
      </FocusPressable>
      <View style={kit.wrapRow}>
        <QuietButton
          small
          label={trailName(copy, trail)}
          buttonRef={trailRef}
          onPress={openTrail}
          testID={`control-trail-${id}`}
        />
      </View>
    </Card>
  );
}

/**
 * The negative margin takes back room that the padding and the border add, so the pressable area
 * is larger than its text without pushing it inwards. The transparent border holds its two points
 * from the start, so colouring it would not move anything.
 */
const styles = StyleSheet.create({
  main: {
    gap: spacing.xs,
    margin: -6,
    padding: spacing.xs,
    borderRadius: radii.inner,
    borderWidth: 2,
    borderColor: "transparent",
  },
  head: { justifyContent: "space-between", rowGap: spacing.xs },
  title: { flexShrink: 1 },
});
