/*
 * Draws one step of a trail as a row: the clock, what happened with its sum, then notes and tags.
 * The step's flags decide the tags, and in_finding also gives the row its frame and strong text.
 * Much of the same content is joined into a single label for screen readers.
 */
import { StyleSheet, Text, View } from "react-native";
import type { ControlTrailStep } from "../../../core/api/reports/control";
import { joined } from "../../../core/format/joined";
import { colors, radii, spacing, textStyle } from "../../../ui/tokens";
import { money } from "../../kit/formats";
import { kit } from "../../kit/kit";
import { Tag } from "../../kit/parts/Tag";
import { almatyClock } from "../../kit/period/periods";
import type { ControlCopy } from "../copy/controlCopy";
import { reasonLines } from "../findings/wording";
import { stepPeople, stepText } from "./trailWording";

export function StepLine({ copy, step }: { copy: ControlCopy; step: ControlTrailStep }) {
  const { in_finding, between, late, amount_minor } = step;
  const clock = almatyClock(step.at);
  const text = stepText(copy, step);
  // Only a missing sum is left out; a zero is still written as money.
  const sum = amount_minor != null && money(amount_minor);
  const people = stepPeople(copy, step);
  // The write-off is told only when it is false: true and unknown add nothing here, unlike on a
  // finding's page, which tells both answers. Empty entries are filtered out before drawing.
  const notes = [people, ...reasonLines(copy, step), step.write_off === false ? copy.page.writeOff.no : ""];
  const tags = [in_finding && copy.trail.flag, between && copy.trail.between, late && copy.trail.late];
  // As one accessible element the row is read by its label and not text by text, so a new tag has
  // to be added to the tags array as well as drawn below.
  return (
    <View
      accessible
      role="listitem"
      accessibilityLabel={joined([clock, text, sum, people, ...tags], ". ")}
      testID={in_finding ? "control-step-found" : undefined}
      style={[styles.step, in_finding && styles.found]}
    >
      <Text style={styles.clock}>{clock}</Text>
      <View style={[kit.grow, styles.lines]}>
        <Text style={in_finding ? kit.strong : kit.body}>{joined([text, sum], " · ")}</Text>
        {notes.filter(Boolean).map((note) => (
          <Text key={note} style={kit.meta}>
            {note}
          </Text>
        ))}
        {tags.some(Boolean) && (
          <View style={[kit.wrapRow, styles.tags]}>
            {in_finding && <Tag text={copy.trail.flag} tone="sky" />}
            {between && <Tag text={copy.trail.between} />}
            {late && <Tag text={copy.trail.late} tone="warn" />}
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Each step has a border of 2, transparent unless found colours it, so a marked row keeps the size
 * and text position of its neighbours. The clock's least width and equal-width digits keep the
 * texts beside it in one column.
 */
const styles = StyleSheet.create({
  step: {
    flexDirection: "row",
    gap: spacing.md,
    padding: spacing.sm,
    borderRadius: radii.control,
    borderWidth: 2,
    borderColor: "transparent",
  },
  found: { borderColor: colors.ink, backgroundColor: colors.surface },
  clock: { ...textStyle("body", colors.ink, "700"), minWidth: 44, fontVariant: ["tabular-nums"] },
  lines: { gap: 2 },
  tags: { gap: spacing.xs, marginTop: 2 },
});
