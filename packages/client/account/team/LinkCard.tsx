import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { IssuedInvite } from "../../core/api/team";
import type { Locale } from "../../core/i18n/locale";
import { type ShareResult, shareOrCopy } from "../../core/share/shareOrCopy";
import { formatServingTime } from "../../core/time/almaty";
import { NoteText } from "../../ui/NoteText";
import { OneTimeValue } from "../../ui/OneTimeValue";
import { colors, spacing, textStyle } from "../../ui/tokens";
import { ActionPair } from "../ActionPair";
import type { TeamTexts } from "./vorodazeTeamCopy";

type LinkCardProps = { issued: IssuedInvite; copy: TeamTexts; locale: Locale; onDone: () => void };

/** An invitation link, until the owner has passed it on. */
export function LinkCard({ issued: { member, invite }, copy, locale, onDone }: LinkCardProps) {
  const [result, setResult] = useState<ShareResult | null>(null);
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
      <View>
        <ActionPair main={{ label: copy.shareLink, onPress: share }} other={{ label: copy.done, onPress: onDone }} />
        <View accessibilityLiveRegion="polite">
          {result === "copied" ? (
            <NoteText tone="success" style={[styles.result, styles.copied]}>
              {copy.copied}
            </NoteText>
          ) : null}
          {result === "failed" ? (
            <NoteText tone="alert" alert={false} style={styles.result}>
              {copy.copyFailed}
            </NoteText>
          ) : null}
        </View>
      </View>
    </OneTimeValue>
  );
}

const styles = StyleSheet.create({ result: { marginTop: spacing.md }, copied: { fontWeight: "700" } });
