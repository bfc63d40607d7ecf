/*
 * Checks a typed name and address, sends them as an accountant's invitation to one venue, and
 * holds the link that comes back. Input that fails the check never reaches the server; its mistake
 * and a failed request come out through the same failure value.
 */
import { useQueryClient } from "@tanstack/react-query";
import { useState } from "react";
import { teamKey } from "../../../account/team/teamClient";
import { codeOf } from "../../../core/http/failure";
import { idempotencyMemo } from "../../../core/write/idempotencyMemo";
import { useWrite } from "../../../core/write/useWrite";
import type { VorodazeVenue } from "../../../vorodaze/vorodazeVenue";
import { inviteAccountant } from "../reportsClient";

type Invitee = { name: string; email: string };
type Mistake = "wrongName" | "wrongEmail";

/**
 * The name is checked first, so two bad fields report "wrongName". The result is a string for a
 * mistake and an object for a usable invitee, which is how the hook tells them apart.
 */
export function readInvitee(typed: Invitee): Invitee | Mistake {
  const name = typed.name.trim();
  const email = typed.email.trim().toLowerCase();
  if (!name) return "wrongName";
  return /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(email) ? { name, email } : "wrongEmail";
}

function failureOf(error: unknown) {
  if (error === null) return null;
  const code = codeOf(error);
  if (code === "TEAM_ACCOUNTANT_TAKEN") return "taken";
  return code === "TEAM_EMAIL_TAKEN" ? "emailTaken" : "failed";
}

export function useAccountantInvite({ managerId, place, token }: VorodazeVenue) {
  const client = useQueryClient();
  // Passed as an initializer, so one memo lasts across renders; a new one each render would forget
  // the earlier keys.
  const [memo] = useState(idempotencyMemo);
  const [mistake, setMistake] = useState<Mistake | null>(null);
  const [link, setLink] = useState<string | null>(null);
  const { send, pending, error } = useWrite({
    offline: "now",
    touches: [teamKey(managerId)],
    // The address can't hold whitespace, so the line break keeps different name and address pairs
    // from merging into one string.
    call: ({ name, email }: Invitee) => inviteAccountant(token, place.id, name, email, memo.take(`${name}\n${email}`)),
    onSuccess: (issued) => {
      setLink(issued.invite.url);
      client.invalidateQueries({ queryKey: teamKey(managerId) });
    },
  });
  const invite = (typed: Invitee) => {
    const read = readInvitee(typed);
    setMistake(typeof read === "string" ? read : null);
    if (typeof read !== "string") send(read);
  };
  // A mistake in the latest input hides the error of an earlier request.
  return { invite, pending, link, failure: mistake ?? failureOf(error) } as const;
}
