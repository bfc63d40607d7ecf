/*
 * Presents the best match in full: its kind, title and subtitle, then whichever it has of figures
 * and check lines, and last a way to open its page. Wording comes from the same helpers as the
 * result rows, so a match reads alike in both places. The parent decides where the button leads,
 * and leaving the handler out removes the button. A check is laid out inside the card, so it gets
 * no button even when a handler is given.
 */
import { Text, View } from "react-native";
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import { labelOf } from "../../../core/format/labelOf";
import { heading } from "../../../ui/a11y";
import { NoteText } from "../../../ui/text/NoteText";
import { entryFor } from "../../kit/entryFor";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { MainButton } from "../../kit/parts/buttons";
import { Card } from "../../kit/parts/Card";
import { Line } from "../../kit/parts/Line";
import { reportsWords } from "../copy/reportsCopy";
import { CheckLines } from "./CheckLines";
import { figureValue, foundSub, foundTitle } from "./foundWording";

type Props = {
  frame: AnalyticsFrame;
  found: ReportFound /** missing when the match leads nowhere */;
  /**
   * May be absent, and the button depends on it.
   */
  onOpen?: () => void;
};

export function TopCard({ frame, found, onOpen }: Props) {
  const words = reportsWords(frame).find;
  // Missing figures and an empty list both leave the block out. The note about a closed role needs
  // access to be present with open false; missing access shows nothing.
  const { kind, figures, check, access } = found;
  const title = foundTitle(frame, found);
  // False leaves the kind out of the subtitle, because the card already prints it above the title.
  const sub = foundSub(frame, found, false);
  // A kind with no button wording of its own borrows the one for screens, so the label is never
  // empty for an unfamiliar kind.
  const open = entryFor(words.open, kind) ?? words.open.screen;
  return (
    <Card testID="reports-find-top">
      <View style={{ gap: 2 }}>
        <Text style={kit.subhead}>{labelOf(words.kinds, kind)}</Text>
        <Text {...heading(2)} style={kit.answer} testID="reports-find-top-name">
          {title}
        </Text>
        {sub ? <NoteText testID="reports-find-top-sub">{sub}</NoteText> : null}
      </View>
      {figures?.length ? (
        <View>
          {figures.map((figure, index) => (
            <Line
              key={figure.metric}
              first={index === 0}
              title={labelOf(words.figures, figure.metric)}
              value={figureValue(frame, figure)}
              testID={`reports-find-figure-${figure.metric}`}
            />
          ))}
        </View>
      ) : null}
      {check && <CheckLines check={check} paid={words.paid} refunded={words.refunded} />}
      {access && !access.open && <NoteText testID="reports-find-top-closed">{words.closedRole}</NoteText>}
      {kind !== "check" && onOpen && (
        <MainButton label={open} said={`${open}: ${title}`} onPress={onOpen} testID="reports-find-open" />
      )}
    </Card>
  );
}
