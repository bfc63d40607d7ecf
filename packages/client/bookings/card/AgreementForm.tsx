import type { ReactNode } from "react";
import { NoteText } from "../../ui/text/NoteText";
import { ActionButton } from "../kit";
import { CardBlock } from "./CardBlock";
import type { ProposalState } from "./useProposal";

type AgreementFormProps = {
  title: string;
  /** what holds now, above the messages */
  intro: ReactNode;
  copy: Record<"error" | "uncertain" | "retry" | "closed" | "refresh", string>;
  /** on the repeat button while it sends */
  waiting: string;
  state: Pick<ProposalState<unknown>, "sending" | "uncertain" | "refused">;
  /** said while the latest proposal is the one that was sent from here */
  notice: string | null;
  open: boolean;
  /** taken by the backend, but not yet shown by the booking */
  awaited: boolean;
  onRetry: () => void;
  onRefresh: () => void;
  /** the fields, while something can be proposed */
  children: ReactNode;
};

/** What the agreements on serving and on price have in common: after a lost answer only the repeat is left. */
export function AgreementForm(props: AgreementFormProps) {
  const { title, intro, copy, waiting, state, notice, open, awaited, onRetry, onRefresh, children } = props;
  const { sending, uncertain, refused } = state;
  return (
    <CardBlock title={title}>
      {intro}
      {refused ? <NoteText tone="alert">{copy.error}</NoteText> : null}
      {uncertain && !sending ? <NoteText tone="alert">{copy.uncertain}</NoteText> : null}
      {notice ? (
        <NoteText tone="success" live>
          {notice}
        </NoteText>
      ) : null}
      {uncertain ? (
        <ActionButton tone="primary" label={sending ? waiting : copy.retry} busy={sending} onPress={onRetry} />
      ) : !open ? (
        <NoteText>{copy.closed}</NoteText>
      ) : awaited ? null : (
        children
      )}
      <ActionButton label={copy.refresh} disabled={sending || uncertain} onPress={onRefresh} />
    </CardBlock>
  );
}
