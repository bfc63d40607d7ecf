/*
 * Shows an invite's link with its expiry, a button that copies it and one that ends the display.
 * The link comes in through `link` and this component stores just the outcome of the last copy;
 * `onDone` leaves it to the caller to let go of the link.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import type { ManageInvite } from "../../core/api/console";
import { copyText } from "../../core/share/clipboard";
import { revealWebHeading } from "../../ui/focus";
import { OneTimeValue } from "../../ui/text/OneTimeValue";
import { useLostOnReload } from "../../vorodaze/drafts/useLostOnReload";
import { formatMoment } from "../formats";
import { ActionButton, Body, Notice, styles } from "../kit";
import { useManage } from "../manageContext";

export type HeldLink = { name: string; invite: ManageInvite };

/** A sign-in link that the backend shows only once. It lives in its caller's state and nowhere else. */
export function OnceLink({ link: { name, invite }, onDone }: { link: HeldLink; onDone: () => void }) {
  const { copy, locale } = useManage();
  // Null until a first copy has ended, so no notice shows; after that true or false picks the
  // success or the error text.
  const [copied, setCopied] = useState<boolean | null>(null);
  const panel = useRef<View>(null);
  // The empty list ties this to mounting: the render after a copy does not bring the panel forward
  // again.
  useEffect(() => revealWebHeading(panel.current), []);
  useLostOnReload();
  return (
    <View ref={panel}>
      <OneTimeValue
        title={copy.inviteTitle(name)}
        value={invite.url}
        valueID="manage-once-url"
        testID="manage-once-link"
      >
        <Body>{copy.inviteExpires(formatMoment(invite.expires_at, locale))}</Body>
        <Body muted>{copy.inviteOnce}</Body>
        <View style={styles.row}>
          <ActionButton label={copy.inviteCopy} tone="primary" onPress={() => copyText(invite.url).then(setCopied)} />
          <ActionButton label={copy.done} light onPress={onDone} />
        </View>
        {copied === null ? null : (
          <Notice text={copied ? copy.inviteCopied : copy.inviteCopyFailed} tone={copied ? "success" : "error"} />
        )}
      </OneTimeValue>
    </View>
  );
}
