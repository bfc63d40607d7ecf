/*
 * Finds the help texts of a topic and builds the button that opens them.
 */
import type { HelpTopic } from "../copy/helpTopic";
import type { AnalyticsFrame, HelpKey } from "../frame";
import type { HelpTarget } from "../parts/HelpButton";

export function helpWords({ copy, words }: AnalyticsFrame, topic: HelpKey): HelpTopic {
  // The frame's own words are spread last, so they win over a shared topic of the same key.
  return { ...copy.help.topics, ...words.help }[topic];
}

/** The help button of a card or a page. */
export function helpOf(frame: AnalyticsFrame, topic: HelpKey): HelpTarget {
  return {
    label: frame.copy.help.open(helpWords(frame, topic).title),
    onPress: () => frame.openHelp(topic),
    testID: `analytics-help-${topic}`,
  };
}
