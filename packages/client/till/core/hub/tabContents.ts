import type { ComponentType } from "react";
import { TillSetupApi } from "../api/TillSetupApi";
import type { EditingTabProps, TillLinks } from "../context";
import type { TillTab } from "./tillTabs";

/** What each tab draws. One that isn't named here isn't offered. */
export const tabContents: Partial<Record<TillTab, ComponentType<EditingTabProps & TillLinks>>> = {
  api: TillSetupApi,
};
