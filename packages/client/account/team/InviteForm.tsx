/*
 * Collects a name, an email, a role and branches for a new team member and sends them as one
 * invitation. Edits go into a draft, from which each render derives the request body; without a
 * body the create button stays disabled. The body goes out through useWrite with an idempotency
 * key, and the outcome reaches the parent through onIssued or onFailed. A failure is also shown
 * above the buttons, and the draft is kept for another try.
 */
import { useRef, useState } from "react";
import { Text, type TextInput } from "react-native";
import type { IssuedInvite, TeamBranch, TeamInviteBody } from "../../core/api/team";
import { idempotencyMemo } from "../../core/write/idempotencyMemo";
import { useWrite } from "../../core/write/useWrite";
import { Field } from "../../ui/fields/Field";
import { Surface } from "../../ui/text/Surface";
import { textStyle } from "../../ui/tokens";
import { useFocusedHeading } from "../../ui/useFocusedHeading";
import type { VorodazeVenue } from "../../vorodaze/vorodazeVenue";
import { ActionPair } from "../ActionPair";
import { cardStyles } from "../cardStyles";
import { WriteFailure } from "../WriteFailure";
import { BranchPicker } from "./BranchPicker";
import { invitationBody, newInvitation } from "./invitation";
import { RolePicker } from "./RolePicker";
import { inviteMember } from "./teamClient";
import { teamError } from "./teamError";
import type { TeamTexts } from "./vorodazeTeamCopy";

type InviteFormProps = {
  branches: readonly TeamBranch[];
  venue: VorodazeVenue;
  copy: TeamTexts;
  onIssued: (issued: IssuedInvite) => unknown;
  /**
   * Called in addition to the message shown in the form, so the parent need not show the failure
   * again.
   */
  onFailed: (failure: unknown) => void;
  onCancel: () => void;
};

export function InviteForm({ branches, venue, copy, onIssued, onFailed, onCancel }: InviteFormProps) {
  const emailField = useRef<TextInput>(null);
  // The initializer runs once, on mount. Later changes of the branches or the venue do not touch a
  // draft that is being filled in.
  const [draft, setDraft] = useState(() => newInvitation(branches, venue.place.id));
  // React calls idempotencyMemo itself as the initializer, so one memo lasts as long as the form
  // and its keys outlive a render.
  const [memo] = useState(idempotencyMemo);

  const { send, pending, waiting, error } = useWrite({
    // The memo is given the serialized invitation. Sending an unchanged draft again gives the same
    // string, while another role or branch gives a different one.
    call: (invitation: TeamInviteBody) => inviteMember(venue.token, invitation, memo.take(JSON.stringify(invitation))),
    onSuccess: (issued) => {
      // Marks this invitation as finished before the parent hears of it, since onIssued may take
      // the form away.
      memo.done();
      return onIssued(issued);
    },
    onError: onFailed,
  });

  // Derived and never stored, so the button and the request cannot disagree with the draft. The
  // press handler checks it again, because send needs a real body.
  const body = invitationBody(draft);
  // Merges into the latest draft and not the one of this render, so two edits in quick succession
  // both survive.
  const put = (part: Partial<typeof draft>) => setDraft((before) => ({ ...before, ...part }));
  // While a request is pending, cancel is locked unless the write is merely waiting; then the form
  // can still be left.
  return (
    <Surface title={copy.invite} titleRef={useFocusedHeading()} testID="team-invite-form" style={cardStyles.parts}>
      <Text style={textStyle("body")}>{copy.inviteLead}</Text>
      <Field
        label={copy.name}
        value={draft.name}
        onChangeText={(name) => put({ name })}
        placeholder={copy.namePlaceholder}
        maxLength={100}
        autoComplete="off"
        textContentType="none"
        editable={!pending}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => emailField.current?.focus()}
      />
      <Field
        ref={emailField}
        label={copy.email}
        value={draft.email}
        onChangeText={(email) => put({ email })}
        placeholder={copy.emailPlaceholder}
        maxLength={254}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        textContentType="none"
        editable={!pending}
      />
      <RolePicker value={draft.role} onChange={(role) => put({ role })} copy={copy} />
      <BranchPicker
        branches={branches}
        chosen={draft.branches}
        onChange={(chosen) => put({ branches: chosen })}
        copy={copy}
      />
      {error ? <WriteFailure failure={error} text={teamError(error, copy)} copy={copy} venue={venue} /> : null}
      <ActionPair
        main={{ label: copy.create, busy: pending, disabled: !body, onPress: () => body && send(body) }}
        other={{ label: copy.cancel, disabled: pending && !waiting, onPress: onCancel }}
      />
    </Surface>
  );
}
