/*
 * Handles reports about guests and group names: lists them, dismisses them, and hides names, bans,
 * unbans or renames. A decision that may rest on a report first checks the passkey's answer, then
 * closes that report through `close`, then changes the reports or the set of banned guests. Both
 * are kept in `world.console`, and `reportView` works out `target_banned` and `open_on_target` on
 * reading, so they follow later decisions. `addReport` puts new reports into the same list.
 */
import { randomUUID } from "node:crypto";
import type { ManageGuestReport } from "../../client/core/api/console";
import type { Act, Route } from "../area";
import { instant } from "../instant";
import { Refusal } from "../Refusal";
import { flag, nullable, oneOf, optional, record, text } from "../read";
import type { World } from "../world";
import { BLANK_REPORT } from "./demoConsole";
import { checkConfirmed, found, inGroup } from "./inConsole";
import type { GuestReport } from "./record";

const { read, low, high } = inGroup("moderation");

const maybeText = optional(nullable(text()));
/**
 * `report_id` is null when the decision does not come from a report.
 */
const readOccasion = record({ report_id: nullable(text()) });
const readRenaming = record({ name: nullable(text(200, 1)), report_id: nullable(text()) });
const readReport = record({
  id: optional(text()),
  created_at: optional(text()),
  target: optional(oneOf("participant", "group_name")),
  target_name: maybeText,
  circle_name: maybeText,
  target_user_id: maybeText,
  target_banned: optional(flag),
  circle_id: maybeText,
  context: optional(oneOf("session", "circle", "invite")),
  reason: optional(oneOf("offensive", "spam", "impersonation", "other")),
  status: optional(oneOf("open", "actioned", "dismissed")),
});

const isOpen = ({ status }: GuestReport) => status === "open";
const changedMeanwhile = () => new Refusal(409, "REPORT_STATE", "This has been decided already.");
/**
 * Finds reports by the guest's id alone, whatever their status.
 */
const about = (world: World, userId: string) =>
  world.console.reports.filter(({ target_user_id }) => target_user_id === userId);

/**
 * The two added fields depend on other records. A guest with two open reports and one dismissed
 * shows 2 on all three; a report with no guest id shows false and 0.
 */
function reportView(world: World, report: GuestReport): ManageGuestReport {
  const { target_user_id: userId } = report;
  return {
    ...report,
    target_banned: userId !== null && world.console.banned.has(userId),
    open_on_target: userId === null ? 0 : about(world, userId).filter(isOpen).length,
  };
}

/**
 * A report leaves "open" once; a second decision gets 409, an unknown id 404, and null does
 * nothing. It throws before changing anything, so callers run it ahead of their own changes.
 */
function close(world: World, reportId: string | null, status: "actioned" | "dismissed") {
  if (reportId === null) return;
  const report = found(world.console.reports.find(({ id }) => id === reportId));
  if (!isOpen(report)) throw changedMeanwhile();
  report.status = status;
}

export const addReport: Act = (world, body) => {
  // `target_banned` is taken out because it is not stored on the report; it only decides whether
  // the guest joins the banned set.
  const { target_banned, ...given } = readReport(body);
  // Later spreads win: the blank report, then a fresh id and time, then defaults that suit the
  // target, then the given values.
  const report: GuestReport = {
    ...BLANK_REPORT,
    id: randomUUID(),
    created_at: instant(world.clock()),
    ...(given.target === "group_name"
      ? { circle_id: randomUUID(), circle_name: "Скидки тут", context: "circle" }
      : { target_user_id: randomUUID(), target_name: "Админ Tavo" }),
    ...given,
  };
  if (target_banned && report.target_user_id) world.console.banned.add(report.target_user_id);
  // Goes to the front, as the list is kept newest first.
  world.console.reports.unshift(report);
  return reportView(world, report);
};

export const reportRoutes: Route[] = [
  read("/reports", ({ world, query }) => ({
    items: world.console.reports
      .filter((report) => query.get("status") === "all" || isOpen(report))
      .map((report) => reportView(world, report)),
  })),
  low("/reports/:reportId/dismiss", ({ world, param }) => close(world, param("reportId"), "dismissed")),
  high("/guests/:userId/hide-name", (call) => {
    const [userId, occasion] = [call.param("userId"), readOccasion(call.body)];
    // The occasion is the confirmed payload, so an answer given for one report cannot be used with
    // another.
    checkConfirmed(call, "guest_hide_name", userId, occasion);
    close(call.world, occasion.report_id, "actioned");
    // Clears the name on all of the guest's reports, the closed ones too.
    for (const report of about(call.world, userId)) report.target_name = null;
  }),
  high("/guests/:userId/ban", (call) => {
    const { world } = call;
    const [userId, occasion] = [call.param("userId"), readOccasion(call.body)];
    checkConfirmed(call, "guest_ban", userId, occasion);
    // Must precede `close`: otherwise a repeated ban would mark the report as actioned and then be
    // refused.
    if (world.console.banned.has(userId)) throw changedMeanwhile();
    close(world, occasion.report_id, "actioned");
    world.console.banned.add(userId);
    // The reports are all that the sandbox knows of where a guest has been.
    const inChoices = about(world, userId).filter(({ context }) => context === "session").length;
    // Counts reports, not distinct groups: three reports, one of them from a session, give 1
    // removed choice and 2 left groups.
    return { removed_from_choices: inChoices, left_groups: about(world, userId).length - inChoices };
  }),
  high("/guests/:userId/unban", (call) => {
    checkConfirmed(call, "guest_unban", call.param("userId"), {});
    // `delete` returns false for a guest who is not banned, so a repeated unban gets 409.
    if (!call.world.console.banned.delete(call.param("userId"))) throw changedMeanwhile();
  }),
  high("/groups/:circleId/rename", (call) => {
    const [circleId, renaming] = [call.param("circleId"), readRenaming(call.body)];
    checkConfirmed(call, "group_rename", circleId, renaming);
    close(call.world, renaming.report_id, "actioned");
    for (const report of call.world.console.reports) {
      // A null name puts the plain word for a group in place of the old one.
      if (report.circle_id === circleId) report.circle_name = renaming.name ?? "Группа";
    }
  }),
];
