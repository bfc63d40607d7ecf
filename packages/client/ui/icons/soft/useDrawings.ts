/*
 * Returns the drawings at once, so native icons never render empty.
 */
import { type Drawings, drawings } from "./drawings";

export function useDrawings(): Drawings | null {
  return drawings;
}
