/*
 * Lists the account's passkeys, offers to revoke one while there are several, and adds another
 * through NewKey. The number of loaded keys decides whether the cards get a revoke button. Adding
 * a key renews this list, but revoking one hands over to signedOut instead.
 */
import { View } from "react-native";
import type { ManageKey } from "../../core/api/console";
import { Announcement, useAnnouncement } from "../actions/Announcement";
import { RiskyAction } from "../actions/RiskyAction";
import { formatMoment } from "../formats";
import { Body, Card, Heading, Lines, styles } from "../kit";
import { Loaded } from "../lists/Loaded";
import { useManageRead } from "../lists/useManageRead";
import { listKeys, revokeKey } from "../manageClient";
import { useManage } from "../manageContext";
import { NewKey } from "./NewKey";

/** The account's own passkeys. */
export function KeysSection() {
  const { copy } = useManage();
  const [news, announce] = useAnnouncement();
  // NewKey renews "keys", the key used here, so a new passkey reaches the list without a callback
  // between the two.
  const read = useManageRead(["keys"], listKeys);
  return (
    <View style={styles.section}>
      <Lines>
        <Heading level={2}>{copy.keysTitle}</Heading>
        <Body muted>{copy.keysHint}</Body>
      </Lines>
      <Announcement news={news} />
      <Loaded read={read}>
        {({ items }) =>
          items?.map((passkey) => <KeyCard key={passkey.id} passkey={passkey} revocable={items.length > 1} />)
        }
      </Loaded>
      <Body muted>{copy.addKeyHint}</Body>
      <NewKey announce={announce} />
    </View>
  );
}

/**
 * With 1 key the test `1 > 1` is false and no button is drawn; with 2 keys both cards have one.
 * The last passkey therefore cannot be revoked from this list.
 */
function KeyCard({ passkey, revocable }: { passkey: ManageKey; revocable: boolean }) {
  // signedOut is passed as onStored and there is no onDone, so a revocation leaves no announcement
  // and renews nothing here.
  const { token, csrf, copy, locale, signedOut } = useManage();
  // Without a last use the card says that the key was never used instead of formatting a missing
  // time.
  const { id, name, last_used_at: used } = passkey;
  return (
    <Card testID={`manage-key-${id}`}>
      <Lines>
        <Heading>{name}</Heading>
        <Body muted>{copy.keyAddedAt(formatMoment(passkey.created_at, locale))}</Body>
        <Body muted>{used ? copy.keyUsedAt(formatMoment(used, locale)) : copy.keyNeverUsed}</Body>
        <Body muted>{passkey.backed_up ? copy.keySynced : copy.keyLocal}</Body>
      </Lines>
      {revocable ? (
        <RiskyAction
          label={copy.revokeKey(name)}
          action="key_revoke"
          target={id}
          payload={{}}
          run={(confirmation) => revokeKey(token, csrf, id, confirmation)}
          onStored={signedOut}
          testID={`manage-key-revoke-${id}`}
        />
      ) : null}
    </Card>
  );
}
