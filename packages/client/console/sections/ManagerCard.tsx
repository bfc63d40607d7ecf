/*
 * Draws one manager of a place and, for accounts with the high managers level, two confirmed
 * actions: issuing a new invite and removing the manager. Both renew "managers" once stored. They
 * differ in what follows, since a new invite is handed to the parent to be shown and a removal is
 * just announced.
 */
import { View } from "react-native";
import type { ManagePlaceManager } from "../../core/api/console";
import { dotted } from "../../core/format/joined";
import { labelOf } from "../../core/format/labelOf";
import type { Announce } from "../actions/Announcement";
import type { HeldLink } from "../actions/OnceLink";
import { RiskyAction } from "../actions/RiskyAction";
import { formatMoment } from "../formats";
import { Body, Card, Heading, Lines, styles } from "../kit";
import { allows } from "../levels";
import { reissueManagerInvite, removeManager } from "../manageClient";
import { useManage, useRenew } from "../manageContext";

type ManagerCardProps = {
  placeId: string;
  manager: ManagePlaceManager;
  /**
   * Receives the invite together with the name from the reply. The card keeps no copy, so the
   * parent has to hold the link for as long as it should be seen.
   */
  onLink: (link: HeldLink) => void;
  announce: Announce;
};

export function ManagerCard({ placeId, manager, onLink, announce }: ManagerCardProps) {
  const { token, csrf, copy, locale, groups } = useManage();
  const renew = useRenew();
  // The expiry is shown only beside the status "invited". For other statuses, or when there is no
  // expiry, dotted gets an empty value as its second part.
  const { id, status, invite_expires_at: expires } = manager;
  // Shared by both actions. The target joins the two ids that the requests also take: place "p1"
  // and manager "m2" give "p1/m2". A target with the manager's id alone would not say which place
  // is meant.
  const common = { target: `${placeId}/${id}`, payload: {}, onStored: () => renew("managers") };
  return (
    <Card testID={`manage-manager-${id}`}>
      <Lines>
        <Heading>{manager.name}</Heading>
        <Body muted>{manager.email}</Body>
        <Body>
          {dotted(
            labelOf(copy.managerStatuses, status),
            status === "invited" && expires && formatMoment(expires, locale),
          )}
        </Body>
      </Lines>
      {allows(groups.managers, "high") ? (
        <View style={styles.row}>
          <RiskyAction
            {...common}
            label={copy.managerInvite}
            action="manager_invite"
            run={(confirmation) => reissueManagerInvite(token, csrf, placeId, id, confirmation)}
            onDone={(issued) => onLink({ name: issued.manager.name, invite: issued.invite })}
            testID={`manage-manager-invite-${id}`}
          />
          <RiskyAction
            {...common}
            label={copy.managerRemove}
            action="manager_remove"
            run={(confirmation) => removeManager(token, csrf, placeId, id, confirmation)}
            onDone={() => announce(copy.managerRemoved)}
            testID={`manage-manager-remove-${id}`}
          />
        </View>
      ) : null}
    </Card>
  );
}
