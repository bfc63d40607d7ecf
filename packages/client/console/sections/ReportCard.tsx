/*
 * Draws one guest report as a card and offers the moderation steps that the report's state and the
 * viewer's level permit. ReportCard works out those permissions and passes the report and the
 * announcer down to GuestActions and Rename. Neither of these checks the level again, so they must
 * be rendered only behind the "high" test made here. An action sends its request through
 * manageClient, then onStored renews "reports" and onDone hands a message to the announcer that
 * the parent owns.
 */
import { useState } from "react";
import { View } from "react-native";
import type { ManageGuestReport } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import { formStyles } from "../../ui/formStyles";
import type { Announce } from "../actions/Announcement";
import { PlainAction } from "../actions/PlainAction";
import { RiskyAction } from "../actions/RiskyAction";
import { formatMoment } from "../formats";
import { Body, Card, Field, Heading, Lines, Notice, styles } from "../kit";
import { allows } from "../levels";
import { banGuest, dismissReport, hideGuestName, renameGroup, unbanGuest } from "../manageClient";
import { useManage, useRenew } from "../manageContext";

type ReportProps = { report: ManageGuestReport; announce: Announce };

export function ReportCard({ report, announce }: ReportProps) {
  const { token, csrf, copy, locale, groups } = useManage();
  const renew = useRenew();
  const { id, target, target_user_id: userId, circle_id: circleId } = report;
  const open = report.status === "open";
  const high = allows(groups.moderation, "high");
  // Dismissing needs an open report but only the "low" level. The guest actions need "high" and a
  // user id, whatever the status: on a closed report a "high" viewer loses the dismiss button and
  // the rename form, yet can still ban or unban.
  const dismisses = open && allows(groups.moderation, "low");
  // A report on a group's name shows the circle's name, any other target the target's own. Only
  // null or undefined falls back to the hidden-name text; an empty string would be shown as it is.
  const name = (target === "group_name" ? report.circle_name : report.target_name) ?? copy.nameHidden;
  return (
    <Card testID={`manage-report-${id}`}>
      <Lines>
        <Heading>
          {copy.reportAbout(labelOf(copy.reportTargets, target), name, labelOf(copy.reportContexts, report.context))}
        </Heading>
        <Body>{dotted(labelOf(copy.reportReasons, report.reason), labelOf(copy.reportStatuses, report.status))}</Body>
        <Body muted>{formatMoment(report.created_at, locale)}</Body>
        {report.open_on_target > 1 ? <Body muted>{copy.openOnTarget(report.open_on_target)}</Body> : null}
        <Notice text={report.target_banned ? copy.guestBanned : null} tone="error" />
      </Lines>
      {dismisses || (high && userId) ? (
        <View style={styles.row}>
          {dismisses ? (
            <PlainAction
              label={copy.dismiss}
              run={() => dismissReport(token, csrf, id)}
              onStored={() => renew("reports")}
              onDone={() => announce(copy.reportDone)}
              testID={`manage-report-dismiss-${id}`}
            />
          ) : null}
          {high && userId ? <GuestActions report={report} userId={userId} announce={announce} /> : null}
        </View>
      ) : null}
      {high && open && circleId ? <Rename report={report} circleId={circleId} announce={announce} /> : null}
    </Card>
  );
}

/**
 * Ban and unban exclude each other through target_banned, while hiding the name is offered for an
 * open report only. The caller has already made sure that userId is present.
 */
function GuestActions({ report: { id, status, target_banned }, userId, announce }: ReportProps & { userId: string }) {
  const { token, csrf, copy } = useManage();
  const renew = useRenew();
  // Ties the action to the report only while it is open: an open report with id "r1" gives {
  // report_id: "r1" }, a closed one { report_id: null }.
  const payload = { report_id: status === "open" ? id : null };
  // Spread before the other props, so that a prop written later wins. The ban relies on this to
  // replace onDone with a message built from its own result.
  const common = { target: userId, onStored: () => renew("reports"), onDone: () => announce(copy.reportDone) };
  return (
    <>
      {status === "open" ? (
        <RiskyAction
          {...common}
          label={copy.hideName}
          action="guest_hide_name"
          payload={payload}
          run={(confirmation, { report_id }) => hideGuestName(token, csrf, userId, report_id, confirmation)}
          testID={`manage-report-hide-${id}`}
        />
      ) : null}
      {target_banned ? (
        <RiskyAction
          {...common}
          label={copy.unban}
          action="guest_unban"
          payload={{}}
          run={(confirmation) => unbanGuest(token, csrf, userId, confirmation)}
          testID={`manage-report-unban-${id}`}
        />
      ) : (
        <RiskyAction
          {...common}
          label={copy.ban}
          action="guest_ban"
          payload={payload}
          run={(confirmation, { report_id }) => banGuest(token, csrf, userId, report_id, confirmation)}
          onDone={({ removed_from_choices, left_groups }) =>
            announce(copy.banOutcome(removed_from_choices, left_groups))
          }
          testID={`manage-report-ban-${id}`}
        />
      )}
    </>
  );
}

function Rename({ report: { id }, circleId, announce }: ReportProps & { circleId: string }) {
  const { token, csrf, copy } = useManage();
  const renew = useRenew();
  // Starts empty rather than with the current name. Text that is blank after trimming goes out as
  // null, and the confirmation then names the default group name; " Chess " goes out as "Chess".
  const [typed, setTyped] = useState("");
  // Set by RiskyAction through onPending. While it is true the field can't be edited, so the typed
  // text stays the same as the name being confirmed.
  const [locked, setLocked] = useState(false);
  return (
    <View style={formStyles.item}>
      <Field
        label={copy.newGroupName}
        value={typed}
        onChangeText={setTyped}
        editable={!locked}
        maxLength={200}
        testID={`manage-report-name-${id}`}
      />
      <RiskyAction
        label={copy.renameGroup}
        action="group_rename"
        target={circleId}
        payload={{ name: typed.trim() || null, report_id: id }}
        confirmed={({ name }) => copy.renameTo(name ?? copy.defaultGroupName)}
        run={(confirmation, { name, report_id }) => renameGroup(token, csrf, circleId, name, report_id, confirmation)}
        onPending={setLocked}
        onStored={() => renew("reports")}
        onDone={() => announce(copy.reportDone)}
        testID={`manage-report-rename-${id}`}
      />
    </View>
  );
}
