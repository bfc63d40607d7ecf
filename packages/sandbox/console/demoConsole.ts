/*
 * Builds the state in which the console starts: no keys, ceremonies or sessions, the level "high"
 * for every group, ten idle minutes and a few guest reports. The reports are dated back from the
 * given moment, so they look equally recent whenever the sandbox is started.
 */
import { DAY, HOUR } from "../almaty";
import { demoId } from "../demoPlaces";
import { instant } from "../instant";
import type { ConsoleRecord, GuestReport } from "./record";

export const reportId = (number: number) => demoId("f6b80000", number);
const guestId = (number: number) => demoId("f6b90000", number);

/**
 * The constant type keeps the literal values, so they fit the narrower types of a report's
 * members.
 */
export const BLANK_REPORT = {
  target: "participant",
  target_name: null,
  circle_name: null,
  target_user_id: null,
  circle_id: null,
  context: "session",
  reason: "offensive",
  status: "open",
} as const;

function demoReports(now: number): GuestReport[] {
  const spammer = { target_name: "Заработок от 500 000 в день", target_user_id: guestId(1), reason: "spam" } as const;
  // Each row pairs an age with the members that differ from the blank report, newest first.
  const rows: [ago: number, Partial<GuestReport>][] = [
    [2 * HOUR, { ...spammer, context: "invite" }],
    [
      7 * HOUR,
      {
        target: "group_name",
        circle_name: "Ужин без этого зануды Ерлана",
        circle_id: demoId("f6ba0000", 1),
        context: "circle",
      },
    ],
    [DAY, spammer],
    [
      6 * DAY,
      { target_name: "Поддержка Tavo", target_user_id: guestId(2), reason: "impersonation", status: "actioned" },
    ],
  ];
  // Ids count from 1 in row order, so moving a row changes its id. The row is spread last and
  // overrides the blank values.
  return rows.map(([ago, report], index) => ({
    ...BLANK_REPORT,
    id: reportId(index + 1),
    created_at: instant(now - ago),
    ...report,
  }));
}

export const demoConsole = (now: number): ConsoleRecord => ({
  keys: [],
  ceremonies: new Map(),
  sessions: new WeakMap(),
  terms: {
    groups: {
      content: "high",
      moderation: "high",
      reviews: "high",
      campaigns: "high",
      managers: "high",
      claims: "high",
      till: "high",
    },
    idle_seconds: 600,
  },
  reports: demoReports(now),
  banned: new Set([guestId(2)]),
});
