/*
 * Assigns one station to the dishes of a section that `sectionTargets` picks for it. Choosing a
 * station sets the targets, the button hands them to `useSectionRun`, and `statusText` turns the
 * run's progress and problem into the line under the choice. While the run goes, the station
 * choice, the button and the close link are held.
 */
import { useState } from "react";
import { View } from "react-native";
import type { TillMenuItem, TillStation } from "../../core/api/ownTill/tillCatalogue";
import { Button } from "../../ui/buttons/Button";
import type { TabProps } from "../kit/context";
import type { TillTexts } from "../kit/copy/tillSetupCopy";
import { FormTitle, kit, LinkAction, Note, type OpenForms, useLockReport } from "../kit/kit";
import { useMenuRenewal } from "../kit/reads/useMenu";
import { needsRefresh, problemText } from "../kit/tillProblem";
import { sectionTargets } from "./dishList";
import { StationChoice } from "./StationChoice";
import { useSectionRun } from "./useSectionRun";

type SectionStationProps = TabProps & {
  forms: OpenForms;
  name: string;
  section: string;
  /** all of the section, whatever the search shows */
  items: TillMenuItem[];
  /** the working ones */
  stations: TillStation[];
};

/**
 * The order of the tests matters: progress also exists after a run has ended, so running is asked
 * first, then a problem, and what remains is a finished run. One that stops at 5 of 12 names the
 * dish, both numbers and the problem.
 */
function statusText(c: TillTexts, { progress, running, problem }: ReturnType<typeof useSectionRun>, targets: number) {
  const t = c.menu;
  if (!progress) return targets > 0 ? t.sectionCount(targets) : t.sectionNothing;
  const { done, total, stoppedAt } = progress;
  if (running) return t.sectionProgress(done, total);
  if (problem) return `${t.sectionStopped(stoppedAt ?? "", done, total)} ${problemText(problem, c)}`;
  return total > 0 ? t.sectionDone(done) : t.sectionNothing;
}

/** One station for all the dishes of a section. */
export function SectionStation({ ctx, forms, name, section, items, stations }: SectionStationProps) {
  const { c } = ctx;
  const [station, setStation] = useState<string | null>(null);
  const run = useSectionRun(ctx);
  const renew = useMenuRenewal(ctx);
  useLockReport(forms, name, run.running);
  // Worked out anew at each draw, so it follows the menu as dishes change. An empty list disables
  // the button only while there is no progress yet.
  const targets = station ? sectionTargets(items, station) : [];
  // The status line reads the run's progress and problem, so the last run is forgotten here; its
  // result would otherwise stand under the newly chosen station.
  const choose = (id: string | null) => {
    setStation(id);
    run.forget();
  };
  const refresh = () => {
    // Closes the form before the menu is renewed, so its choice of station and its run are not
    // carried over to the new data.
    forms.close(name);
    renew();
  };

  return (
    <View style={kit.itemActive}>
      <FormTitle>{c.menu.sectionStationOf(section)}</FormTitle>
      <StationChoice c={c} choices={stations} value={station} disabled={run.running} onChange={choose} />
      {station ? (
        <Note live tone={run.problem ? "alert" : "muted"}>
          {statusText(c, run, targets.length)}
        </Note>
      ) : null}
      {needsRefresh(run.problem) ? <LinkAction icon="refresh" label={c.refresh} onPress={refresh} /> : null}
      <View style={kit.actions}>
        <Button
          label={run.running ? c.saving : c.menu.sectionAssign}
          loading={run.running}
          disabled={!run.progress && targets.length === 0}
          onPress={() => station && run.start({ targets, station_id: station })}
          style={kit.selfStart}
        />
        <LinkAction label={c.close} disabled={run.running} onPress={() => forms.close(name)} style={kit.selfCentre} />
      </View>
    </View>
  );
}
