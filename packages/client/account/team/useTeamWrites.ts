/*
 * Runs the writes on existing members and keeps what the page tells about them. Reissuing a link,
 * changing and disabling share one guard, and each success stores its result and then invalidates
 * the list so that it is read again. Link and notice replace each other where they would clash.
 * Failures pass through `noteFailure`, which decides whether the list on the screen can still be
 * relied on.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useRef, useState } from "react";
import type { IssuedInvite, TeamMember, TeamMemberChange } from "../../core/api/team";
import { useDoubt } from "../../core/cache/useDoubt";
import { useShownOnce } from "../../core/cache/useShownOnce";
import { codeOf } from "../../core/http/failure";
import { idempotencyMemo } from "../../core/write/idempotencyMemo";
import { isRefusal } from "../../core/write/outcome";
import { useWrite } from "../../core/write/useWrite";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { disableMember, reissueMemberLink, teamKey, teamLinkKey, updateMember } from "./teamClient";

type TeamNotice = { text: "changed" | "disabledDone"; member: TeamMember };

/** The changes of the team's members, of which one runs at a time, and what the page tells about them. */
export function useTeamWrites(venue: VorodazeVenue) {
  const client = useQueryClient();
  const listKey = teamKey(venue.managerId);
  const linkKey = teamLinkKey(venue.managerId);
  const [link, keepLink] = useShownOnce<IssuedInvite>(linkKey);
  const [notice, setNotice] = useState<TeamNotice | null>(null);
  // The function itself is passed, so React calls it once and the memo lives as long as the
  // component.
  const [memo] = useState(idempotencyMemo);
  // The same ref goes to all three writes; separate ones would let a change and a disabling
  // overlap.
  const guard = useRef(false);
  const { doubt, readDoubted } = useDoubt(listKey);

  const readAgain = () => client.invalidateQueries({ queryKey: listKey });

  // The old notice goes, so the page does not tell of an earlier change beside a new link. Also
  // called for links from the invitation form.
  const showLink = (issued: IssuedInvite) => {
    keepLink(issued);
    setNotice(null);
    return readAgain();
  };
  const showNotice = (text: TeamNotice["text"], member: TeamMember) => {
    setNotice({ text, member });
    return readAgain();
  };
  const noteFailure = (failure: unknown) => {
    // After a failure that is no refusal, the write may still have taken effect. A refusal leaves
    // the list as it was, except when the member is not found: then the list shows somebody the
    // server does not know.
    if (!isRefusal(failure) || codeOf(failure) === "MANAGER_NOT_FOUND") doubt();
  };

  const newLink = useWrite({
    guard,
    // The key is taken per member, and the memo is closed with `done` only on success, so a failed
    // attempt can be repeated under its key.
    call: (memberId: string) => reissueMemberLink(venue.token, memberId, memo.take(memberId)),
    onSuccess: (issued) => {
      memo.done();
      return showLink(issued);
    },
    onError: noteFailure,
  });
  const change = useWrite({
    guard,
    offline: "later",
    call: ({ id, body }: { id: string; body: TeamMemberChange }) => updateMember(venue.token, id, body),
    onSuccess: (member) => showNotice("changed", member),
    onError: noteFailure,
  });
  const disable = useWrite({
    guard,
    offline: "later",
    // On success the link is removed only if it belongs to the disabled member: disabling "m"
    // leaves a link shown for "n".
    call: (memberId: string) => disableMember(venue.token, memberId),
    onSuccess: (member) => {
      // Another link may have come while this ran.
      client.setQueryData<IssuedInvite | null>(linkKey, (shown) => (shown?.member.id === member.id ? null : shown));
      return showNotice("disabledDone", member);
    },
    onError: noteFailure,
  });

  // `failure` is the first error found in the order new link, change, disabling; `busy` is true
  // while one of the three is pending.
  return {
    link,
    notice,
    failure: newLink.error ?? change.error ?? disable.error,
    busy: newLink.pending || change.pending || disable.pending,
    issueLink: newLink.send,
    change: change.send,
    disable: disable.send,
    showLink,
    closeLink: () => keepLink(null),
    clearNotice: () => setNotice(null),
    noteFailure,
    readDoubted,
  };
}
