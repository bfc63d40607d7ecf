/*
 * Turns the settled query into what is seen under the search field: suggestions for an empty
 * query, a waiting state until an answer arrives, a line saying nothing was found, or the best
 * match as a card with the rest as rows. Pressing a suggestion sends its text back up as a new
 * query. Pressing a match either goes to a page through the parent or, for a check, opens a sheet
 * here. The order of the early returns matters, since each relies on the one before it.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import type { ReportFound } from "../../../core/api/reports/reportsHub";
import { heading } from "../../../ui/a11y";
import type { SoftIconName } from "../../../ui/icons/SoftIcon";
import { NoteText } from "../../../ui/text/NoteText";
import { entryFor } from "../../kit/entryFor";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { QuietButton } from "../../kit/parts/buttons";
import { Row, RowGroup } from "../../kit/parts/Row";
import { Waiting } from "../../kit/states/Waiting";
import type { FindTarget } from "../../kit/targets";
import { reportsWords } from "../copy/reportsCopy";
import { CheckWindow } from "./CheckWindow";
import { findTarget } from "./findTarget";
import { foundSub, foundTitle } from "./foundWording";
import { TopCard } from "./TopCard";
import { useSearch } from "./useSearch";

/**
 * Typed as a full record, so adding a kind to the API type fails to compile until it gets an icon.
 */
const ICONS: Record<ReportFound["kind"], SoftIconName> = {
  check: "catalogue",
  dish: "menu",
  category: "menu",
  product: "leaf",
  waiter: "profile",
  supplier: "taxi",
  period: "booking",
  screen: "document",
};

type Props = { frame: AnalyticsFrame; q: string; onAsk: (q: string) => void; onGo: (target: FindTarget) => void };

export function FindResults({ frame, q, onAsk, onGo }: Props) {
  const words = reportsWords(frame).find;
  const { query, recent } = useSearch(frame.venue, q);
  // Holds the whole match, because the sheet takes its title and subtitle from it as well as the
  // check.
  const [check, showCheck] = useState<ReportFound | null>(null);
  // Gives the press handler for a match, or undefined when it leads nowhere; the top card then
  // shows no button.
  const opener = (found: ReportFound) => {
    // Must come before the lookup of a page: findTarget has no page for checks and would return
    // null.
    if (found.kind === "check") return () => showCheck(found);
    const target = findTarget(found, frame.venue);
    return target ? () => onGo(target) : undefined;
  };

  // Has to precede the data check: the query is disabled for empty text and has no data, so the
  // waiting state would otherwise show forever.
  if (!q) {
    return (
      <View style={kit.stack} testID="reports-find-empty">
        {recent.length > 0 && (
          <Suggestions title={words.recent} texts={recent} onAsk={onAsk} testID="reports-find-recent" />
        )}
        <Suggestions title={words.try} texts={words.examples} onAsk={onAsk} testID="reports-find-example" />
        <NoteText>{words.hint}</NoteText>
      </View>
    );
  }
  // Tests for data, not status, so an answer already received stays visible if a later refresh
  // fails.
  if (!query.data) return <Waiting frame={frame} query={query} label={words.searching} />;
  const { top, results } = query.data;
  // The top match alone decides whether something was found; without it the other results aren't
  // looked at.
  if (!top) {
    return (
      <Text style={kit.few} testID="reports-find-none">
        {words.none(query.data.q ?? q)}
      </Text>
    );
  }
  return (
    <View style={kit.stack}>
      <TopCard frame={frame} found={top} onOpen={opener(top)} />
      {results?.length ? (
        <>
          <Text {...heading(2)} style={kit.subhead}>
            {words.more}
          </Text>
          <RowGroup>
            {results.map((found, index) => (
              <Row
                key={`${found.kind} ${found.id}`}
                first={index === 0}
                icon={entryFor(ICONS, found.kind)}
                title={foundTitle(frame, found)}
                sub={foundSub(frame, found)}
                onPress={opener(found)}
                testID={`reports-find-result-${index + 1}`}
              />
            ))}
          </RowGroup>
        </>
      ) : null}
      {check && <CheckWindow frame={frame} found={check} onClose={() => showCheck(null)} />}
    </View>
  );
}

/**
 * The texts serve as React keys too, so they must differ from each other. Recent queries do,
 * because withRecent removes repeats.
 */
type SuggestionsProps = { title: string; texts: string[]; onAsk: (q: string) => void; testID: string };

function Suggestions({ title, texts, onAsk, testID }: SuggestionsProps) {
  return (
    <>
      <Text {...heading(2)} style={kit.subhead}>
        {title}
      </Text>
      <View style={kit.wrapRow}>
        {texts.map((text, index) => (
          <QuietButton small key={text} onGrey label={text} onPress={() => onAsk(text)} testID={`${testID}-${index}`} />
        ))}
      </View>
    </>
  );
}
