/*
 * Reads the report settings and, once they are there, lists them as rows that open one sheet each,
 * apart from the font row, which only tells something. The page component owns the query and the
 * waiting state; the inner one gets settings that are surely present and keeps the name of the
 * open sheet. What a viewer may open depends on can_edit and, for the goal, on whether its figures
 * are open.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ReportSettings } from "../../../core/api/reports/reportsHub";
import { labelOf } from "../../../core/format/labelOf";
import { NoteText } from "../../../ui/text/NoteText";
import { money } from "../../kit/formats";
import type { AnalyticsFrame } from "../../kit/frame";
import { kit } from "../../kit/kit";
import { PageHead } from "../../kit/parts/PageHead";
import { Row, RowGroup } from "../../kit/parts/Row";
import { Waiting } from "../../kit/states/Waiting";
import { reportsWords } from "../copy/reportsCopy";
import { FileSheet } from "../files/FileSheet";
import { GoalSheet } from "./GoalSheet";
import { PinsSheet } from "./PinsSheet";
import { SourcesSheet } from "./SourcesSheet";
import { useReportSettings } from "./useReportSettings";

export function SettingsPage({ frame, onBack }: { frame: AnalyticsFrame; onBack: () => void }) {
  const { back, title, loading } = frame.copy;
  // The second argument asks for the read, yet the hook still holds it back when managesHub says
  // no for this venue.
  const query = useReportSettings(frame, true);
  // Data is tested before anything else, so settings already read stay on screen when a later read
  // fails.
  return (
    <View style={[kit.stack, kit.readable]} testID="reports-settings-page">
      <PageHead back={back} eyebrow={title} title={reportsWords(frame).settings.title} onBack={onBack} />
      {query.data ? (
        <Settings frame={frame} settings={query.data} />
      ) : (
        <Waiting frame={frame} query={query} label={loading} />
      )}
    </View>
  );
}

/**
 * These names also pick the row titles, through words[name] in opens, so a new one needs a title
 * in the settings copy.
 */
type SheetName = "goal" | "pins" | "accountant" | "sources";

function Settings({ frame, settings }: { frame: AnalyticsFrame; settings: ReportSettings }) {
  const { venue } = frame;
  const { settings: words, pins } = reportsWords(frame);
  // One name for all the sheets, so two can never be open together. Closing unmounts the sheet,
  // and the next opening starts again from the current settings.
  const [sheet, setSheet] = useState<SheetName | null>(null);
  const { goal, can_edit } = settings;
  const counted = goal?.access?.open === true;
  // Closed access wins over a stored sum: with access shut the row says noTill even if goal_minor
  // is set. With access open, null gives noGoal, while 0 still counts as a sum and goes to money.
  const goalSub = !counted ? words.noTill : goal.goal_minor == null ? words.noGoal : money(goal.goal_minor);
  // Labels keep the stored order of the pins; without a list the row simply gets no sub line.
  const pinned = settings.pins?.map((figure) => labelOf(pins.labels, figure)).join(", ");
  // Spread into a row, this gives it a title, and a press handler only when allowed. Viewers who
  // cannot edit still open the accountant and sources sheets, which pass true here.
  const opens = (name: SheetName, allowed: boolean) => ({
    title: words[name],
    onPress: allowed ? () => setSheet(name) : undefined,
  });
  const close = () => setSheet(null);

  return (
    <>
      {!can_edit && <NoteText testID="reports-settings-read-only">{words.readOnly}</NoteText>}
      <RowGroup>
        <Row first icon="trophy" sub={goalSub} {...opens("goal", can_edit && counted)} testID="reports-settings-goal" />
        <Row icon="star" sub={pinned} {...opens("pins", can_edit)} testID="reports-settings-pins" />
        <Row
          icon="document"
          sub={words.accountantSub}
          {...opens("accountant", true)}
          testID="reports-settings-accountant"
        />
        <Row icon="info" sub={words.sourcesSub} {...opens("sources", true)} testID="reports-settings-sources" />
        <Row icon="language" title={words.font} sub={words.fontSub} testID="reports-settings-font" />
      </RowGroup>
      {sheet === "goal" && <GoalSheet frame={frame} goal={goal} onClose={close} />}
      {sheet === "pins" && <PinsSheet frame={frame} settings={settings} onClose={close} />}
      {sheet === "accountant" && (
        <FileSheet
          frame={frame}
          fixed={null}
          invite={venue.can("owner") && venue.role === "venue_manager"}
          onClose={close}
        />
      )}
      {sheet === "sources" && <SourcesSheet frame={frame} onClose={close} />}
    </>
  );
}
