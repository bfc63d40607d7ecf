/*
 * Joins both sets of drawings in one object, so that a single import can load them together.
 */
import { navigationDrawings } from "./navigationDrawings";
import { serviceDrawings } from "./serviceDrawings";
import type { Shape } from "./shapes";

export type SoftIconName = keyof typeof serviceDrawings;
export type Drawings = {
  service: Readonly<Record<SoftIconName, readonly Shape[]>>;
  /**
   * Partial, because SoftIcon falls back to service.
   */
  navigation: Readonly<Partial<Record<SoftIconName, readonly Shape[]>>>;
};

export const drawings: Drawings = { service: serviceDrawings, navigation: navigationDrawings };
