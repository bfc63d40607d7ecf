/*
 * Builds the cache keys and requests for the control section of one place. Reads and marks go
 * through requestWhole with a sketch of where the lists sit in the answer; the two switch calls
 * use accountRequest and leave their answer untyped.
 */
import type { Day } from "../../core/api/common";
import type {
  ControlFeed,
  ControlFinding,
  ControlFindingAnswer,
  ControlMark,
  ControlSwitchBody,
  ControlTrail,
  ControlTrailRef,
} from "../../core/api/reports/control";
import { accountRequest, placePath } from "../../core/b2b/accountRequest";
import { withQuery } from "../../core/http/withQuery";
import { analyticsKeys } from "../kit/analyticsClient";
import { type Lists, requestWhole } from "../kit/requestWhole";

export type TrailKind = ControlTrailRef["kind"];

/**
 * Every control key begins with this one, so invalidating it reaches the feed, findings, marks and
 * trails of the place together.
 */
const all = (managerId: string, placeId: string) => [...analyticsKeys.place(managerId, placeId), "control"] as const;

export const controlKeys = {
  all,
  // The day is part of the key, so each day has its own entry, and null has one too.
  feed: (managerId: string, placeId: string, day: Day | null) => [...all(managerId, placeId), "feed", day] as const,
  finding: (managerId: string, placeId: string, id: string) => [...all(managerId, placeId), "finding", id] as const,
  marked: (managerId: string, placeId: string) => [...all(managerId, placeId), "marked"] as const,
  // The finding is in the key because the request sends it: one order opened from two findings
  // makes two entries.
  trail: (managerId: string, placeId: string, kind: TrailKind, id: string, findingId: string | null) =>
    [...all(managerId, placeId), kind, id, findingId] as const,
};

/**
 * Shared by the feed and the single finding, so a new list inside a finding is added here once.
 */
const FINDING_LISTS: Lists<ControlFinding> = { detail: { dishes: [] } };

/**
 * Segments are encoded one by one, so an id such as "a/b" becomes "a%2Fb" and cannot add a level
 * to the path.
 */
const path = (placeId: string, ...segments: string[]) =>
  `${placePath(placeId)}/control/${segments.map(encodeURIComponent).join("/")}`;

/**
 * A shape inside brackets describes each element: every day has findings, and every finding has
 * the lists above.
 */
export const getControlFeed = (placeId: string, token: string, day: Day | null, signal?: AbortSignal) =>
  requestWhole<ControlFeed>(
    token,
    withQuery(path(placeId, "feed"), { day }),
    { days: [{ findings: [FINDING_LISTS] }] },
    { signal },
  );

export const switchControlOn = (placeId: string, token: string, body: ControlSwitchBody): Promise<unknown> =>
  accountRequest(token, path(placeId, "switch"), { method: "POST", body });

export const switchControlOff = (placeId: string, token: string): Promise<unknown> =>
  accountRequest(token, path(placeId, "switch"), { method: "DELETE" });

export const getControlFinding = (placeId: string, token: string, id: string, signal?: AbortSignal) =>
  requestWhole<ControlFindingAnswer>(token, path(placeId, "findings", id), { finding: FINDING_LISTS }, { signal });

/**
 * PUT sets the mark and DELETE takes it away on the same path, and both answer in the form of
 * getControlFinding.
 */
export const markControlFinding = (placeId: string, token: string, id: string, checked: boolean) =>
  requestWhole<ControlFindingAnswer>(
    token,
    path(placeId, "findings", id, "checked"),
    { finding: FINDING_LISTS },
    { method: checked ? "PUT" : "DELETE" },
  );

export const getControlMarked = (placeId: string, token: string, signal?: AbortSignal) =>
  requestWhole<{ marks: ControlMark[] }>(token, path(placeId, "marked"), { marks: [] }, { signal });

/**
 * Fixes the folder first and returns the request function, so orders and shifts differ in their
 * path alone and share one answer shape.
 */
const trailOf =
  (folder: string) => (placeId: string, token: string, id: string, findingId: string | null, signal?: AbortSignal) =>
    requestWhole<ControlTrail>(
      token,
      withQuery(path(placeId, folder, id), { finding: findingId }),
      { steps: [{ dishes: [] }], lines: [], order: { methods: [] } },
      { signal },
    );

export const getControlOrder = trailOf("orders");
export const getControlShift = trailOf("shifts");
