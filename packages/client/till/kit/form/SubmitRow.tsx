import type { ReactNode } from "react";
import { View } from "react-native";
import { TextButton } from "../../../ui/buttons/TextButton";
import { NoteText } from "../../../ui/text/NoteText";
import type { TillTexts } from "../copy/tillSetupCopy";
import { kit } from "./kitStyles";
import { ProblemNote } from "./ProblemNote";
import { SubmitButton } from "./SubmitButton";
import type { SubmitState } from "./useFrozenSubmit";

export type SubmitRowProps = {
  c: TillTexts;
  write: SubmitState;
  /** the form is valid and has something to save */
  ready: boolean;
  onSubmit: () => void;
  /** "Save", "Saving…" and "Try again", unless these say otherwise */
  label?: string;
  busyLabel?: string;
  retryLabel?: string;
  /** it destroys something */
  danger?: boolean;
  /** shown after a success, until the write is reset */
  saved?: string;
  /** the form's own words for this failure; null: it tells of it elsewhere */
  problemText?: string | null;
  onRefresh?: () => void;
  /** With it there is a link "Cancel", which first gives a frozen body up. */
  onCancel?: () => void;
  /** for a form that never closes: "Cancel" shows only beside "Try again" */
  cancelHeld?: boolean;
  children?: ReactNode;
};

/** The foot of every form: what went wrong, the button, and the links beside it. */
export function SubmitRow(props: SubmitRowProps) {
  const { c, write, ready, onSubmit, saved, problemText, onRefresh, onCancel, cancelHeld, children } = props;
  const { pending, locked } = write;
  const sending = pending && !write.waiting;
  const label = pending
    ? (props.busyLabel ?? c.saving)
    : locked
      ? (props.retryLabel ?? c.retry)
      : (props.label ?? c.save);
  const afterReset = (action?: () => void) => () => {
    write.reset();
    action?.();
  };
  return (
    <View style={kit.form}>
      {problemText === undefined ? (
        <ProblemNote problem={write.problem} c={c} onRefresh={onRefresh && afterReset(onRefresh)} />
      ) : problemText ? (
        <NoteText tone="alert">{problemText}</NoteText>
      ) : null}
      {saved && write.succeeded ? (
        <NoteText tone="success" live>
          {saved}
        </NoteText>
      ) : null}
      <View style={kit.actions}>
        <SubmitButton
          label={label}
          busy={pending}
          disabled={!locked && !ready}
          danger={props.danger}
          onPress={onSubmit}
        />
        {children}
        {(cancelHeld ? locked && !sending : onCancel) ? (
          <TextButton label={c.cancel} disabled={sending} onPress={afterReset(onCancel)} style={kit.selfCentre} />
        ) : null}
      </View>
    </View>
  );
}
