/*
 * Puts together the team page's content: the issued link, the outcome of the last write, the
 * invitation form or its button, the member cards and the explanation of roles. The writes and
 * what they tell come from `useTeamWrites`, while this component holds only whether the form is
 * open and how often a card has turned. New links and outcomes appear near the top, often far from
 * the pressed button, so effects scroll back to them once they are drawn.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import type { TeamView } from "../../core/api/team";
import type { Locale } from "../../core/i18n/locale";
import { Button } from "../../ui/buttons/Button";
import { SteadyView } from "../../ui/buttons/SteadyView";
import { focusView } from "../../ui/focus";
import { colors, spacing, textStyle } from "../../ui/tokens";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { Note } from "../Note";
import { WriteFailure } from "../WriteFailure";
import { InviteForm } from "./InviteForm";
import { LinkCard } from "./LinkCard";
import { MemberCard } from "./MemberCard";
import { RolesCard } from "./RolesCard";
import { teamError } from "./teamError";
import { useTeamWrites } from "./useTeamWrites";
import type { TeamTexts } from "./vorodazeTeamCopy";

type TeamListProps = {
  team: TeamView;
  venue: VorodazeVenue;
  copy: TeamTexts;
  locale: Locale;
  scrollBack: (target: RefObject<View | null>) => void;
};

export function TeamList({ team: { members, branches }, venue, copy, locale, scrollBack }: TeamListProps) {
  // `busy` and `failure` cover new links, changes and disabling. The invitation form reports its
  // failures to `noteFailure`, which does not set `failure`, so no `WriteFailure` appears here for
  // them.
  const writes = useTeamWrites(venue);
  const { link, notice, failure, busy } = writes;
  const [inviting, setInviting] = useState(false);
  // Only the fact that it changes matters. Opening an editor turns the `since` text of
  // `SteadyView` from "0 false true" into "1 false true", just as opening the form or showing a
  // link alters the other two parts.
  const [turns, setTurns] = useState(0);
  const linkPlace = useRef<View>(null);
  const outcomePlace = useRef<View>(null);
  const invitePlace = useRef<View>(null);

  // `scrollBack` is a new function on each render. As an effect event it stays out of the
  // dependencies, so the effects run for new outcomes and not after each render.
  const show = useEffectEvent(scrollBack);
  // Effects run after the commit, so `linkPlace` is already filled when the link has just
  // appeared. A second link scrolls again, and its different address as `key` gives `LinkCard` a
  // fresh state without the former share result.
  useEffect(() => {
    if (link) show(linkPlace);
  }, [link]);
  // Notice and failure share one place, so either of them brings the page there.
  useEffect(() => {
    if (notice || failure) show(outcomePlace);
  }, [notice, failure]);

  // The text for an empty team appears when nobody but the reader is listed, and also for an empty
  // list, since `every` is true there.
  return (
    <View style={styles.list}>
      {link ? (
        <View ref={linkPlace}>
          <LinkCard key={link.invite.url} issued={link} copy={copy} locale={locale} onDone={writes.closeLink} />
        </View>
      ) : null}
      {notice || failure ? (
        <View ref={outcomePlace} style={styles.list}>
          {notice ? (
            <Note
              live
              tone="fine"
              text={copy[notice.text](
                notice.member.name,
                copy.roles[notice.member.venue_role] ?? notice.member.venue_role,
              )}
            />
          ) : null}
          {failure ? (
            <WriteFailure failure={failure} text={teamError(failure, copy)} copy={copy} venue={venue} />
          ) : null}
        </View>
      ) : null}
      <View ref={invitePlace}>
        {inviting ? (
          <InviteForm
            branches={branches}
            venue={venue}
            copy={copy}
            onIssued={(issued) => {
              // The form gives way to the button before the link is stored. The returned promise
              // lets the caller wait until the list has been read again.
              setInviting(false);
              return writes.showLink(issued);
            }}
            onFailed={writes.noteFailure}
            onCancel={() => {
              // The form and its cancel button disappear, so the focus moves to the wrapper that
              // holds either the form or the button.
              setInviting(false);
              focusView(invitePlace);
              // A failed invitation may have put the list in doubt through `noteFailure` while the
              // form was open, so this is taken up on leaving it.
              writes.readDoubted();
            }}
          />
        ) : (
          <Button
            icon="plus"
            label={copy.invite}
            testID="team-invite"
            onPress={() => {
              // An old notice would otherwise stand above the new form. An issued link is left
              // alone, as it may not have been passed on yet.
              writes.clearNotice();
              setInviting(true);
            }}
          />
        )}
      </View>
      <SteadyView since={`${turns} ${inviting} ${link === null}`} style={styles.list}>
        {members.map((member) => (
          <MemberCard
            key={member.id}
            member={member}
            branches={branches}
            copy={copy}
            locale={locale}
            busy={busy}
            onTurn={() => setTurns((before) => before + 1)}
            onReissue={() => writes.issueLink(member.id)}
            onChange={(body) => writes.change({ id: member.id, body })}
            onDisable={() => writes.disable(member.id)}
          />
        ))}
      </SteadyView>
      {members.every(({ me }) => me) ? <Text style={textStyle("body", colors.muted)}>{copy.empty}</Text> : null}
      <RolesCard copy={copy} />
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.lg } });
