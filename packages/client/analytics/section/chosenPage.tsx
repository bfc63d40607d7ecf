import type { ReactNode } from "react";
import type { AnalyticsAccess } from "../../core/api/analytics";
import type { AnalyticsFrame } from "../kit/frame";
import { ClosedBlock } from "../kit/states/ClosedBlock";
import { ControlPage } from "../kit/states/ControlPage";
import { PreparedBlock } from "../kit/states/PreparedBlock";
import type { SectionRoute } from "./useSectionRoute";

/** A sub-page stands alone, without the head and the tabs. */
export type ChosenPage = { page: ReactNode; subPage?: boolean };

/** The page that the address names, first match first. */
export function chosenPage(frame: AnalyticsFrame, route: SectionRoute, access: AnalyticsAccess): ChosenPage {
  const { tab } = route;

  if (!access.open) return { page: <ClosedBlock frame={frame} section={tab} access={access} /> };

  if (tab === "control") return { page: <ControlPage frame={frame} /> };

  return { page: <PreparedBlock frame={frame} /> };
}
