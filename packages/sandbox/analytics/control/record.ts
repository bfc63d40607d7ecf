import type { Day, Uuid } from "../../../client/core/api/common";
import type { ControlFinding, ControlSwitch } from "../../../client/core/api/reports/control";

export type UnmarkedFinding = Omit<ControlFinding, "checked">;

/** What Control keeps in the World; the findings themselves follow from the till's history. */
export type ControlRecord = {
  /** By restaurant, which is the venues of one name; one with Control off is missing. */
  switched_on: Map<string, NonNullable<ControlSwitch["switched_on"]>>;
  /** By finding. */
  marks: Map<string, NonNullable<ControlFinding["checked"]>>;
  /** Put in by a test. */
  added: { place_id: Uuid; day: Day; finding: UnmarkedFinding }[];
};

export const emptyControl = (): ControlRecord => ({ switched_on: new Map(), marks: new Map(), added: [] });
