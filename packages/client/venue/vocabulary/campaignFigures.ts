/*
 * Turns the counts of a campaign into lines of text, with all wording supplied by the caller. The
 * surfaces come first; a campaign that is only requested or was declined stops there. The others
 * go on to placements, views and notes on what could not be measured. The order of the lines is
 * the order in which they are pushed.
 */
import type { CampaignCounts, CampaignSurface } from "../../core/api/campaigns";

/** The cabinet and the console word the same figures differently. */
export type FigureWords = {
  count: (value: number) => string;
  surfaceNames: Record<CampaignSurface, string>;
  where: (list: string) => string;
  placements: (counted: string, limit: string) => string;
  /**
   * Receives both parts already worded, and the group part or the solo part may be `notMeasured`
   * instead of a number.
   */
  bySurface: (group: string, solo: string) => string;
  viewsStrict: (count: string) => string;
  viewsEarlier: (count: string) => string;
  unmeasured: (count: string) => string;
  notMeasured: string;
  measuredNone: string;
  partialNote: string;
};

/** A `warning` is drawn as a `PartialCountNote`, the others as muted text. */
export type FigureLine = { text: string; warning?: true };

/** Where a campaign shows and what it has done. No views count as "0" only where the measure is known to have worked. */
export function campaignFigures(campaign: CampaignCounts, copy: FigureWords): FigureLine[] {
  const surfaces = campaign.surfaces ?? [];
  const lines: FigureLine[] = [
    { text: copy.where(surfaces.map((each) => copy.surfaceNames[each] ?? each).join(", ")) },
  ];
  if (campaign.state === "requested" || campaign.state === "declined") return lines;

  const { placements_counted: counted, placements_group: group, placements_solo: solo } = campaign;
  const { placements_unmeasured: unmeasured, views_group_v2: groupViews, views_solo_v2: soloViews } = campaign;
  const earlier = campaign.views_group_v1 + campaign.views_solo_v1;
  // A zero for groups is believed only if there were no group placements, nothing was unmeasured
  // and no v1 views exist. For solo the absence of v1 views is enough.
  const groupClean = group === 0 && unmeasured === 0 && campaign.views_group_v1 === 0;
  const soloClean = campaign.views_solo_v1 === 0;
  const allClean = groupClean && soloClean;

  const { count } = copy;
  // A positive number is shown even when the measure is in doubt; only a doubtful zero is replaced
  // by words. With 3 group and 2 solo placements, no views and nothing unmeasured, the total and
  // the group part read as not measured, while the solo part reads as 0.
  const views = (value: number, clean: boolean) => (value > 0 || clean ? count(value) : copy.notMeasured);
  // Brings its own leading blank, so it can be appended as it is. A solo placement shows the split
  // even if "solo" is no longer among the surfaces.
  const split = (inGroups: string, inSolo: string) =>
    surfaces.includes("solo") || solo > 0 ? ` ${copy.bySurface(inGroups, inSolo)}` : "";

  lines.push({
    text: copy.placements(count(counted), count(campaign.placements_limit)) + split(count(group), count(solo)),
  });
  // With every counted placement unmeasured, or none counted at all, there is nothing to base a
  // number of views on.
  if (counted > unmeasured) {
    const total = copy.viewsStrict(views(groupViews + soloViews, allClean));
    lines.push({ text: total + split(views(groupViews, groupClean), views(soloViews, soloClean)) });
  }
  if (solo > 0 && soloViews === 0 && soloClean) lines.push({ text: copy.measuredNone });
  if (earlier > 0) lines.push({ text: copy.viewsEarlier(count(earlier)) });
  if (!allClean) lines.push({ text: copy.partialNote, warning: true });
  // Any unmeasured placement also makes `groupClean` false, so this line always follows the
  // partial note.
  if (unmeasured > 0) lines.push({ text: copy.unmeasured(count(unmeasured)) });
  return lines;
}
