/*
 * Narrows a string to one of four view names by exact match, giving null for anything else.
 */
import type { ControlTarget } from "../kit/targets";

const VIEWS = ["finding", "order", "shift", "marked"] as const;

export type ControlView = (typeof VIEWS)[number];
export type OpenControl = (target: ControlTarget) => void;

export const controlViewOf = (value: string | null | undefined): ControlView | null =>
  VIEWS.find((view) => view === value) ?? null;
