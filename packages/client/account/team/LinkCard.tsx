/*
 * Shows one issued invitation link with its expiry and offers to pass it on. A press on share runs
 * `shareOrCopy`, and its result is kept in state for `CopyOutcome` to tell. Sharing does not close
 * the card: only the done button calls `onDone`, so the link stays in sight after a share that
 * failed.
 */
import { useState } from "react";
import { Text } from "react-native";
import type { IssuedInvite } from "../../core/api/team";
import type { Locale } from "../../core/i18n/locale";
import { type ShareResult, shareOrCopy } from "../../core/share/shareOrCopy";
import { formatServingTime } from "../../core/time/almaty";
import { OneTimeValue } from "../../ui/text/OneTimeValue";
import { colors, textStyle } from "../../ui/tokens";
import { ActionPair } from "../ActionPair";
import { CopyOutcome } from "../CopyOutcome";
import type { TeamTexts } from "./vorodazeTeamCopy";

type LinkCardProps = { issued: IssuedInvite; copy: TeamTexts; locale: Locale; onDone: () => void };

/** An invitation link, until the owner has passed it on. */
export function LinkCard({ issued: { member, invite }, copy, locale, onDone }: LinkCardProps) {
  // Null until the first attempt settles; each later attempt replaces the result before it.
  const [result, setResult] = useState<ShareResult | null>(null);
  // The address stands both at the end of the message and in its own field, so the message is
  // complete even where it is used alone.
  const share = () =>
    shareOrCopy({ message: `${copy.shareMessage(member.name)} ${invite.url}`, url: invite.url }).then(setResult);
  return (
    <OneTimeValue
      title={copy.linkTitle(member.name)}
      value={invite.url}
      valueID="team-invite-url"
      testID="team-invite-link"
    >
      <Text style={textStyle("body", colors.ink, "700")}>
        {copy.linkExpires(formatServingTime(invite.expires_at, locale))}
      </Text>
      <Text style={textStyle("body")}>{copy.linkHint}</Text>
      <CopyOutcome result={result} copied={copy.copied} failed={copy.copyFailed}>
        <ActionPair main={{ label: copy.shareLink, onPress: share }} other={{ label: copy.done, onPress: onDone }} />
      </CopyOutcome>
    </OneTimeValue>
  );
}
