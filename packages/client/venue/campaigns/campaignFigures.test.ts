/*
 * Feeds campaign counts through `campaignFigures` with the English words and compares the
 * resulting lines. Each row overrides a few fields of a zeroed running campaign and lists what
 * should follow the opening "Where" line, which is expected even for a declined request.
 */
import type { CampaignCounts } from "../../core/api/campaigns";
import { campaignFigures } from "../vocabulary/campaignFigures";
import { campaignFiguresCopy } from "./campaignFiguresCopy";

/**
 * The group-only surface here is what makes the opening line read "Where: group decks." in every
 * row.
 */
const nothingYet: CampaignCounts = {
  state: "running",
  surfaces: ["group"],
  placements_limit: 2000,
  placements_counted: 0,
  placements_group: 0,
  placements_solo: 0,
  placements_unmeasured: 0,
  views_group_v1: 0,
  views_solo_v1: 0,
  views_group_v2: 0,
  views_solo_v2: 0,
};
/**
 * Matches the start of a line; the trailing space in "Another 4 " keeps 40 or 4,000 from passing.
 */
const starting = (text: string) => expect.stringMatching(`^${text}`);

test.each<[string, Partial<CampaignCounts>, unknown[]]>([
  ["a declined request has no figures", { state: "declined", placements_counted: 5 }, []],
  [
    "group placements without views are not measured",
    { placements_counted: 9, placements_group: 9 },
    ["Placements: 9 of 2,000", "Views by the strict measure: not measured", "!"],
  ],
  [
    "nothing measured has no line of views",
    { placements_counted: 9, placements_group: 9, placements_unmeasured: 9, views_group_v1: 4 },
    ["Placements: 9 of 2,000", starting("Another 4 "), "!", starting("9 placements have no")],
  ],
  [
    "solo placements without views are a true zero",
    { placements_counted: 7, placements_solo: 7 },
    [
      "Placements: 7 of 2,000 (0 in groups, 7 in “For you”)",
      "Views by the strict measure: 0 (0 in groups, 0 in “For you”)",
      starting("In “For you” the measure was on"),
    ],
  ],
])("%s", (_, counts, expected) => {
  // A warning is reduced to "!", so rows check its place among the lines but not its wording.
  const lines = campaignFigures({ ...nothingYet, ...counts }, campaignFiguresCopy.en).map(({ text, warning }) =>
    warning ? "!" : text,
  );
  expect(lines).toEqual(["Where: group decks.", ...expected]);
});
