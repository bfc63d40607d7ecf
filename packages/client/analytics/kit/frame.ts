import type { Day } from "../../core/api/common";
import type { Locale } from "../../core/i18n/locale";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import type { AnalyticsCopy } from "./copy/analyticsCopy";
import type { AnalyticsTillCopy } from "./copy/analyticsTillCopy";
import type { CardTarget } from "./targets";

export type HelpKey = keyof AnalyticsTillCopy["help"] | keyof AnalyticsCopy["help"]["topics"];

/** What every page, sheet and state card of the reports is handed. */
export type AnalyticsFrame = {
  venue: VorodazeVenue;
  copy: AnalyticsCopy;
  words: AnalyticsTillCopy;
  locale: Locale;
  /** The Almaty day on the server's clock, never the device's; empty until the server has answered. */
  today: Day;
  /** Null closes the help sheet. */
  openHelp: (topic: HelpKey | null) => void;
  /** Missing outside the section, where no card can open. */
  openCard?: (card: CardTarget) => void;
};
